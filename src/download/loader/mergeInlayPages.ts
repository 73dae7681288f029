import type { EditionRecord, PageEntry } from '@/foundation/records/page';

const numberOf = ({ page }: PageEntry) => Number.parseInt(String(page), 10);

/** An inlay page has the size of the edition's pages, and its areas cover it however it is scaled. */
function fit(page: PageEntry, index: number, edition: string, { width, height, sizeRelation }: PageEntry): PageEntry {
  const area = { x: 0, y: 0, width: Number(width) * 10, height: Number(height) * 10 };
  return {
    ...page,
    isInlay: true,
    inlayPos: index + 1,
    edition,
    width,
    height,
    sizeRelation,
    boxlist: page.boxlist?.map((box) => ({ ...box, ...area })),
  };
}

function insert(pages: PageEntry[], inlay: EditionRecord, model: PageEntry): PageEntry[] {
  const result: PageEntry[] = [];
  let cursor = 0;
  inlay.pages.forEach((page, index) => {
    const isPlace = (candidate: PageEntry) => !candidate.isInlay && numberOf(candidate) === numberOf(page);
    for (let next = pages[cursor]; next && !isPlace(next); next = pages[cursor]) {
      result.push(next);
      cursor++;
    }
    result.push(fit(page, index, inlay.edition, model));
  });
  return [...result, ...pages.slice(cursor)];
}

/** Places the pages of the inlay editions before the pages whose numbers they bear, else at the end. */
export function mergeInlayPages(
  pages: PageEntry[] | undefined,
  inlays: EditionRecord[] | undefined,
): PageEntry[] | undefined {
  const [model] = pages ?? [];
  if (!pages || !inlays?.length) return pages;
  return inlays.reduce((merged, inlay) => insert(merged, inlay, model ?? { id: '' }), pages);
}
