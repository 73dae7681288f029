import { StyleSheet, Text } from 'react-native';

/** A line that screen readers speak as soon as it appears. */
export const FormMessage = ({ text, color }: { text: string; color: string }) => (
  <Text role="alert" aria-live="polite" style={[styles.message, { color }]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ message: { fontSize: 16, lineHeight: 22, marginTop: 8 } });
