/*
 * Shows pictures in a paged horizontal list, with the caption of the current one and either
 * thumbnails or dots to jump with. Everything turns on one index, current: it changes when a
 * scroll comes to rest, or at once on a press or a turn key, and each change is passed to the
 * parent. The container is measured first, and layoutGallery then divides its size among list,
 * caption and strip. A picture that is being held switches the scrolling of the list off.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, Text, View } from 'react-native';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import type { PictureFit } from '@/platform/picture';
import { useResizedPages } from '@/ui/kit/resizedPages';
import { TGPageControl } from '@/ui/kit/TGPageControl';
import { testID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useTurnKeys } from '@/ui/kit/useTurnKeys';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { GalleryThumbs } from './GalleryThumbs';
import { layoutGallery } from './galleryLayout';
import { type GalleryImage, ImagePreview } from './ImagePreview';

const log = applog.extend('ImageGallery');

/** A swipe has come to rest when nothing moved for this long. */
const REST = 80;

type PageControl = { indicator?: { size?: number; distance?: number; colorActive?: unknown; colorInactive?: unknown } };

type Props = {
  images: GalleryImage[];
  resizeMode?: PictureFit;
  /** 0 shows dots in place of thumbnails. */
  thumbSize?: number;
  thumbResizeMode?: PictureFit;
  thumbBorderColor?: string;
  thumbBorderRadius?: number;
  thumbBorderWidth?: number;
  captionStyle?: unknown;
  pageControlConfig?: PageControl;
  zoomAllowed: boolean;
  maxZoom?: number;
  /** Told of the picture on show. */
  setImageIndex: (index: number) => void;
};

/** Pictures to swipe through, with their captions and a way to jump. */
export function ImageGallery({ images, captionStyle, maxZoom, setImageIndex, ...props }: Props) {
  const { resizeMode = 'contain', thumbSize = 0, thumbResizeMode = 'cover', zoomAllowed } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const isFocused = useIsFocused();
  const list = useRef<FlatList<GalleryImage>>(null);
  // Timer that waits for the scroll to rest. It lives in a ref because each scroll event must
  // cancel the one before, across renders.
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { size, measured } = useMeasuredSize();
  const [current, setCurrent] = useState(0);
  // Measured after the caption is laid out, so the list is first drawn without room for it and
  // then shrinks. The caption is positioned absolutely, so the new list height does not change its
  // own height and the measuring settles.
  const [captionHeight, setCaptionHeight] = useState(0);
  // Set by the picture through onHeld. While true the list cannot scroll, so a gesture on the
  // picture does not turn the page as well.
  const [isHeld, setIsHeld] = useState(false);
  const width = size?.width ?? 0;
  const caption = images[current]?.caption;
  // A single picture gets neither thumbnails nor dots.
  const hasThumbs = images.length > 1 && thumbSize > 0;

  useEffect(
    () => () => {
      // Otherwise a pending timer would still call show, and with it the parent, after the gallery
      // is gone.
      clearTimeout(rest.current);
      log.debug('ImageGallery unmounting - cleaning up scroll refs');
    },
    [],
  );

  // Ignores the picture already on show and any index outside the list, where images[index] is
  // undefined. The parent therefore hears of real changes only.
  const show = (index: number) => {
    if (index === current || !images[index]) return;
    setCurrent(index);
    setImageIndex(index);
  };
  // Offsets are in pixels, so they hold only for the width of this render: index 2 at width 400 is
  // 800.
  const scrollTo = (index: number, animated: boolean) => {
    if (list.current) list.current.scrollToOffset({ offset: index * width, animated });
    else log.debug('scrollToIndex called on unmounted component, ignoring');
  };
  // The index changes before the scroll does, so title, caption and mark follow the press at once.
  // When the scroll comes to rest, show finds the index unchanged and does nothing.
  const goTo = (index: number) => {
    show(index);
    scrollTo(index, true);
  };
  // The check belongs here because scrollTo has none: at the last picture a step of 1 would
  // otherwise still ask for an offset past the end.
  useTurnKeys(isFocused, (step) => {
    if (images[current + step]) goTo(current + step);
  });

  // The picture stays when the window turns.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another width moves the pages
  useLayoutEffect(() => {
    // The pixel offset survives a turn but then means another page: 800 is page 2 at width 400 and
    // page 1 at width 800. The jump is not animated, and a layout effect makes it before the next
    // paint.
    if (width > 0) scrollTo(current, false);
  }, [width]);
  const onContentSizeChange = useResizedPages(width, () => scrollTo(current, false));

  // Every event cancels the timer, so show runs only after 80 ms without movement. At width 400,
  // offset 804 gives 2.01, which is within 0.02 of page 2 and starts the timer; offset 900 gives
  // 2.25 and starts none. Pages passed on the way are not reported while events keep coming.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width;
    clearTimeout(rest.current);
    // Between two pages it only pauses.
    if (Math.abs(place - Math.round(place)) < 0.02) rest.current = setTimeout(() => show(Math.round(place)), REST);
  };

  // Undefined until the container is measured, which holds back list, caption and strip. The
  // caption height keeps its last value, so a picture without a caption must pass 0 or the list
  // would leave room for nothing. For 412 by 800 with thumbnails of 60 and a caption of 40, the
  // list gets 800 - (76 + 40) = 684 and the picture 684 - 16 = 668.
  const place = size && layoutGallery(size, thumbSize, hasThumbs, caption ? captionHeight : 0);
  const { indicator } = props.pageControlConfig ?? {};
  return (
    <View {...measured} style={styles.fill}>
      {place ? (
        <FlatList
          ref={list}
          horizontal
          pagingEnabled
          scrollEnabled={!isHeld}
          data={images}
          extraData={[current, place]}
          keyExtractor={({ id }) => `${id}`}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          initialNumToRender={1}
          maxToRenderPerBatch={2}
          windowSize={3}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          onContentSizeChange={onContentSizeChange}
          style={[styles.list, { width, height: place.listHeight }]}
          renderItem={({ item, index }) => (
            <View style={{ width, paddingTop: place.unit }}>
              <ImagePreview
                {...place.picture}
                item={item}
                resizeMode={resizeMode}
                active={index === current}
                zoomAllowed={zoomAllowed}
                maxZoom={maxZoom}
                onHeld={setIsHeld}
              />
            </View>
          )}
        />
      ) : null}
      {place && caption ? (
        <View
          style={[styles.caption, { bottom: place.captionBottom }]}
          onLayout={({ nativeEvent }) => setCaptionHeight(nativeEvent.layout.height)}
        >
          <View
            style={[
              { paddingVertical: place.unit, paddingHorizontal: 5 },
              { backgroundColor: getConfigBackgroundColor(customColors, captionStyle, scheme) },
              getMarginStyles(captionStyle),
              getPaddingStyles(captionStyle),
            ]}
            {...testID('gallery_caption')}
          >
            <Text style={[styles.captionText, getTextElementStyles(customColors, captionStyle, scheme, '#fff', 14)]}>
              {caption}
            </Text>
          </View>
        </View>
      ) : null}
      {place && hasThumbs ? (
        <GalleryThumbs
          images={images}
          current={current}
          size={place.thumb}
          width={width}
          bottom={place.stripBottom}
          resizeMode={thumbResizeMode}
          border={{
            width: props.thumbBorderWidth ?? 2,
            color: props.thumbBorderColor,
            radius: props.thumbBorderRadius ?? 0,
          }}
          onPress={goTo}
        />
      ) : null}
      {images.length > 1 && !hasThumbs ? (
        <View style={styles.dots}>
          <TGPageControl
            pages={images}
            conf={{
              indicatorSize: indicator?.size || 8,
              marginHorizontal: (indicator?.distance ?? 10) / 2,
              pageIndicatorTintColor: indicator?.colorInactive ?? '#fff',
              currentPageIndicatorTintColor: indicator?.colorActive ?? '#4F80FF',
              curpage: current,
            }}
            onPress={goTo}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  list: { flexGrow: 0 },
  caption: { position: 'absolute', left: 0, right: 0 },
  captionText: { textAlign: 'center' },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10, alignItems: 'center' },
});
