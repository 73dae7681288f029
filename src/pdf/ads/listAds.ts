import type { PageBox } from '@/foundation/records/page';

type Page = {
  /** Where the tapped page begins among the boxes; 0 for a left page or one that is alone. */
  pageStart?: number;
  width?: number;
};

/**
 * The ads to step through, as they stand on their own page, and which of them was tapped. Of two pages side by side only
 * the tapped one counts, since all ads are cut out of its picture.
 */
export function listAds(
  boxes: PageBox[],
  tapped: PageBox,
  { pageStart = 0, width = 0 }: Page,
): { ads: PageBox[]; start: number } {
  // Ads may reach a little beyond their page.
  const isOnRight = ({ x, width: length }: PageBox) => Number(x) + (Number(length) || 0) / 2 >= (pageStart || width);
  const onItsPage = (box: PageBox) => (pageStart ? { ...box, x: Number(box.x) - pageStart } : box);
  const ads = boxes.filter((box) => box.type === 'GR' && isOnRight(box) === isOnRight(tapped));
  const byId = ads.findIndex(({ boxId }) => boxId !== undefined && boxId === tapped.boxId);
  const start = byId >= 0 ? byId : ads.findIndex(({ name }) => name === tapped.name);
  return start >= 0 ? { ads: ads.map(onItsPage), start } : { ads: [onItsPage(tapped)], start: 0 };
}
