import { Pressable, type ViewStyle } from 'react-native';
import type { PageBox } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';
import { placePages, type Size } from '@/platform/pageDrawing/geometry';
import { placeBox } from '@/platform/pageView/boxes';
import { broadcastPageTap } from '@/platform/pageView/pageTaps';
import { pdfTestID } from '@/ui/kit/testIds';

type Props = {
  boxes: readonly PageBox[];
  /** Of one page or two, in the unit of the boxes. */
  pageSizes: Size[];
  frame: Size;
};

/** The areas of one article are one button. */
const findArticles = (boxes: readonly PageBox[]) =>
  boxes.filter(
    ({ type, uuid }, index) => type === 'AR' && uuid && boxes.findIndex((box) => box.uuid === uuid) === index,
  );

/** The articles of a page for the keyboard and for screen readers. Fingers reach the page below. */
export function PageArticles({ boxes, pageSizes, frame }: Props) {
  const [left, right = left] = pageSizes;
  if (!left || !right) return null;
  const pages = placePages(frame, pageSizes);
  return findArticles(boxes).map((box) => {
    const place = placeBox(box, pages, [left, right]);
    if (!place) return null;
    const { x, y, width, height } = place;
    return (
      <Pressable
        key={box.uuid}
        accessibilityRole="button"
        accessibilityLabel={box.title || locale('article.title')}
        onPress={() => broadcastPageTap(box, false)}
        style={[seeThrough, { left: x, top: y, width, height }]}
        {...pdfTestID(`article_${box.uuid}`)}
      />
    );
  });
}

const seeThrough: ViewStyle = { position: 'absolute', pointerEvents: 'none' };
