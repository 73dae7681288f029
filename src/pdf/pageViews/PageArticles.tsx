import { Pressable, type ViewStyle } from 'react-native';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';
import { placePages, type Size } from '@/platform/pageDrawing/geometry';
import { placeBox } from '@/platform/pageView/boxes';
import { broadcastPageTap } from '@/platform/pageView/pageTaps';
import { useAppSelector } from '@/store/hooks';
import { pdfTestID } from '@/ui/kit/testIds';

type Props = {
  /** One page or two. */
  pages: PageEntry[];
  boxes: readonly PageBox[];
  /** In the unit of the boxes. */
  pageSizes: Size[];
  frame: Size;
};

/** The areas of one article are one button. */
const findArticles = (boxes: readonly PageBox[]) =>
  boxes.filter(
    ({ type, uuid }, index) => type === 'AR' && uuid && boxes.findIndex((box) => box.uuid === uuid) === index,
  );

/** The headline that a screen reader says. Some servers send it with the area, others with the article. */
function useHeadline(pages: PageEntry[], { uuid, title }: PageBox): string {
  const stored = useAppSelector(({ contentData }) => {
    for (const { id } of pages) {
      const entry = contentData.pagelist[id]?.titles?.find((known) => known.uuid === uuid);
      if (entry) return entry.shortTitle || entry.title;
    }
    return undefined;
  });
  return title || stored || locale('article.title');
}

/** The articles of a page for the keyboard and for screen readers. Fingers reach the page below. */
export function PageArticles({ pages, boxes, pageSizes, frame }: Props) {
  const [left, right = left] = pageSizes;
  if (!left || !right) return null;
  const areas = placePages(frame, pageSizes);
  return findArticles(boxes).map((box) => {
    const place = placeBox(box, areas, [left, right]);
    if (!place) return null;
    const { x, y, width, height } = place;
    return <ArticleArea key={box.uuid} pages={pages} box={box} style={{ left: x, top: y, width, height }} />;
  });
}

function ArticleArea({ pages, box, style }: { pages: PageEntry[]; box: PageBox; style: ViewStyle }) {
  const headline = useHeadline(pages, box);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={headline}
      onPress={() => broadcastPageTap(box, false)}
      style={[seeThrough, style]}
      {...pdfTestID(`article_${box.uuid}`)}
    />
  );
}

const seeThrough: ViewStyle = { position: 'absolute', pointerEvents: 'none' };
