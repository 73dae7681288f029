/*
 * Shows its children in a modal that slides up, below a bar with a close button. MediaModal mounts
 * a safe area provider inside the modal, and Content sits beneath that provider to lay out the bar
 * and the children. The modal counts as visible for as long as it is mounted, so the parent opens
 * and closes it by rendering it or not; the button and the system's own close request both just
 * call onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { locale } from '@/foundation/texts/locale';
import { useHeaderColors } from '@/navigation/header/useHeaderColors';
import { Modal } from '@/ui/kit/Modal';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, modalTestID } from '@/ui/kit/testIds';

type Props = {
  /** For screen readers. */
  name: string;
  onClose: () => void;
  children: ReactNode;
};

/** Slides in over everything, with a bar to close it. */
export const MediaModal = (props: Props) => (
  <Modal
    visible
    animationType="slide"
    accessibilityLabel={props.name}
    onRequestClose={props.onClose}
    {...modalTestID('media')}
  >
    {/* Its window has edges of its own, whatever the screen below has kept clear of. */}
    <SafeAreaProvider>
      <Content {...props} />
    </SafeAreaProvider>
  </Modal>
);

/**
 * A component of its own because the insets hook reads the nearest provider above it, which
 * MediaModal itself is not under.
 */
function Content({ onClose, children }: Omit<Props, 'name'>) {
  const { foreground: color, background: backgroundColor } = useHeaderColors();
  // A side inset of 0 becomes 16 in the bar, while an inset of 47 replaces the 16 instead of
  // adding to it.
  const { top, left, right, bottom } = useSafeAreaInsets();
  return (
    <>
      <View
        style={[styles.bar, { backgroundColor, paddingTop: top, paddingLeft: left || 16, paddingRight: right || 16 }]}
      >
        <PressArea onPress={onClose} {...buttonTestID('media_close')}>
          <Text allowFontScaling={false} style={[styles.close, { color }]}>
            {locale('global.close')}
          </Text>
        </PressArea>
      </View>
      <View style={[styles.content, { backgroundColor, paddingBottom: bottom }]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  close: { fontSize: 17, lineHeight: 44 },
  content: { flex: 1 },
});
