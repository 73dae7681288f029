import { type ReactElement, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, Platform, ScrollView, View } from 'react-native';

type Props = {
  /** Each child is a slot. */
  children: ReactElement[];
  width: number;
  height: number;
  slotWidth: number;
  gap: number;
  /** Hears which slot is in the middle. */
  onChange: (index: number) => void;
};

/** What slots on either side of the middle look like. */
const AWAY = { opacity: 0.3, scale: 0.7 };

/** Slots to swipe through, with the current one in the middle and the others faded behind it. */
export function Carousel({ children, width, height, slotWidth, gap, onChange }: Props) {
  const [scrollX] = useState(() => new Animated.Value(0));
  const step = slotWidth + gap;
  const side = (width - slotWidth) / 2;

  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrollX.setValue(contentOffset.x);
    onChange(Math.min(Math.max(Math.round(contentOffset.x / step), 0), children.length - 1));
  };
  const near = (index: number, away: number) =>
    scrollX.interpolate({
      inputRange: [(index - 1) * step, index * step, (index + 1) * step],
      outputRange: [away, 1, away],
      extrapolate: 'clamp',
    });
  return (
    <ScrollView
      horizontal
      // Browsers rest at the beginning of each slot, which this padding puts into the middle.
      pagingEnabled={Platform.OS === 'web'}
      style={{ width, height, ...(Platform.OS === 'web' && { scrollPaddingLeft: side }) }}
      snapToInterval={step}
      decelerationRate="fast"
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: side }}
      scrollEventThrottle={16}
      onScroll={follow}
    >
      {children.map((child, index) => (
        <View key={child.key} style={{ width: slotWidth, marginRight: index === children.length - 1 ? 0 : gap }}>
          <Animated.View
            style={{ height, opacity: near(index, AWAY.opacity), transform: [{ scale: near(index, AWAY.scale) }] }}
          >
            {child}
          </Animated.View>
        </View>
      ))}
    </ScrollView>
  );
}
