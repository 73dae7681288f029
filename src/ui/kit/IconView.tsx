import { memo, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useStaticUrl } from '@/config/accessors/globalUrl';
import { applog } from '@/foundation/log/applog';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';

const log = applog.extend('IconView');

type Props = { filename?: string; size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** An icon from the static files, tinted in one colour; an orange square tells that the configuration names no file. */
export const IconView = memo(function IconView({ filename, size = 20, color, style }: Props) {
  const file = useStaticUrl(filename);
  const square = { width: size, height: size };

  useEffect(() => {
    if (!filename) log.error(`filename: ${filename}`);
  }, [filename]);

  const icon = file ? (
    <Picture
      source={documents.toUrl(file)}
      tintColor={color}
      contentFit="contain"
      cachePolicy="memory"
      style={square}
      accessibilityLabel=""
    />
  ) : (
    <View style={[square, { backgroundColor: 'orange' }]} />
  );
  return style ? <View style={style}>{icon}</View> : icon;
});
