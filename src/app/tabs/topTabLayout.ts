import type { ConfigValue } from '@/config/formats/configPath';

type Bar = { charWidthFactor?: number; dynamicTabWidth?: boolean; scrollEnabled?: boolean };
export type TopTabLayout = {
  isScrolling: boolean;
  /** Estimated, as the indicator has to know them before anything is drawn. */
  labelWidths: number[];
  tabWidths: number[];
};

/** Room on both sides of a label. */
const PADDING = 12;
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** How wide the tabs of a top bar are. */
export function layoutTopTabs(labels: string[], fontSize: number, barWidth: number, bar: Bar): TopTabLayout {
  const labelWidths = labels.map((label) => label.length * fontSize * (bar.charWidthFactor ?? 0.52));
  const needed = labelWidths.map((width) => width + 2 * PADDING);
  const equal = labels.map(() => barWidth / labels.length);
  const spread = () => needed.map((width) => width + (barWidth - sum(needed)) / labels.length);
  const scrolling = { isScrolling: true, labelWidths, tabWidths: needed };
  const fixed = (tabWidths: number[]) => ({ isScrolling: false, labelWidths, tabWidths });

  if (bar.scrollEnabled !== undefined) return bar.scrollEnabled ? scrolling : fixed(equal);
  if (bar.dynamicTabWidth && sum(needed) <= barWidth * 0.98) return fixed(spread());
  if (Math.max(...needed) * labels.length <= barWidth) return fixed(equal);
  return sum(needed) <= barWidth ? fixed(spread()) : scrolling;
}

type Shrinking = NonNullable<NonNullable<ConfigValue<'tabbar'>['tabs']>[number]['tabbar']>['label'];

/** The size of the labels, which may shrink on narrow screens. */
export function topLabelSize(label: Shrinking | undefined, screenWidth: number): number {
  const size = label?.fontSize || 14;
  const { limit = 0, steps = 0 } = label?.adjustFontSize?.android ?? {};
  return limit > 0 && steps > 0 && screenWidth < limit ? size - (limit - screenWidth) / steps : size;
}
