/*
 * Puts a heading above a list and a restore link below it, all in one scroll view. The list is
 * passed as a function, which receives the setter of the drag state. While that state is true the
 * page doesn't scroll, so the vertical drag of a row has no rival.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import { PressArea } from '@/ui/kit/PressArea';
import { settingsTestID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor, useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { listWidth } from '../listWidth';
import { useElementStyles } from '../useElementStyles';

type Props = {
  heading: string;
  /** The list; it tells when a row is dragged. */
  children: (onDrag: (isDragging: boolean) => void) => ReactNode;
  /**
   * The page only reports the press; resetting the order and leaving are up to the screen.
   */
  onRestore: () => void;
};

/** What an editor of an order has around its list. */
export function OrderPage({ heading, children, onRestore }: Props) {
  const look = useElementStyles();
  const color = useListingLabelColor();
  const backgroundColor = useListingAreaBgndColor();
  // The brighter blue goes with the dark scheme, the plain one with any other value.
  const link = look.color(useConfig('listingUI.link'), useAppColorScheme() === 'dark' ? '#0bf' : 'blue');
  // The setter is handed to the list as it is, so a list that reports true must report false at
  // the end of the drag, or the page would stay fixed.
  const [isDragging, setIsDragging] = useState(false);
  return (
    <ScrollView
      style={[styles.page, { backgroundColor }]}
      contentContainerStyle={styles.content}
      scrollEnabled={!isDragging}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
    >
      <Text style={[styles.heading, { color }]}>{heading}</Text>
      {children(setIsDragging)}
      <PressArea onPress={onRestore} style={styles.restore} {...settingsTestID('order_restore')}>
        <Text style={[styles.link, { color: link }]}>{locale('sectionSettings.backToOrg')}</Text>
      </PressArea>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...listWidth },
  content: { paddingHorizontal: 16, paddingVertical: 16, gap: 16 },
  heading: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  restore: { alignSelf: 'center' },
  link: { fontSize: 16, fontStyle: 'italic', textDecorationLine: 'underline' },
});
