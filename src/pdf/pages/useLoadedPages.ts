import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';
import type { PageEntry } from '@/foundation/records/page';
import { useAppSelector } from '@/store/hooks';
import { type PageMapEntry, pagesOf } from './pageMap';

/** Those pages of an entry whose files are on the device. */
export function useLoadedPages(entry: PageMapEntry): PageEntry[] {
  const loaded = useAppSelector(
    ({ contentData }) => pagesOf(entry).filter(({ id }) => contentData.pagelist[id]?.pdfLoaded === true),
    shallowEqual,
  );
  // Several pages arrive at once, and what the reader does meanwhile comes first. One that goes is gone at once: it is
  // drawn anew when it comes back.
  const drawable = useDeferredValue(loaded);
  return drawable.every((page) => loaded.includes(page)) ? drawable : loaded;
}
