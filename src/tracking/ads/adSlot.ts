import type { ArticleAds } from '@/config/formats/articleAds';

export type AdSlotConfig = {
  webUrl: string;
  /** Where a tap leads. */
  destinationUrl: string | undefined;
  size: { width: number | undefined; height: number | undefined };
  isHtmlContent: boolean;
};

/** Publishers' addresses are written for this: the block's own address decides, and nothing parts a second parameter. */
function tagText(blockUrl: string, tag: string | undefined): string {
  if (!tag) return '';
  if (!blockUrl.includes('?')) return `?${tag}`;
  return blockUrl.includes('&') ? `&${tag}` : tag;
}

/** The ad for a tag; undefined where the publisher shows none. */
export function buildAdSlot(ads: ArticleAds, tag: string): AdSlotConfig | undefined {
  const entry = ads.showAdOnTagList?.find((item) => item.tag === tag && item.enabled === true);
  if (!entry || !ads.webUrl) return undefined;
  return {
    webUrl: (entry.webUrl || ads.webUrl) + tagText(ads.webUrl, entry.addTagtoAdUrl),
    destinationUrl: ads.destinationUrl,
    size: { width: entry.width || ads.size?.width, height: entry.height || ads.size?.height },
    isHtmlContent: Boolean(entry.contentIsHTML || ads.contentIsHTML),
  };
}

type Size = { width: number; height: number };
export type Frame = Size & { left: number; top: number };

/** Where a page of the ad's ratio fits into its room: centred in a wide one, at the top of a high one. */
export function fitFrame(size: Size, room: Size): Frame {
  const ratio = size.width / size.height;
  if (room.width > room.height * ratio) {
    const width = room.height * ratio;
    return { left: (room.width - width) / 2, top: 0, width, height: room.height };
  }
  return { left: 0, top: 0, width: room.width, height: room.width / ratio };
}

export const fillAdUrl = (webUrl: string, scale: number, edition: string): string =>
  webUrl.replaceAll('<scale>', String(scale)).replaceAll('<ausg>', () => edition);

/** Ad servers lead from page to page; only what begins like the ad itself still belongs to it. */
const COMPARED = 30;

export const leavesAd = (adUrl: string, url: string): boolean =>
  url !== 'about:blank' && url.slice(0, COMPARED) !== adUrl.slice(0, COMPARED);
