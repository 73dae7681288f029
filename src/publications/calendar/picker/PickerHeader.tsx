/*
 * Lays out a row with an arrow at either end and the given children centred between them. It holds
 * no state: the caller decides where an arrow leads by the handler that it passes, and passes none
 * where there is nowhere to go.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';

type Handler = (() => void) | undefined;

type Props = {
  icons: { previous: ReactNode; next: ReactNode };
  /** Unset at the end of the calendar. */
  onPrevious: Handler;
  onNext: Handler;
  children: ReactNode;
};

/**
 * Used for the press size as well as for the box of an arrow, so that the two stay equal.
 */
export const HEADER_HEIGHT = 40;

type ArrowProps = { name: 'previous' | 'next'; icon: ReactNode; onPress: Handler };

/**
 * Without a handler the arrow is disabled and faint but keeps its place, so the title doesn't
 * shift. The name also picks the texts: "previous" reads `calendar.previousTitle`.
 */
const Arrow = ({ name, icon, onPress }: ArrowProps) => (
  <PressArea
    size={HEADER_HEIGHT}
    disabled={!onPress}
    onPress={onPress}
    accessibilityLabel={locale(`calendar.${name}Title`)}
    style={[styles.arrow, !onPress && styles.spent]}
    {...testID(`calendar_${name}`)}
  >
    {icon}
  </PressArea>
);

/** What the calendar shows, between the arrows to what comes before and after. */
export const PickerHeader = ({ icons, onPrevious, onNext, children }: Props) => (
  <View style={styles.header}>
    <Arrow name="previous" icon={icons.previous} onPress={onPrevious} />
    <View style={styles.title}>{children}</View>
    <Arrow name="next" icon={icons.next} onPress={onNext} />
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  title: { flex: 1, flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 3, gap: 8 },
  arrow: { minWidth: HEADER_HEIGHT, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  spent: { opacity: 0.25 },
});
