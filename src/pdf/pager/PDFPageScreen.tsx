import type { ComponentProps } from 'react';
import type { PageMapEntry } from '../pages/pageMap';
import { PDFNativeDoubleView } from '../pageViews/PDFNativeDoubleView';
import { PDFNativeSingleView } from '../pageViews/PDFNativeSingleView';
import type { ShownPages } from '../pageViews/ShownPages';

type Props = ComponentProps<typeof ShownPages> & { entry: PageMapEntry };

/** The page view for one position of the reader. */
export function PDFPageScreen({ entry: { left, right }, ...props }: Props) {
  if (left && right) return <PDFNativeDoubleView {...props} leftPage={left} rightPage={right} />;
  const page = left ?? right;
  return page ? <PDFNativeSingleView {...props} page={page} /> : null;
}
