/*
 * Draws a radio group for settings screens that offer one choice among several. The list holds no
 * selection itself: each item says whether it is chosen, a press is reported through `onChoose`,
 * and the check mark moves when the caller passes new items. Colours and borders combine the
 * config with defaults for the current colour scheme.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getBorderStyles } from '@/config/look/borders';
import { getTextElementStyles } from '@/config/look/texts';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useListingItemBgndColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { listWidth } from '../listWidth';

/**
 * `key` has to be unique within the list, as it identifies the row for React.
 */
type Choice = { key: string; title: string; isChosen: boolean };

/**
 * Generic so that `onChoose` returns the caller's own item type, with extra fields such as the
 * edition object in PreferredEditionScreen.
 */
type Props<Item extends Choice> = {
  items: Item[];
  check: { size: number; color: string };
  onChoose: (item: Item) => void;
};

/** Rows of which one is chosen. */
export function ChoiceList<Item extends Choice>({ items, check, onChoose }: Props<Item>) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const defaults = useDefaultColors();
  const config = useConfig('settings.text');
  const label = getTextElementStyles(customColors, useConfig('listingUI.label'), scheme, defaults.textColor, 16);
  const pageColor = useListingMainBgndColor();
  const rowColor = useListingItemBgndColor();
  const border = getBorderStyles(customColors, config, scheme, defaults.itemBorderColor);
  // The order counts: the default colour comes first so that a configured border can replace it.
  // The bottom width falls back to 0.25 only when it is missing, so a configured 0 removes the
  // line.
  const line = {
    borderColor: defaults.itemBorderColor,
    ...border,
    borderBottomWidth: border.borderBottomWidth ?? 0.25,
  };
  // `isChosen` drives both the spoken state and the visible check, so the two agree. Pressing the
  // row that is already chosen calls `onChoose` as well.
  return (
    <ScrollView
      style={{ backgroundColor: pageColor }}
      contentContainerStyle={styles.list}
      overScrollMode="never"
      accessibilityRole="radiogroup"
    >
      {items.map((item) => (
        <PressArea
          key={item.key}
          accessibilityRole="radio"
          accessibilityState={{ checked: item.isChosen }}
          onPress={() => onChoose(item)}
          style={[styles.row, { height: config?.height ?? 44, backgroundColor: rowColor }, line]}
        >
          <Text allowFontScaling={false} numberOfLines={1} style={[label, styles.label]}>
            {item.title}
          </Text>
          {item.isChosen ? (
            <View>
              <IconViewConfig name="check" {...check} />
            </View>
          ) : null}
        </PressArea>
      ))}
    </ScrollView>
  );
}

/**
 * The label takes up the free width, which pushes the check to the right edge and cuts long titles
 * to one line.
 */
const styles = StyleSheet.create({
  list: listWidth,
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, paddingRight: 16 },
  label: { flex: 1 },
});
