/*
 * Draws the banner in a cover's top right corner. The state of the edition picks a kind, the kind
 * picks a picture from the configuration, and the picture drives the fade and decides whether
 * there is anything to draw. With a preview handler the banner is a button, otherwise a plain
 * image that lets touches through.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ConfigValue } from '@/config/formats/configPath';
import { locale } from '@/foundation/texts/locale';
import { Picture } from '@/platform/picture';
import { fadeTo } from '@/ui/kit/fadeTo';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { useStaticPicture } from '@/ui/look/useStaticPicture';
import { type BannerInfo, chooseBanner } from './chooseBanner';

type Props = {
  bannerConfig: ConfigValue<'epaper.banner'>;
  info: BannerInfo;
  /** Of the cover, of which the banner takes a corner. */
  width: number;
  /** 0 shows the banner at once. */
  fadeInTime: number;
  onPreview?: () => void;
};

/**
 * Keys of the spoken texts by banner kind; buy shares the preview text.
 */
const names = { buy: 'preview', preview: 'preview', download: 'open', read: 'read' };

/** Comes up after the cover, and anew with every other picture. */
function useLateFadeIn(picture: string | undefined, fadeInTime: number, full: number): Animated.Value {
  // Starts invisible when a fade is due, so the banner doesn't flash at full strength before the
  // effect runs.
  const [opacity] = useState(() => new Animated.Value(fadeInTime > 0 ? 0 : full));
  useEffect(() => {
    if (!picture || fadeInTime <= 0) {
      opacity.setValue(full);
      return;
    }
    opacity.setValue(0);
    const fade = fadeTo(opacity, full, fadeInTime, fadeInTime / 2);
    fade.start();
    // Stops the running fade before the next one starts or the view goes, so two fades don't drive
    // one value.
    return () => fade.stop();
  }, [picture, fadeInTime, full, opacity]);
  return opacity;
}

/** Tells in the cover's corner how things stand with the edition. */
export function BannerView({ bannerConfig, info, width, fadeInTime, onPreview }: Props) {
  const { buy, preview, opacity: full = 1 } = bannerConfig;
  const kind = chooseBanner(info);
  // A preview without a picture of its own uses the buy picture.
  const picture = useStaticPicture((kind === 'preview' ? preview || buy : bannerConfig[kind]) || undefined);
  const opacity = useLateFadeIn(picture, fadeInTime, full);
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!picture) return null;

  // A read banner is also chosen for an edition that is merely on the device, so the text then
  // says stored rather than read.
  const name = locale(`shell.edition.${kind === 'read' && info.isOnDevice ? 'stored' : names[kind]}`);
  // A cover 300 wide gets a banner square of 120.
  const side = width * 0.4;
  const size = { width: side, height: side };
  const image = <Picture source={picture} contentFit="contain" cachePolicy="none" style={size} accessibilityLabel="" />;
  return (
    <Animated.View
      pointerEvents={onPreview ? 'auto' : 'none'}
      style={[styles.corner, size, { opacity }]}
      {...editionTestID('banner', kind)}
    >
      {onPreview ? (
        <PressArea accessibilityLabel={name} onPress={onPreview}>
          {image}
        </PressArea>
      ) : (
        <View accessible accessibilityRole="image" accessibilityLabel={name}>
          {image}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0 } });
