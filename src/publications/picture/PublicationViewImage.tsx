import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getBorderStyles } from '@/config/look/borders';
import { useFadeIn } from '@/ui/kit/useFadeIn';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { RemoveEditionButton } from '../removal/RemoveEditionButton';
import type { CoverBox } from '../tile/coverBox';
import { BannerView } from './BannerView';
import { CoverProgress } from './CoverProgress';
import type { BannerInfo } from './chooseBanner';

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

type Props = PictureProps & {
  foldArea: PublicationTile['foldArea'];
  info: BannerInfo;
  /** Makes the banner a button. */
  onPreview: (() => void) | undefined;
  /** Whose files the remove button removes. */
  pubday: string;
  edition: string;
  itemIndex: number | undefined;
};

const defaultFold = ['#ffffff00', '#000000a0'];
const FOLD_HEIGHT = 15;

/** A tile's cover with everything that can lie on it. */
export function PublicationViewImage({ drawCover, box, uuid, heightFraction, isLoading, foldArea, ...props }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const frame = getBorderStyles(customColors, useConfig('pdfView'), scheme);
  const fadeInTime = useConfig('commonGui.animation.fadeInTime') ?? 0;
  const bannerConfig = useConfig('epaper.banner');
  const removal = useConfig('epaper.removePublication');
  const opacity = useFadeIn();
  const { width, height, imageHeight } = box;
  const isFading = fadeInTime >= 1 && !foldArea && !isLoading;
  return (
    <View style={[styles.frame, frame, { width, height }]}>
      <Animated.View style={{ opacity: isFading ? opacity : 1, height: imageHeight }}>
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
      {bannerConfig?.buy ? (
        <BannerView
          bannerConfig={bannerConfig}
          info={props.info}
          width={width}
          fadeInTime={fadeInTime}
          onPreview={props.onPreview}
        />
      ) : null}
      {removal?.icon?.name && props.info.isOnDevice ? (
        <RemoveEditionButton
          conf={removal}
          pubday={props.pubday}
          edition={props.edition}
          width={width}
          itemIndex={props.itemIndex}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fold: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0.8 },
});
