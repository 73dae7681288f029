import { Image } from 'expo-image';
import { hideAsync } from 'expo-splash-screen';
import { useState } from 'react';
import { ActivityIndicator, type DimensionValue, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useConfig, useIsConfigAvailable } from '@/config/accessors/configValue';
import { useStaticUrl } from '@/config/accessors/globalUrl';
import { getColorFromConfig } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import { documents } from '@/platform/documents';
import { useAppSelector } from '@/store/hooks';
import { ProgressCircle } from '@/ui/kit/ProgressCircle';
import { screenTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

function Logo() {
  const { width, height } = useWindowDimensions();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const logo = useConfig('initialLoading.logo');
  const file = useStaticUrl(useConfig('titlebar.logo.url'));
  if (!logo?.show || !file) return null;
  const bounds = { maxWidth: logo.maxWidth as DimensionValue, maxHeight: logo.maxHeight as DimensionValue };
  return (
    <Image
      source={documents.toUrl(file)}
      tintColor={logo.color ? getColorFromConfig(customColors, logo.color, scheme) : undefined}
      contentFit="contain"
      style={[{ width: width * 0.8, height: height * 0.1 }, bounds]}
      alt=""
    />
  );
}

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
  const { bgndMainColor, textColor } = useDefaultColors();
  const loading = useConfig('initialLoading');
  const accent = useConfig('commonGui.customBackgroundColor');
  const hasConfig = useIsConfigAvailable();
  const hasError = useAppSelector(({ config }) => Boolean(config.loadingError));
  // The sentence stays while the app tries again.
  const [hasFailed, setHasFailed] = useState(false);
  if (hasError && !hasConfig && !hasFailed) setHasFailed(true);
  const isWaiting = hasFailed && !hasConfig;
  const color = getColorFromConfig(customColors, loading?.circle?.tintColor, scheme, 'orange');
  const backgroundColor = getColorFromConfig(customColors, loading?.backgroundColor ?? accent, scheme, bgndMainColor);
  const failure = `${locale('config.error.unableToLoad')}\n\n${locale('shell.tryingAgain')}`;
  return (
    <View
      style={[styles.screen, { backgroundColor }]}
      onLayout={() => void hideAsync().catch(() => {})}
      {...screenTestID('loading')}
    >
      <Logo />
      <Progress color={color} />
      <Text style={[styles.text, { color: isWaiting ? textColor : color }]}>
        {isWaiting ? failure : (loading?.loadingText ?? '')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 28, padding: 24 },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', maxWidth: 420 },
});
