/*
 * Turns the path and query of a link into one typed target, or into nothing. It touches no state,
 * so the same link can be tried again at any time. The sign-on query comes first, then the fixed
 * first words of a path, and at last the names of the tabs.
 */
import type { Link } from '@/navigation/readLink';

/** What a link asks for. */
export type LinkTarget =
  | { kind: 'signOn'; code: string; state: string }
  | { kind: 'login'; redirectUrl?: string }
  | { kind: 'day'; day: string }
  | { kind: 'edition'; edition: string; day?: string }
  | { kind: 'supplement'; title?: string; day?: string }
  | { kind: 'onlineArticle'; uuid?: string }
  | { kind: 'article'; uuid: string }
  | { kind: 'reading'; publicationDay: string; edition: string }
  | { kind: 'kit' }
  | { kind: 'tab'; path: string[] };

/**
 * Checks the shape alone: 2027-01-01 fits, "gestern" and a missing part don't.
 */
const isDay = (text: string | undefined): text is string => /^\d{4}-\d\d-\d\d$/.test(text ?? '');

/** Nothing for a link that the app doesn't know. `tabs` are the paths of the tabs, each from the bottom bar inwards. */
export function findLinkTarget({ path, query }: Link, tabs: string[][]): LinkTarget | undefined {
  const code = query.get('code');
  const state = query.get('state');
  if (code && state) return { kind: 'signOn', code, state };

  const [keyword, first, second] = path;
  switch (keyword) {
    case 'login':
      // A login path without a url query leaves the switch, so a tab of that name can still match.
      if (path.length === 1 && query.has('url')) return { kind: 'login', redirectUrl: query.get('url') || undefined };
      break;
    case 'pubday':
      return isDay(first) ? { kind: 'day', day: first } : undefined;
    case 'edition':
      return first ? { kind: 'edition', edition: first } : undefined;
    case 'edition-pubday':
      return first && isDay(second) ? { kind: 'edition', edition: first, day: second } : undefined;
    case 'opensupplement':
      return { kind: 'supplement', title: first, day: second };
    case 'openarticle':
      return { kind: 'onlineArticle', uuid: first };
    case 'article':
      if (first) return { kind: 'article', uuid: first };
      break;
    case 'reading':
      if (isDay(first) && second) return { kind: 'reading', publicationDay: first, edition: second };
      break;
    case 'KitPage':
      if (__DEV__) return { kind: 'kit' };
  }
  // The whole path has to match: with the tab ['heute'], /heute/mehr finds nothing.
  const tab = tabs.find((names) => names.length === path.length && names.every((name, index) => name === path[index]));
  return tab && { kind: 'tab', path: tab };
}
