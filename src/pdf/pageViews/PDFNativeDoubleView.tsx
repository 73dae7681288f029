import type { ComponentProps } from 'react';
import type { PageEntry } from '@/foundation/records/page';
import { useAppDispatch } from '@/store/hooks';
import { useReaction } from '@/ui/useReaction';
import { doTrackDoublePage } from '../tracking/trackPages';
import { ShownPages } from './ShownPages';

type Props = ComponentProps<typeof ShownPages> & {
  leftPage: PageEntry;
  rightPage: PageEntry;
};

/** Two facing pages, which the reader zooms and moves as one. */
export function PDFNativeDoubleView({ leftPage, rightPage, ...props }: Props) {
  const { edition, isCurrent } = props;
  const dispatch = useAppDispatch();
  // A page counts once, also when its record is renewed.
  useReaction('track the pages', [isCurrent, leftPage.id, rightPage.id, edition.uuid], () => {
    if (isCurrent) dispatch(doTrackDoublePage(edition, leftPage, rightPage));
  });
  return <ShownPages {...props} />;
}
