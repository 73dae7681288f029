/*
 * Draws a round mark over the cover that has three faces: waiting for download, loading and
 * resting. The flags isMissing and isLoading are derived from the progress and the configuration,
 * and they choose background, icon, opacity and whether a progress ring surrounds the icon.
 */
import { StyleSheet, View } from 'react-native';
import type { ConfigValue } from '@/config/formats/configPath';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig, getConfigColor } from '@/config/look/colors';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { ProgressCircle } from '@/ui/kit/ProgressCircle';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  conf: ConfigValue<'commonGui.progressCircle'>;
  /** Where the circle's frame ends, from the cover's top. */
  bottom: number;
  /** Percent; unset before the first. */
  progress: number | undefined;
  /** Not while the edition is on the device. */
  isShown: boolean;
};

const DEFAULT_LINE = 3;

/** The state of a download in a circle over the cover, and a resting face before and after. */
export function PublicationProgressCircle({ conf, bottom, progress = 0, isShown }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { frame, circle, iconDownload, iconDownloaded } = conf;
  // Without a download icon this stays false, so no ring appears and the downloaded face is used
  // throughout. At 100 percent the edition no longer counts as missing, even while isShown is
  // still true.
  const isMissing = iconDownload !== undefined && isShown && progress !== 100;
  // Progress of 0, which also stands for unset, is still the waiting face; the ring starts above
  // it.
  const isLoading = isMissing && progress > 0;
  // Only the waiting face has the download background; loading already uses the downloaded one.
  const ground = isMissing && !isLoading ? frame?.backgroundColorDownload : frame?.backgroundColorDownloaded;
  const size = frame?.size ?? 40;
  const icon = isMissing ? iconDownload : iconDownloaded;
  const image = icon?.name ? (
    <IconViewConfig
      name={icon.name}
      size={icon.size ?? 30}
      color={getConfigColor(customColors, icon, scheme, 'orange')}
    />
  ) : null;
  // With bottom 200, size 40 and a frame bottom of 10 the top is 150. The negative margin of half
  // the size centres the circle on left 50%. While loading, full opacity overrides the configured
  // one.
  return (
    <View
      pointerEvents="none"
      style={[
        styles.frame,
        { width: size, height: size, top: bottom - size - (frame?.bottom ?? 0) },
        { marginLeft: -size / 2, backgroundColor: getColorFromConfig(customColors, ground, scheme, 'gray') },
        { opacity: isLoading ? 1 : (frame?.opacity ?? 1) },
        getBorderStyles(customColors, frame, scheme),
      ]}
    >
      {isLoading ? (
        <ProgressCircle
          size={circle?.size ?? size - 8}
          width={circle?.width ?? DEFAULT_LINE}
          progress={progress / 100}
          tintColor={getConfigColor(customColors, circle, scheme, 'orange')}
        >
          {image}
        </ProgressCircle>
      ) : (
        image
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: '50%', alignItems: 'center', justifyContent: 'center' },
});
