import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getBorderStyles } from '@/config/look/borders';
import { useFadeIn } from '@/ui/kit/useFadeIn';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import type { CoverBox } from '../tile/coverBox';
import { CoverProgress } from './CoverProgress';

export type PictureProps = {
  /** The cover, or what stands in for it, for a frame of this height. */
  drawCover: (height: number, fit: 'cover' | 'contain') => ReactNode;
  box: CoverBox;
  uuid: string;
  heightFraction: number;
  isHorizontal: boolean;
  /** The edition is not on the device and may be on its way. */
  isLoading: boolean;
};

type Props = PictureProps & { foldArea: PublicationTile['foldArea'] };

const defaultFold = ['#ffffff00', '#000000a0'];
const FOLD_HEIGHT = 15;

/** A tile's cover, which fades in, with its fold and the download's progress. */
export function PublicationViewImage({ drawCover, box, uuid, heightFraction, isLoading, foldArea }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const frame = getBorderStyles(customColors, useConfig('pdfView'), scheme);
  const fadeInTime = useConfig('commonGui.animation.fadeInTime') ?? 0;
  const opacity = useFadeIn();
  const { width, height, imageHeight } = box;
  const isFading = fadeInTime >= 1 && !foldArea && !isLoading;
  // A view that lets go of an animated value stops it, wherever it stands.
  const [fadesIn] = useState(isFading);
  return (
    <View style={[styles.frame, frame, { width, height }]}>
      <Animated.View style={{ opacity: fadesIn ? opacity : 1, height: imageHeight }}>
        {drawCover(imageHeight, isFading ? 'contain' : 'cover')}
      </Animated.View>
      {foldArea ? (
        <View pointerEvents="none" style={[styles.fold, { height: foldArea.height ?? FOLD_HEIGHT }]}>
          <LinearGradient colors={foldArea.gradient ?? defaultFold} />
        </View>
      ) : null}
      {isFading ? null : (
        <CoverProgress {...{ uuid, width, heightFraction }} height={imageHeight} isShown={isLoading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fold: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0.8 },
});
