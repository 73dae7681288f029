import { shallowEqual } from 'react-redux';
import type { PageEntry } from '@/foundation/records/page';
import { useAppSelector } from '@/store/hooks';
import { type PageMapEntry, pagesOf } from './pageMap';

/** Those pages of an entry whose files are on the device. */
export const useLoadedPages = (entry: PageMapEntry): PageEntry[] =>
  useAppSelector(
    ({ contentData }) => pagesOf(entry).filter(({ id }) => contentData.pagelist[id]?.pdfLoaded === true),
    shallowEqual,
  );
