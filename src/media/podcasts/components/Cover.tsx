/*
 * Draws a podcast's picture in a frame of the given size, with the children above it. As long as
 * useCover yields no picture, the frame's own colour fills the space and the children still show.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture';
import { useListingBorderColor } from '@/ui/look/listingColors';
import { useCover } from '../useCover';

type Props = {
  imageUrl: string | undefined;
  width: DimensionValue;
  height: DimensionValue;
  /**
   * Pass 0 for square corners, as the grid teaser does.
   */
  radius?: number;
  /** Lies over the picture. */
  children?: ReactNode;
};

/** A podcast's cover, or a plain field where there is none. */
export function Cover({ imageUrl, width, height, radius = 5, children }: Props) {
  const picture = useCover(imageUrl);
  const backgroundColor = useListingBorderColor();
  return (
    <View style={[styles.frame, { width, height, borderRadius: radius, backgroundColor }]}>
      {picture ? (
        <Picture source={picture} cachePolicy="none" contentFit="cover" style={styles.picture} accessibilityLabel="" />
      ) : null}
      {children}
    </View>
  );
}

/**
 * The picture is positioned absolutely so that it takes no room from the children, which stay
 * centred; the hidden overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
});
