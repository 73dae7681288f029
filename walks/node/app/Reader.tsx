/*
 * Works out which pages of an edition are on show and lays them into `shown.reader`, with
 * functions to turn, close and bookmark. `Reader` finds the edition and puts up an entry without
 * pages, `EditionReader` asks for the content, and `Pager` replaces that entry once there are
 * pages.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { toggleSectionArticle } from '@/article/bookmarks/toggleSectionArticle';
import { useConfigEdition } from '@/config/accessors/configEdition';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import type { PDFViewParams } from '@/navigation/routes';
import { useShowDoublePage } from '@/pdf/pager/pageLayout';
import { usePagePlace } from '@/pdf/pager/usePagePlace';
import { getPageMap, pagesOf } from '@/pdf/pages/pageMap';
import { usePages } from '@/pdf/pages/usePages';
import { useEditionRequests } from '@/pdf/useEditionRequests';
import { useRouteEdition } from '@/pdf/useRouteEdition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeEdition } from '../standIns/navigation';
import { shown } from './shown';

/** "3", or "Atempause 1" in a bound-in magazine. */
const nameOf = ({ page, isInlay, edition }: PageEntry) => (isInlay ? `${edition} ${page}` : String(page));

type Place = { edition: IssuedEdition };

function Pager({ edition, pages }: Place & { pages: PageEntry[] }) {
  const { width, height } = useWindowDimensions();
  // Double pages need both the app's consent and a screen wider than high; turning the device
  // therefore builds another page map.
  const isDouble = useShowDoublePage() && width > height;
  const pageMap = getPageMap(pages, isDouble);
  const pageno = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]?.pageno);
  const { index, moveTo } = usePagePlace(pageMap, { pageno, startPage: 0, date: undefined });
  const title = useConfigEdition(edition.name)?.title ?? edition.name;
  const dispatch = useAppDispatch();
  const entry = pageMap[index];
  const visible = entry ? pagesOf(entry) : [];
  // Each page on show must be loaded: of a double page with one half missing, this is false.
  const isReadable = useAppSelector(({ contentData }) =>
    visible.every(({ id }) => contentData.pagelist[id]?.pdfLoaded === true),
  );
  // Renewed after every render, because `turn` and `bookmark` hold on to the index and pages of
  // the render they come from.
  useEffect(() => {
    shown.reader = {
      edition: title,
      day: edition.publicationDay,
      pages: visible.map(nameOf),
      isReadable,
      // Goes round at the end: with 10 entries, 3 steps on from index 8 lead to (8 + 3) % 10 = 1.
      // A step is one entry of the map, which may be two pages.
      turn: (step) => moveTo((index + step) % pageMap.length),
      close: closeEdition,
      bookmark() {
        // The first article box with an id counts, in the order of the pages on show. Without one
        // nothing is toggled and the caller gets undefined.
        const article = visible.flatMap(({ boxlist = [] }) => boxlist).find(({ type, uuid }) => type === 'AR' && uuid);
        if (!article?.uuid) return undefined;
        const place = { pubday: edition.publicationDay, edition: edition.name };
        void dispatch(toggleSectionArticle({ uuid: article.uuid, title: article.title, ...place }));
        return article.uuid;
      },
    };
  });
  return null;
}

function EditionReader({ edition, params }: Place & { params: PDFViewParams }) {
  useEditionRequests(edition, params.editionId ?? edition.uuid, edition.paper ?? params.paper);
  const [pages] = usePages(edition);
  return pages?.length ? <Pager edition={edition} pages={pages} /> : null;
}

/** What the page reader decides: the edition, its pages, and the one on show. */
export function Reader({ params }: { params: PDFViewParams }) {
  const edition = useRouteEdition(params);
  // Keeps the day of the first render, so the effect below doesn't run again when the edition
  // changes.
  const [day] = useState(edition?.publicationDay ?? '');
  useEffect(() => {
    // Effects of children run before those of their parent. If `Pager` has already filled the
    // entry in the same pass, `??=` leaves it alone.
    shown.reader ??= {
      edition: '',
      day,
      pages: [],
      isReadable: false,
      turn() {},
      close: closeEdition,
      bookmark: () => undefined,
    };
    // `Pager` has no cleanup of its own, so its entry is cleared here too.
    return () => {
      shown.reader = undefined;
    };
  }, [day]);
  // The key mounts everything below afresh for another edition, so no page position is carried
  // over.
  return edition ? <EditionReader key={edition.uuid} edition={edition} params={params} /> : null;
}
