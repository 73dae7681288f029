/*
 * Translates both ways between navigation state and addresses. One direction starts at the open
 * root screen and joins names to a path; the other builds the state for a target, with
 * MainNavigator at the bottom so that there is something to go back to. For articles, editions and
 * tabs the two have to stay each other's reverse.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { LinkTarget } from './findLinkTarget';

type State = NavigationState | PartialState<NavigationState>;
type Route = { name: string; params?: object; state?: State };

const text = (params: object | undefined, name: string): string | undefined => {
  const value: unknown = params && Reflect.get(params, name);
  return typeof value === 'string' && value !== '' ? value : undefined;
};

/**
 * Follows the open tab inwards until a route has no state of its own: leben with kultur inside
 * gives ['leben', 'kultur']. Without an index the first route counts.
 */
function tabPath(route: Route): string[] {
  const inner = route.state?.routes[route.state.index ?? 0];
  return inner ? [inner.name, ...tabPath(inner)] : [];
}

function pathOf(route: Route | undefined): string[] {
  const { name, params } = route ?? {};
  if (!route || !name) return [];
  if (name === 'MainNavigator') return tabPath(route);
  if (name === 'ArticleScreen') return ['article', text(params, 'uuid') ?? ''];
  if (name === 'PDFViewScreen') {
    const day = text(params, 'publicationDay') ?? text(params, 'pubday');
    // To typeof null is an object too, so an empty object takes its place below.
    const definition: unknown = params && Reflect.get(params, 'configEdition');
    const edition =
      text(params, 'edition') ?? (typeof definition === 'object' ? text(definition ?? {}, 'name') : undefined);
    if (day && edition) return ['reading', day, edition];
  }
  return [name];
}

/** The address of the open screen: where a link leads there, that link, so that the reader can pass it on. */
export function getPathFromState(state: State): string {
  // Here the last route counts when there is no index, as it lies on top.
  return `/${pathOf(state.routes[state.index ?? state.routes.length - 1])
    .map(encodeURIComponent)
    .join('/')}`;
}

/** The screens that a link opens, with the tabs below them. */
export function getStateFromTarget(target: LinkTarget | undefined): PartialState<NavigationState> | undefined {
  switch (target?.kind) {
    case 'article':
      return { routes: [{ name: 'MainNavigator' }, { name: 'ArticleScreen', params: { uuid: target.uuid } }] };
    case 'reading': {
      const { publicationDay, edition } = target;
      return {
        routes: [{ name: 'MainNavigator' }, { name: 'PDFViewScreen', params: { publicationDay, edition } }],
      };
    }
    case 'tab': {
      const [tab = '', inner] = target.path;
      const state = inner ? { routes: [{ name: inner }] } : undefined;
      return { routes: [{ name: 'MainNavigator', state: { routes: [{ name: tab, state }] } }] };
    }
    default:
      return undefined;
  }
}
