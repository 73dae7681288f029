/*
 * Looks up the address of a static file and draws it as a square picture, or an orange square as
 * long as there is no address. It is memoized, so a `style` object made anew in each render of the
 * parent defeats that.
 */
import { memo, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { Picture } from '@/platform/picture';
import { useStaticPicture } from '../look/useStaticPicture';

const log = applog.extend('IconView');

type Props = { filename?: string; size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** An icon from the static files, tinted in one colour; an orange square tells that the configuration names no file. */
export const IconView = memo(function IconView({ filename, size = 20, color, style }: Props) {
  const address = useStaticPicture(filename);
  const square = { width: size, height: size };

  // In an effect, so a missing name is logged on mount and when the name changes, not on each
  // render.
  useEffect(() => {
    if (!filename) log.error(`filename: ${filename}`);
  }, [filename]);

  const icon = address ? (
    <Picture
      source={address}
      tintColor={color}
      contentFit="contain"
      cachePolicy="memory"
      style={square}
      accessibilityLabel=""
    />
  ) : (
    <View style={[square, { backgroundColor: 'orange' }]} />
  );
  // The extra view exists only to carry `style`; without one the icon stands alone in its parent's
  // layout.
  return style ? <View style={style}>{icon}</View> : icon;
});
