import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import type { RootState } from '@/store/types';

export { getArticleFolder, getPdfPathWithId } from '@/foundation/paths';

/** The issue on the home screen, with all that is to lie on the phone for it. */
export function selectCurrentIssue(state: RootState) {
  const issue = selectCurrentEdition(state);
  if (!issue) return undefined;
  const { uuid, name, publicationDay: pubday } = issue;
  const { pages = [] } = state.readingData.data[uuid] ?? {};
  return { pubday, name, pages, inlays: state.editionlist.data[uuid]?.inlayData ?? [] };
}
