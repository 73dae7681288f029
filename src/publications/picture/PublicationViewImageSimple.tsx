/*
 * Draws a tile's cover in a clipped frame and passes the download's progress on to the layer above
 * it, without fade, fold or border.
 */
import { StyleSheet, View } from 'react-native';
import { CoverProgress } from './CoverProgress';
import type { PictureProps } from './PublicationViewImage';

/** A tile's cover with nothing on it but the download's progress. */
export function PublicationViewImageSimple({ drawCover, box, isHorizontal, isLoading, ...progress }: PictureProps) {
  const { width, height } = box;
  // Capped at the frame's height, because the progress is placed from this height and would
  // otherwise be clipped away.
  const imageHeight = Math.min(box.imageHeight, height);
  return (
    <View style={[styles.frame, { width, height }]}>
      {drawCover(imageHeight, isHorizontal ? 'cover' : 'contain')}
      <CoverProgress {...progress} width={width} height={imageHeight} isShown={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
