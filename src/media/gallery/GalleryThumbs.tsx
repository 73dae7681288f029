/*
 * Draws a horizontal strip of small pictures along the bottom of a gallery and marks the current
 * one with a border. It keeps no index of its own: a press reports the index to the parent, and
 * the strip moves once the parent passes a new current.
 */
import { useEffect, useRef } from 'react';
import { FlatList, type ViewStyle } from 'react-native';
import { Picture, type PictureFit } from '@/platform/picture';
import { PressArea } from '@/ui/kit/PressArea';
import { stripOffset, THUMB_GAP } from './galleryLayout';
import type { GalleryImage } from './ImagePreview';

type Props = {
  images: GalleryImage[];
  current: number;
  size: number;
  width: number;
  bottom: number;
  resizeMode: PictureFit;
  border: { width: number; color: string | undefined; radius: number };
  onPress: (index: number) => void;
};

/** All pictures in small, to jump to. */
export function GalleryThumbs({ images, current, size, width, bottom, resizeMode, border, onPress }: Props) {
  const strip = useRef<FlatList<GalleryImage>>(null);
  // Must equal the width that box takes up, margins included, because getItemLayout and
  // stripOffset both count in it: a size of 60 gives 5 + 60 + 5 = 70.
  const length = size + THUMB_GAP;
  const offset = stripOffset(current, size, width);

  // Keyed on the offset rather than on the index. With size 60 and width 360, pictures 0 to 3
  // share offset 0, so stepping among them moves nothing; picture 4 scrolls to 280.
  useEffect(() => {
    strip.current?.scrollToOffset({ offset, animated: true });
  }, [offset]);

  const box: ViewStyle = { width: size, height: size, marginHorizontal: THUMB_GAP / 2, borderRadius: border.radius };
  return (
    <FlatList
      ref={strip}
      horizontal
      data={images}
      extraData={current}
      keyExtractor={({ id }) => `${id}`}
      getItemLayout={(_, index) => ({ length, offset: length * index, index })}
      // Few at a time: the picture on show comes first.
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      style={{ position: 'absolute', bottom, left: 0, right: 0, height: size }}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
      renderItem={({ item, index }) => (
        <PressArea
          size={size}
          accessibilityLabel={`${item.id}`}
          accessibilityState={{ selected: index === current }}
          style={[
            box,
            { overflow: 'hidden' },
            index === current && { borderWidth: border.width, borderColor: border.color },
          ]}
          onPress={() => onPress(index)}
        >
          <Picture
            source={item.thumbUrl ?? item.url}
            contentFit={resizeMode}
            cachePolicy="none"
            style={{ width: '100%', height: '100%' }}
            accessibilityLabel=""
          />
        </PressArea>
      )}
    />
  );
}
