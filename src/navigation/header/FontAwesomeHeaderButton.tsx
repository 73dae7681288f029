/*
 * Draws a header button as an icon, or as written text if there is no file for one. The title has
 * further uses: it is the accessibility label and the source of the test id wherever the caller
 * gives none of its own.
 */
import { StyleSheet, Text } from 'react-native';
import { IconView } from '@/ui/kit/IconView';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';

type Props = {
  /** File of the icon; without one the title is written out. */
  icon?: string | { filename?: string };
  title: string;
  /**
   * Goes to both the press area and the icon; a written title stays at font size 16.
   */
  size: number;
  color: string;
  style?: { marginLeft?: number; marginRight?: number };
  accessibilityLabel?: string;
  /** Of a button that turns something on and off. */
  isSelected?: boolean;
  testId?: string;
  onPress?: () => void;
};

/** One button of a header. */
export function FontAwesomeHeaderButton(props: Props) {
  const { icon, title, size, color, style } = props;
  // Takes a bare file name as well as an object holding one. An empty name or an object without
  // `filename` leads to the written title.
  const filename = typeof icon === 'string' ? icon : icon?.filename;
  return (
    <PressArea
      size={size}
      style={[styles.button, style]}
      accessibilityLabel={props.accessibilityLabel ?? title}
      accessibilityState={{ selected: props.isSelected }}
      onPress={props.onPress}
      {...buttonTestID(props.testId ?? title)}
    >
      {filename ? (
        <IconView filename={filename} size={size} color={color} />
      ) : (
        <Text allowFontScaling={false} style={[styles.title, { color }]}>
          {title}
        </Text>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center' },
  title: { fontSize: 16 },
});
