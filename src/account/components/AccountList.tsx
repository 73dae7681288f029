/*
 * Draws the frame shared by account pages: a scrolling page with a heading, a rounded list of rows
 * and an optional footer. AccountList turns its children into rows and puts a Separator above each
 * one but the first. Colours and sizes come from the optional config, then from the app's listing
 * look or fixed numbers.
 */
import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { UsedDevicesConfig } from '@/config/formats/cells/settingsScreens';
import { getColorFromConfig } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { useListingBorderColor, useListingItemBgndColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { useFormLook } from './useFormLook';

type Props = {
  heading: string;
  /**
   * Without it the frame is at most 1000 wide, the corners have a radius of 8 and the separators
   * are 1 high.
   */
  config?: UsedDevicesConfig;
  /** One for each row. */
  children: ReactNode;
  /**
   * Stands below the rounded list and outside its list role, but scrolls with the page.
   */
  footer?: ReactNode;
};

/**
 * Two pieces side by side: an inset that by default has the colour of a row, and the visible line.
 * In a list 400 wide the default inset takes 16 and leaves 384 for the line.
 */
function Separator({ config }: { config: UsedDevicesConfig['separator'] }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const border = useListingBorderColor(useDefaultColors().itemBorderColor);
  const item = useListingItemBgndColor();
  const { height = 1, left, right } = config ?? {};
  const leftColor = getColorFromConfig(customColors, left?.backgroundColor, scheme, item);
  const rightColor = getColorFromConfig(customColors, right?.backgroundColor, scheme, border);
  return (
    <View style={[styles.separator, { height }]}>
      <View style={{ width: left?.width ?? 16, backgroundColor: leftColor }} />
      <View style={[styles.line, { backgroundColor: rightColor }]} />
    </View>
  );
}

/** The rows of an account page under their heading. */
export function AccountList({ heading, config, children, footer }: Props) {
  const { frame, item, separator } = config ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The listing hook is an argument here, so it runs on every render, whether or not the config
  // names a colour. Keep it unconditional, as the rules of hooks demand.
  const pageColor = getColorFromConfig(customColors, frame?.backgroundColor, scheme, useListingMainBgndColor());
  const itemColor = getColorFromConfig(customColors, item?.backgroundColor, scheme, useListingItemBgndColor());
  // Used for the rows only when the page's own item config has no padding member.
  const configuredPadding = useConfig('listingUI.item');
  const minHeight = useConfig('settings.select.height', 44);
  const { label } = useFormLook();
  // Drops null, undefined and booleans, so a child that is rendered conditionally leaves neither
  // an empty row nor a stray separator.
  const rows = Children.toArray(children);
  return (
    <ScrollView style={{ backgroundColor: pageColor }}>
      <View
        style={[styles.frame, { maxWidth: frame?.maxWidth ?? 1000 }, getMarginStyles(frame), getPaddingStyles(frame)]}
      >
        <Text role="heading" style={[label, styles.heading]}>
          {heading}
        </Text>
        <View role="list" style={[styles.rows, { borderRadius: item?.radius ?? 8 }]}>
          {rows.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows are shown as they come
            <View key={index} role="listitem">
              {index > 0 ? <Separator config={separator} /> : null}
              <View
                style={[
                  styles.row,
                  { minHeight, backgroundColor: itemColor },
                  getPaddingStyles(member(item, 'padding') === undefined ? configuredPadding : item),
                ]}
              >
                {row}
              </View>
            </View>
          ))}
        </View>
        {footer}
      </View>
    </ScrollView>
  );
}

/**
 * The hidden overflow on rows clips the square row backgrounds to the rounded corners of the list.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', alignSelf: 'center', padding: 16 },
  heading: { fontWeight: 'bold', marginBottom: 12 },
  rows: { overflow: 'hidden' },
  row: { justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  separator: { flexDirection: 'row' },
  line: { flex: 1 },
});
