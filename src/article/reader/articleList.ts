import { type Issue, issueOf } from '@/foundation/issueOf';
import type { ArticleRef } from '@/foundation/records/article';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import type { PageLoadState } from '@/store/slices/contentData';

/** How the articles of a page follow each other; without a direction they keep the server's order. */
export type ReadingOrder = { readingDirection: string | undefined; horizontalToleranz: number | undefined };

type Edges = { left: number; top: number; right: number; bottom: number };

/** Servers write places as texts and with fractions, which don't count. */
const whole = (value: PageBox['x']) => Number.parseInt(String(value), 10) || 0;

function edgesOf({ x, y, width, height }: PageBox): Edges {
  const [left, top] = [whole(x), whole(y)];
  return { left, top, right: left + whole(width), bottom: top + whole(height) };
}

const compareBy =
  (...names: (keyof Edges)[]) =>
  (a: Edges, b: Edges) =>
    names.map((name) => a[name] - b[name]).find((difference) => difference !== 0) ?? 0;

const byRows = compareBy('top', 'left', 'bottom', 'right');
const byColumns = compareBy('left', 'top', 'right', 'bottom');

/** Boxes that nearly share a side stand in one column, where the upper one comes first. */
const byLooseColumns = (tolerance: number) => (a: Edges, b: Edges) => {
  const isSameColumn = Math.abs(a.left - b.left) < tolerance || Math.abs(a.right - b.right) < tolerance;
  return (isSameColumn && a.top - b.top) || byColumns(a, b);
};

function findComparison({ readingDirection, horizontalToleranz }: ReadingOrder) {
  switch (readingDirection) {
    case 'horizontal':
      return byRows;
    case 'vertical':
      return byColumns;
    case 'logic':
      return byLooseColumns(horizontalToleranz ?? 0);
    default:
      return undefined;
  }
}

export function sortBoxes(boxes: PageBox[], order: ReadingOrder): PageBox[] {
  const compare = findComparison(order);
  if (!compare) return boxes;
  const placed = boxes.map((box) => ({ box, edges: edgesOf(box) }));
  return placed.sort((a, b) => compare(a.edges, b.edges)).map(({ box }) => box);
}

type ListOptions = ReadingOrder & {
  pageStateList: Record<string, PageLoadState>;
  channel: string;
  /** The one that is read. */
  issue: Issue;
};

/** The articles of one page in reading order, with the titles that are known of them. */
export function getArticleList(page: PageEntry, options: ListOptions): ArticleRef[] {
  const { pageStateList, channel } = options;
  const { name: edition, publicationDay: pubday } = issueOf(page, options.issue);
  const titles = new Map(pageStateList[page.id]?.titles?.map((title) => [title.uuid, title]));
  const boxes = page.boxlist?.filter(({ uuid }) => uuid) ?? [];
  return sortBoxes(boxes, options).map((box) => ({
    page: page.page,
    section: page.section,
    ...box,
    ...titles.get(box.uuid),
    uuid: box.uuid ?? '',
    channel,
    pubday,
    edition,
  }));
}

/** An article that runs over several boxes, or from one page to the next, is read once. */
export const removeDuplicateConsecutiveArticles = (list: ArticleRef[]): ArticleRef[] =>
  list.filter(({ uuid }, index) => index === 0 || uuid !== list[index - 1]?.uuid);

export const getArticleIndex = (list: ArticleRef[], uuid: string | undefined): number =>
  list.findIndex((entry) => entry.uuid === uuid);

/**
 * The pages that a reader without access may read. They are counted as they lie: a bound-in magazine has numbers of its own.
 */
export function findPreviewPages(
  pages: PageEntry[],
  { pageCount = 0, sectionList }: { pageCount?: number; sectionList?: string } = {},
): PageEntry[] {
  const sections = sectionList?.split(',') ?? [];
  return pages.filter(({ section }, index) => index < pageCount || sections.includes(section ?? ''));
}

/** The position that a turn leads to; nothing at an end of a list that isn't round. */
export function findNeighbour(length: number, index: number, step: 1 | -1, isRound: boolean): number | undefined {
  const target = index + step;
  if (target >= 0 && target < length) return target;
  return isRound && length > 0 ? (target + length) % length : undefined;
}

const MOST_NEIGHBOURS = 4;

/** How many neighbours are drawn ahead after a further article has been drawn. */
export function growNeighborCount(count: number, most = MOST_NEIGHBOURS): number {
  if (count >= 10) return count;
  return Math.max(count, Math.min(2 * (count || 2), most));
}

/** Whether an article is drawn ahead. A single neighbour is the next one. */
export function isNear(position: number, index: number, count: number): boolean {
  if (position === index) return true;
  return count === 1 ? position === index + 1 : Math.abs(position - index) <= count;
}
