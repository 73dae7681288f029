import { useEffect } from 'react';
import { getConfigEdition } from '@/config/accessors/configEdition';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setJumpPageNo } from '@/store/slices/session';
import { ActivityLoadingPages } from './ActivityLoadingPages';
import { EditionReader } from './EditionReader';
import { getStartPage } from './startPage';
import { useRouteEdition } from './useRouteEdition';

/** Until then the page to jump to holds, should the reader be mounted anew. */
const JUMP_TIME = 700;

/** Shows an edition page by page. */
export function PDFViewScreen({ route: { params = {} } }: ScreenProps<'PDFViewScreen'>) {
  const { configEdition, edition: editionName, jumpToPage, jumpToPageId, date, mainHistory } = params;
  const dispatch = useAppDispatch();
  const edition = useRouteEdition(params);
  const definition = useAppSelector(({ paperConfig }) => getConfigEdition(paperConfig.editions, editionName));
  const jumpPageNo = useAppSelector(({ session }) => session.jumpPageNo);

  const isJumping = jumpToPage === undefined && Boolean(jumpPageNo);
  useEffect(() => {
    // Also when the reader is left before: the next edition must not open there.
    if (isJumping) setTimeout(() => dispatch(setJumpPageNo()), JUMP_TIME);
  }, [isJumping, dispatch]);

  if (!edition) return <ActivityLoadingPages />;
  return (
    <EditionReader
      key={edition.uuid}
      edition={edition}
      editionId={params.editionId ?? edition.uuid}
      paper={edition.paper ?? params.paper ?? (configEdition ?? definition)?.paper}
      startPage={getStartPage(jumpToPage, jumpPageNo)}
      startPageId={jumpToPageId}
      date={date}
      mainHistory={mainHistory}
    />
  );
}
