import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { textOf } from './textOf';
import { useElementStyles } from './useElementStyles';

type Props = {
  /** The configured text with its style and spacing. */
  element: unknown;
  /** In place of the element's own text. */
  text?: string;
  /** Makes the letters larger or smaller. */
  factor?: number;
  style?: StyleProp<ViewStyle>;
};

/** A configured text in its own box; nothing when there is no text. */
export function StyledText({ element, text = textOf(element), factor, style }: Props) {
  const look = useElementStyles();
  if (!text) return null;
  return (
    <View style={[look.spacing(element), style]}>
      <Text style={look.text(element, factor)}>{text}</Text>
    </View>
  );
}
