/*
 * Draws the open list of a filter as a modal that slides over the screen, and the rows that go
 * into it. The rows come in as children and scroll, while an optional footer is laid out below the
 * scroll area. Both components read the same Modal config: the list for placement, backdrop and
 * box, a row for its text style and icon. No choice is kept here: the caller says which row is
 * chosen, and presses and dismissal go back to it through callbacks.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Modal } from '@/config/formats/shared';
import { getBoxStyles } from '@/config/look/boxes';
import { getColorFromConfig, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import { DismissibleModal } from '@/ui/kit/DismissibleModal';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { PressShield } from '@/ui/kit/PressShield';
import { testID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type RowProps = {
  config: Partial<Modal> | undefined;
  label: string | undefined;
  isChosen: boolean;
  iconSize: number;
  testID?: string;
  onPress: () => void;
};

/** An entry of a filter's list. */
export function FilterChoice({ config, label, isChosen, iconSize, onPress, ...rest }: RowProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The chosen state swaps the whole text block and doesn't fall back to the other one. If the
  // config has text but no selectedText, the style helpers get undefined for a chosen row, not the
  // values of text.
  const look = isChosen ? config?.selectedText : config?.text;
  const icon = isChosen ? config?.checkedIcon : config?.uncheckedIcon;
  return (
    <PressArea
      {...rest}
      onPress={onPress}
      accessibilityState={{ selected: isChosen }}
      style={[styles.row, getMarginStyles(look), getBoxStyles(customColors, look, scheme)]}
    >
      <Text style={[styles.label, getTextElementStyles(customColors, look, scheme)]}>{label}</Text>
      {icon ? (
        <View style={[getMarginStyles(config?.icon), getPaddingStyles(config?.icon)]}>
          <IconViewConfig
            name={icon.name}
            size={icon.size ?? iconSize}
            color={getConfigColor(customColors, icon, scheme)}
          />
        </View>
      ) : null}
    </PressArea>
  );
}

/**
 * A position other than these two, or none at all, ends as 'center' through the fallback at the
 * lookup.
 */
const places: Record<string, ViewStyle['alignSelf']> = { top: 'flex-start', bottom: 'flex-end' };

type Props = { config: Partial<Modal> | undefined; onDismiss: () => void; footer?: ReactNode; children: ReactNode };

/** The list that a filter opens over the screen. Its footer stays in sight. */
export function FilterChoices({ config, onDismiss, footer, children }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const insets = useSafeAreaInsets();
  const { position = '', maxWidth } = config ?? {};
  // The bottom inset is spent once. At 'bottom' the container gets no bottom padding and a spacer
  // of that height follows the footer among the list's children instead. With an inset of 34 that
  // is padding 0 and a spacer of 34; elsewhere it is padding 34 and no spacer.
  const safe = { paddingTop: insets.top, paddingBottom: position === 'bottom' ? 0 : insets.bottom };
  return (
    <DismissibleModal
      visible
      accessibilityLabel={locale('calendar.selectPubday')}
      transparent
      animationType="slide"
      presentationStyle="overFullScreen"
      supportedOrientations={['portrait', 'landscape']}
      onDismiss={onDismiss}
      modalBackgroundColor={getColorFromConfig(
        customColors,
        config?.modalBackgroundColor,
        scheme,
        'rgba(52, 52, 52, 0.7)',
      )}
      modalContainerStyle={[styles.place, { maxWidth, alignSelf: places[position] ?? 'center' }, safe]}
      childrenContainerStyle={[styles.list, getMarginStyles(config), getBoxStyles(customColors, config, scheme)]}
    >
      <ScrollView bounces={false} overScrollMode="never" style={styles.scroll} {...testID('dropdown_list')}>
        {children}
      </ScrollView>
      {footer ? <PressShield style={styles.footer}>{footer}</PressShield> : null}
      {position === 'bottom' ? <View style={{ height: insets.bottom }} /> : null}
    </DismissibleModal>
  );
}

/**
 * The scroll area may shrink but not grow, so a short list is only as tall as its rows, and a long
 * one gives up height and scrolls. The footer sets no flexShrink, which is 0 by default in React
 * Native, so it keeps its height.
 */
const styles = StyleSheet.create({
  place: { flex: 1, maxHeight: '100%' },
  list: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  footer: { padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8 },
  label: { flexShrink: 1 },
});
