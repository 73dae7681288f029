import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type ModalProps, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fadeTo } from './fadeTo';
import { Modal } from './Modal';

type Props = Omit<ModalProps, 'onDismiss' | 'onRequestClose'> & {
  onDismiss?: () => void;
  /** False: only the content's own controls close it. */
  dismissible?: boolean;
  /** Milliseconds; the fade takes 150 at most. */
  duration?: number;
  delay?: number;
  modalBackgroundColor?: string;
  /** The content sits at the bottom instead of in the middle. */
  bottom?: boolean;
  modalContainerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const LONGEST_FADE = 150;

/** A dialog over a dimmed screen. A press that none of its controls takes closes it, and so does the back key. */
export function DismissibleModal(props: Props) {
  const { visible, onDismiss, dismissible, duration = 0, delay = 0, modalBackgroundColor, bottom, ...rest } = props;
  const { modalContainerStyle, childrenContainerStyle, children, ...modal } = rest;
  const [opacity] = useState(() => new Animated.Value(0));
  const isVisible = visible === true;

  useEffect(() => {
    const fade = fadeTo(opacity, isVisible ? 1 : 0, Math.min(duration, LONGEST_FADE), delay);
    fade.start();
    return () => fade.stop();
  }, [isVisible, opacity, duration, delay]);

  const dismiss = () => {
    if (dismissible !== false) onDismiss?.();
  };
  return (
    <Modal hardwareAccelerated {...modal} visible={isVisible} onRequestClose={dismiss}>
      <Animated.View style={[styles.fill, { opacity }]}>
        {/* Not accessible itself: a screen reader must reach the content, and it has the back key. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={dismiss}
          style={[
            styles.backdrop,
            bottom === true && styles.bottom,
            { backgroundColor: modalBackgroundColor ?? 'rgba(52, 52, 52, 0.7)' },
          ]}
        >
          <View style={[styles.place, modalContainerStyle]}>
            <View style={childrenContainerStyle}>{children}</View>
          </View>
        </Pressable>
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    cursor: 'auto',
    // A browser gives it the focus when the dialog opens by itself, and would frame the whole window.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  bottom: { alignItems: 'flex-end' },
  // Browsers would let a long text push it over both edges.
  place: { maxWidth: '100%' },
});
