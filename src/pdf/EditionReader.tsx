/*
 * Starts the requests for an edition, follows its pages and switches between the pager and
 * MissingPages. An undefined page list and an empty one count the same. Once pages arrive, the
 * next render puts the pager in place, with the edition and its pages supplied by the provider
 * around it.
 */
import { useMemo } from 'react';
import { useEditionPreviewMode } from '@/account/previewMode';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { useAppSelector } from '@/store/hooks';
import { MissingPages } from './MissingPages';
import { PDFViewPager } from './pager/PDFViewPager';
import { usePages } from './pages/usePages';
import { ReadingEditionProvider } from './readingEdition';
import { useEditionRequests } from './useEditionRequests';

type Props = {
  edition: IssuedEdition;
  /** Keys what the store holds of the edition. */
  editionId: string;
  paper: string | undefined;
  /**
   * This and the next three props go on to PDFViewPager unread.
   */
  startPage: number;
  startPageId: PageEntry['id'] | undefined;
  date: number | undefined;
  mainHistory: unknown;
};

/** The pages of an edition, as soon as it is known which there are. */
export function EditionReader({ edition, editionId, paper, ...pager }: Props) {
  // Has to stay above the early return, as hooks must run in the same order on each render.
  useEditionRequests(edition, editionId, paper);
  const interstitials = useAppSelector(({ editionlist }) => editionlist.data[editionId]?.interstitial);
  const previewMode = useEditionPreviewMode(edition);
  const [pages] = usePages(edition);
  // Memoised so that the provider gets the same object until the edition or its pages change.
  const readingEdition = useMemo(() => pages && { editionInfo: edition, pages }, [edition, pages]);
  if (!readingEdition?.pages.length) return <MissingPages edition={edition} />;
  return (
    <ReadingEditionProvider readingEdition={readingEdition}>
      <PDFViewPager {...pager} interstitials={interstitials} previewMode={previewMode} />
    </ReadingEditionProvider>
  );
}
