/*
 * Shows logo, progress and a line of text in a column while the app starts. Until there is a
 * configuration it works with build values and default colours, then takes over the configured
 * look. The progress value in the store serves twice: it fills the circle and prompts
 * `useIsStored` to look again for the logo's file. A failed load is remembered in local state, so
 * the message doesn't flicker between attempts.
 */
import { useEffect, useState } from 'react';
import { type DimensionValue, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useConfig, useIsConfigAvailable } from '@/config/accessors/configValue';
import { useStaticUrl } from '@/config/accessors/globalUrl';
import { getColorFromConfig } from '@/config/look/colors';
import { getEnvSplashBackground } from '@/foundation/buildValues';
import { locale } from '@/foundation/texts/locale';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { useAppSelector } from '@/store/hooks';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { ProgressCircle } from '@/ui/kit/ProgressCircle';
import { screenTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { endSplashScreen } from '../splashScreen';

/** Whether the file lies on the device; on the first start it comes while the screen is up. */
function useIsStored(file: string | undefined): boolean {
  const progress = useAppSelector((state) => state.progressSimple.progress);
  const [stored, setStored] = useState<string>();
  // The name of the found file is kept instead of a flag, so a new file counts as not stored at
  // once, without a reset.
  const isStored = file !== undefined && stored === file;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every step may have brought it
  useEffect(() => {
    if (!file || isStored) return;
    // An answer is dropped once the effect has been cleaned up, so a late one for an earlier file
    // can't set state.
    let isGone = false;
    void documents.exists(file).then((exists) => {
      if (exists && !isGone) setStored(file);
    });
    return () => {
      isGone = true;
    };
  }, [file, isStored, progress]);
  return isStored;
}

function Logo() {
  const { width, height } = useWindowDimensions();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const logo = useConfig('initialLoading.logo');
  const file = useStaticUrl(useConfig('titlebar.logo.url'));
  const isStored = useIsStored(file);
  // The hooks come before this return, as React needs them in the same order on each render.
  if (!logo?.show || !file || !isStored) return null;
  // In a window of 400 by 800 the box is 320 by 80; these bounds can only make it smaller.
  const bounds = { maxWidth: logo.maxWidth as DimensionValue, maxHeight: logo.maxHeight as DimensionValue };
  return (
    <Picture
      source={documents.toUrl(file)}
      tintColor={logo.color ? getColorFromConfig(customColors, logo.color, scheme) : undefined}
      contentFit="contain"
      style={[{ width: width * 0.8, height: height * 0.1 }, bounds]}
      accessibilityLabel=""
    />
  );
}

/**
 * Without a configured circle a plain spinner turns. With one, a progress of 45 is passed on as
 * 0.45; a size or width of 0 falls back to 80 or 10, while a rotationAngle of 0 is kept.
 */
function Progress({ color }: { color: string }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const circle = useConfig('initialLoading.circle');
  const progress = useAppSelector((state) => state.progressSimple.progress);
  if (!circle) return <ActivityIndicator size="large" color={color} />;
  return (
    <ProgressCircle
      size={circle.size || 80}
      width={circle.width || 10}
      progress={progress / 100}
      tintColor={color}
      backgroundColor={getColorFromConfig(customColors, circle.backgroundColor, scheme, 'transparent')}
      backgroundWidth={circle.backgroundWidth || 0}
      rotation={circle.rotationAngle ?? 360}
    />
  );
}

/** What the reader sees until the configuration and its files are there. */
export function LoadingScreen() {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { bgndMainColor, textColor, activityGrayColor } = useDefaultColors();
  const loading = useConfig('initialLoading');
  const accent = useConfig('commonGui.customBackgroundColor');
  const hasConfig = useIsConfigAvailable();
  const hasError = useAppSelector(({ config }) => Boolean(config.loadingError));
  // The sentence stays while the app tries again.
  const [hasFailed, setHasFailed] = useState(false);
  // Setting state during render makes React render again at once; without the test of hasFailed
  // that would never end. It isn't set back, so isWaiting also asks whether the configuration is
  // still missing.
  if (hasError && !hasConfig && !hasFailed) setHasFailed(true);
  const isWaiting = hasFailed && !hasConfig;
  const color = getColorFromConfig(customColors, loading?.circle?.tintColor, scheme, 'orange');
  // The colour before there is a configuration: the build's own for the dark or light scheme, or
  // else the default background.
  const first = getEnvSplashBackground(scheme === 'dark') ?? bgndMainColor;
  const backgroundColor = hasConfig
    ? getColorFromConfig(customColors, loading?.backgroundColor ?? accent, scheme, bgndMainColor)
    : first;
  const failure = `${locale('config.error.unableToLoad')}\n\n${locale('shell.tryingAgain')}`;
  // The splash screen is ended from onLayout, when this view has its size and can take its place.
  return (
    <View style={[styles.screen, { backgroundColor }]} onLayout={endSplashScreen} {...screenTestID('loading')}>
      <View style={styles.above}>
        <Logo />
      </View>
      <Progress color={hasConfig ? color : activityGrayColor} />
      <View style={styles.below}>
        <Text style={[styles.text, { color: isWaiting ? textColor : color }]}>
          {isWaiting ? failure : (loading?.loadingText ?? '')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What comes above and below leaves the progress where it is.
  screen: { flex: 1, alignItems: 'center', gap: 28, padding: 24 },
  above: { flex: 1, justifyContent: 'flex-end' },
  below: { flex: 1 },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', maxWidth: 420 },
});
