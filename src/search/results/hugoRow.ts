import type { SearchConfig, SearchResultElement } from '@/config/formats/remoteConfig/search';

type Looks = NonNullable<SearchConfig['UI']>;

/** Names the printed page of a hit, and its edition where that is wanted. */
export function writeEditionPage(look: Looks['editionPage'], edition: string | undefined, page: unknown): string {
  const { prefix = '', separator = '' } = look ?? {};
  const pageNumber = String(page ?? '');
  if (!look?.edition) return prefix + pageNumber;
  return prefix + (edition ?? '') + (look.page ? separator + pageNumber : '');
}

/** The texts of a row, in the sizes and with the lines that its height is computed from. */
export function listRowElements({ publication, title, text, editionPage }: Looks): SearchResultElement[] {
  const isDayShown = !publication || !('show' in publication) || publication.show !== false;
  return [
    ...(isDayShown ? [{ ...publication, type: 'publication' as const }] : []),
    { ...title, type: 'title', lines: title?.lines || 1 },
    ...(text?.lines === 0 ? [] : [{ ...text, type: 'text' as const, lines: text?.lines ?? 3 }]),
    { ...editionPage, type: 'editionpage', fontSize: editionPage?.fontSize || 10 },
  ];
}
