import { getConfigEdition } from '@/config/accessors/configEdition';
import { member } from '@/config/look/element';
import type { GotoRoute } from '@/foundation/records/account';
import { locale } from '@/foundation/texts/locale';
import type { RootState } from '@/store/types';
import { checkAccessForEdition } from './checkAccessForEdition';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The issue that a route shows. Routes name it by its definition, by its name, or by the issue's own record. */
function findIssue({ params = {} }: GotoRoute): { id?: string; pubday?: string; type?: unknown } {
  const issue = params.pageInfo ?? params.editionInfo;
  // Online articles and some supplements belong to the readers of an edition.
  const access = textOf(params.editionAccess);
  return {
    id: access ?? textOf(member(params.configEdition, 'name')) ?? textOf(params.edition) ?? textOf(member(issue, 'id')),
    pubday: textOf(params.pubday) ?? textOf(params.publicationDay) ?? textOf(member(issue, 'publicationDay')),
    type: access ? undefined : member(issue, 'type'),
  };
}

const findDefinition = (state: RootState, id: string) => getConfigEdition(state.paperConfig.editions, id);

/** Whether the reader may open a route. One that shows no edition is open to everybody, and so are supplements. */
export function mayOpenRoute(state: RootState, goto: GotoRoute): boolean {
  const { id, pubday, type } = findIssue(goto);
  if (!id || type === 'S' || type === 'B') return true;
  const { loginReducer, paperConfig } = state;
  const definition = findDefinition(state, id) ?? { name: id };
  return checkAccessForEdition(loginReducer.purchaselist, definition, pubday, paperConfig.freeeditions);
}

/** Says that the account is fine but does not open the edition. */
export function getNoAccessText(state: RootState, goto?: GotoRoute, editionTitle?: string): string {
  const { id } = goto ? findIssue(goto) : {};
  const definition = id ? findDefinition(state, id) : undefined;
  const { mainEdition } = state.settingsReducer;
  const title = editionTitle || definition?.title || id || mainEdition?.title || mainEdition?.name || '';
  return locale('globalPurchase.gp_no_access_rights').replaceAll('%EDITION%', () => title);
}
