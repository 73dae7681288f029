import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import { member } from '@/config/look/element';
import { Picture } from '@/platform/picture';
import { LinearGradient } from './LinearGradient';

function BackgroundImage({ url, children }: { url: string; children: ReactElement }) {
  return (
    <View style={styles.centred}>
      <Picture source={useGlobalUrl(url)} contentFit="cover" style={StyleSheet.absoluteFill} accessibilityLabel="" />
      {children}
    </View>
  );
}

function BackgroundGradient({ colors, children }: { colors: readonly string[]; children: ReactElement }) {
  return (
    <View style={styles.fill}>
      <LinearGradient colors={colors} />
      {children}
    </View>
  );
}

/** The view on the image that the element names in `backgroundImageUrl`, if any. */
export function addBackgroundImage(child: ReactElement, element: unknown): ReactElement {
  const url = member(element, 'backgroundImageUrl');
  return typeof url === 'string' && url ? <BackgroundImage url={url}>{child}</BackgroundImage> : child;
}

/** The view on the colours that the element lists in `backgroundGradient`, if any. They are used as they stand. */
export function addBackgroundGradient(child: ReactElement, element: unknown): ReactElement {
  const colors = member(element, 'backgroundGradient');
  return Array.isArray(colors) ? <BackgroundGradient colors={colors}>{child}</BackgroundGradient> : child;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, centred: { flex: 1, justifyContent: 'center' } });
