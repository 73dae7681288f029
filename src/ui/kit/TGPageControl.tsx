import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig, getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { useAppColorScheme } from '../look/useAppColorScheme';
import { useCustomColors } from '../look/useCustomColors';
import { fadeTo } from './fadeTo';
import { COMFORTABLE_SIZE } from './PressArea';

export type PageControlConfig = {
  /** Diameter of a dot. */
  indicatorSize?: number;
  /** Room at the left and the right of each dot. */
  marginHorizontal?: number;
  pageIndicatorTintColor?: unknown;
  currentPageIndicatorTintColor?: unknown;
  frame?: unknown;
  /** The current page. The colour slides to it whenever it changes. */
  curpage?: number;
};

type Props = {
  /** One dot for each. */
  pages?: readonly unknown[];
  conf?: PageControlConfig;
  onPress?: (index: number) => void;
  /** Where the colour stands at first. */
  index?: number;
};

const SLIDE = 500;

/** The dots under a pager. The current colour slides from one dot to the next. */
export function TGPageControl({ pages, conf = {}, onPress, index = 0 }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const [position] = useState(() => new Animated.Value(index));
  const { curpage } = conf;

  useEffect(() => {
    if (curpage === undefined) return;
    const slide = fadeTo(position, curpage, SLIDE);
    slide.start();
    return () => slide.stop();
  }, [curpage, position]);

  if (!pages) return null;
  const size = conf.indicatorSize || 8;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const place = { paddingHorizontal: conf.marginHorizontal || 2 };
  const backgroundColor = getColorFromConfig(customColors, conf.pageIndicatorTintColor, scheme, '#fff');
  const currentColor = getColorFromConfig(customColors, conf.currentPageIndicatorTintColor, scheme, 'orange');
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: getConfigBackgroundColor(customColors, conf.frame, scheme) },
        getPaddingStyles(conf.frame),
        getMarginStyles(conf.frame),
        getBorderStyles(customColors, conf.frame, scheme),
      ]}
    >
      {pages.map((_, dot) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <DotPlace key={dot} number={dot + 1} size={size} style={place} onPress={onPress && (() => onPress(dot))}>
          <View style={[styles.dot, circle, { backgroundColor }]}>
            <Animated.View
              style={[
                circle,
                {
                  backgroundColor: currentColor,
                  transform: [
                    { translateX: position.interpolate({ inputRange: [dot, dot + 1], outputRange: [0, size] }) },
                  ],
                },
              ]}
            />
          </View>
        </DotPlace>
      ))}
    </View>
  );
}

type DotPlaceProps = {
  number: number;
  size: number;
  style: ViewStyle;
  onPress: (() => void) | undefined;
  children: ReactNode;
};

/** A touch may miss a dot above and below, but not at its sides: there are the others. */
function DotPlace({ number, size, style, onPress, children }: DotPlaceProps) {
  if (!onPress) return <View style={style}>{children}</View>;
  const reach = Math.max((COMFORTABLE_SIZE - size) / 2, 0);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${number}`}
      hitSlop={{ top: reach, bottom: reach }}
      style={style}
      onPress={onPress}
    >
      {Platform.OS === 'web' ? <View style={[styles.reach, { top: -reach, bottom: -reach }]} /> : null}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', alignSelf: 'center' },
  dot: { overflow: 'hidden' },
  reach: { position: 'absolute', left: 0, right: 0 },
});
