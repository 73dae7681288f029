import type { PageBox } from '@/foundation/records/page';

/**
 * The ads to step through, and where the tapped one stands. Of two pages side by side only the tapped one counts, since
 * all ads are cut out of its picture.
 */
export function listAds(boxes: PageBox[], tapped: PageBox, pageWidth = 0): { ads: PageBox[]; start: number } {
  const isOnRight = (box: PageBox) => Number(box.x) >= pageWidth;
  const ads = boxes.filter((box) => box.type === 'GR' && isOnRight(box) === isOnRight(tapped));
  const byId = ads.findIndex(({ boxId }) => boxId !== undefined && boxId === tapped.boxId);
  const start = byId >= 0 ? byId : ads.findIndex(({ name }) => name === tapped.name);
  return start >= 0 ? { ads, start } : { ads: [tapped], start: 0 };
}
