/*
 * Shows one article as a pressable teaser made of picture, film, ground and texts. The outer view
 * is measured first; its size and the look give the rects, and only then is `Content` mounted,
 * which asks for the files and handles the press. Whether the article has been read comes from the
 * store and dims the teaser as a whole, while picture and texts may dim further by their own
 * settings.
 */
import { useNavigation } from '@react-navigation/native';
import { type Animated, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ArticleListContentBox, ArticleListLayout } from '@/config/formats/cells/articleList';
import { useBoxLook } from '@/grid/components/useBoxLook';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useAppState } from '@/ui/device/AppStateProvider';
import { articleTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import type { DynArticleNode } from '../articleDocument';
import { ArticleImage } from './ArticleImage';
import { ArticleText } from './ArticleText';
import { ArticleVideo } from './ArticleVideo';
import { openTeaser, type TeaserAccess } from './openTeaser';
import { getTeaserRects, type TeaserRects } from './teaserRects';
import { useTeaserFiles } from './useTeaserFiles';

export type TeaserProps = TeaserAccess & {
  node: DynArticleNode;
  /** The whole list, for the reader to turn over. */
  nodes?: DynArticleNode[];
  /**
   * `forceSquare` is the one layout setting that the teaser needs itself; it goes into the
   * computation of the rects.
   */
  layout?: Pick<ArticleListLayout, 'forceSquare'>;
  /**
   * Without it no picture, film or text is drawn, yet the teaser can still be pressed.
   */
  contentBox?: ArticleListContentBox;
  /** Where it stands; without it, it fills its place. */
  position?: ViewStyle;
  /** Also the step by which pictures move with the list. */
  itemHeight?: number;
  /** Where the list stands, when pictures move with it. */
  scrollY?: Animated.Value;
  index?: number;
  pagename: string;
  /** What the article belongs to. */
  section?: string;
};

/**
 * The selector yields a plain boolean, so a teaser isn't rendered anew when some other article is
 * marked as read. `Object.hasOwn` keeps ids from matching inherited keys such as "constructor",
 * and an article without an id counts as unread.
 */
const useIsArticleAlreadyRead = (articleId: string | undefined): boolean =>
  useAppSelector(({ articleReadList }) => articleId !== undefined && Object.hasOwn(articleReadList.data, articleId));

/** An online article in a few words, with its picture. A press opens it. */
export function ArticleTeaser(teaser: TeaserProps) {
  const { node, contentBox, layout, position, itemHeight } = teaser;
  const isRead = useIsArticleAlreadyRead(node.attribute?.xmdId);
  const look = useBoxLook(contentBox);
  const { size, measured } = useMeasuredSize();
  // An `opacityRead` of 0 has no effect here: `||` turns it into 1.
  const opacity = (isRead && contentBox?.opacityRead) || 1;
  // The size has to come from `position`, from `itemHeight` or from the parent by flex, never from
  // the content, because that is missing until a size is known. `position` goes before the other
  // two as the base style, but a given `itemHeight` still sets the height.
  return (
    <View
      {...measured}
      style={[
        position ?? (itemHeight ? undefined : styles.fill),
        { opacity },
        look,
        itemHeight ? { height: itemHeight } : null,
      ]}
    >
      {size ? (
        <Content {...teaser} rects={getTeaserRects(size, contentBox, layout?.forceSquare)} isRead={isRead} />
      ) : null}
    </View>
  );
}

type ContentProps = TeaserProps & { rects: TeaserRects; isRead: boolean };

/**
 * Being a component of its own, it starts its hooks, the one for the files among them, only after
 * the teaser has been measured.
 */
function Content({ rects, isRead, ...teaser }: ContentProps) {
  const { node, nodes, contentBox, itemHeight, scrollY, index = 0, pagename, section } = teaser;
  const { editionAccess, accessWithAnyEdition } = teaser;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  // In the background the content is hidden with `display: 'none'` and not unmounted, so its state
  // is still there on return.
  const isHidden = useAppState() === 'background';
  const { image, video, textframe } = contentBox ?? {};
  // The flags follow the look: what has no place in it is passed as not needed.
  const files = useTeaserFiles(node, { image: image !== undefined, video: video !== undefined });
  // The whole list goes along with the pressed node, so that the reader can turn to its neighbors.
  const press = { node, nodes, pagename, editionAccess, accessWithAnyEdition };
  // The order of the children is the order of the layers: picture, film, ground, texts. Moving the
  // ground behind the texts' entry would cover them. In a horizontal teaser the same order also
  // runs from left to right for whatever isn't placed absolutely.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => dispatch(openTeaser(press, navigation))}
      style={({ pressed }) => [
        styles.content,
        { flexDirection: rects.isHorizontal ? 'row' : 'column' },
        pressed && styles.pressed,
        isHidden && styles.hidden,
      ]}
      {...articleTestID(`item_${index}`)}
    >
      {image ? (
        <ArticleImage
          imageLayout={image}
          imageRect={rects.image}
          absoluteRect={rects.isPlaced}
          file={files.image}
          isArticleAlreadyRead={isRead}
          index={index}
          itemHeight={itemHeight}
          pagename={pagename}
          scrollY={scrollY}
        />
      ) : null}
      {/* Over the picture, which stays until the film has begun. */}
      {video && files.video ? <ArticleVideo layout={video} rect={rects.image} file={files.video} /> : null}
      {textframe ? <TextFrame config={textframe} /> : null}
      {contentBox ? (
        <ArticleText
          contentBox={contentBox}
          rects={rects}
          channel={node.channel}
          category={section}
          isArticleAlreadyRead={isRead}
        />
      ) : null}
    </Pressable>
  );
}

/** A ground for the texts, which lets the picture shine through. Its place is given in points or as "60%". */
function TextFrame({ config }: { config: NonNullable<ArticleListContentBox['textframe']> }) {
  // Without a rect all four values are undefined and the ground has no size of its own. The cast
  // is needed because the config may give text such as "60%" where the style type asks for
  // narrower values.
  const { x, y, width, height } = config.rect ?? {};
  const place = { left: x, top: y, width, height } as ViewStyle;
  // Here `??` is used, so an opacity of 0 does hold and makes the ground invisible, unlike the
  // `opacityRead` settings.
  return <View style={[styles.placed, place, useBoxLook(config), { opacity: config.opacity ?? 1 }]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, overflow: 'hidden' },
  pressed: { opacity: 0.75, transform: [{ scale: 0.95 }] },
  hidden: { display: 'none' },
  placed: { position: 'absolute' },
});
