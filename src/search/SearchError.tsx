/*
 * Shows an error message in red as an alert for screen readers; with isAlone it stretches over the
 * free room, otherwise it takes just its own height.
 */
import { StyleSheet, Text, View } from 'react-native';

/** Why there are no further hits. */
export function SearchError({ message, isAlone }: { message: string; isAlone: boolean }) {
  return (
    <View style={[styles.place, isAlone && styles.alone]} accessibilityRole="alert">
      <Text allowFontScaling={false} style={styles.text}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { padding: 10 },
  alone: { flex: 1 },
  text: { color: 'red', fontSize: 16, textAlign: 'center' },
});
