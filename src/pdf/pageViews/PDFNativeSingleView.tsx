import type { ComponentProps } from 'react';
import type { PageEntry } from '@/foundation/records/page';
import { useAppDispatch } from '@/store/hooks';
import { useReaction } from '@/ui/useReaction';
import { doTrackSinglePage } from '../tracking/trackPages';
import { ShownPages } from './ShownPages';

type Props = ComponentProps<typeof ShownPages> & { page: PageEntry };

/** One page, which the reader can zoom, move and tap. */
export function PDFNativeSingleView({ page, ...props }: Props) {
  const { edition, isCurrent } = props;
  const dispatch = useAppDispatch();
  // A page counts once, also when its record is renewed.
  useReaction('track the page', [isCurrent, page.id, edition.uuid], () => {
    if (isCurrent) dispatch(doTrackSinglePage(edition, page));
  });
  return <ShownPages {...props} />;
}
