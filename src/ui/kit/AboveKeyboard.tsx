import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

/** Ends above the keyboard, which lies over the lower part of the window. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View ref={place} style={styles.fill} onLayout={() => place.current?.measureInWindow((_x, y) => setTop(y))}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
