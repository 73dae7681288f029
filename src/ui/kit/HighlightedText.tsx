/*
 * Splits a text into parts and draws each as a nested text, so that the parts flow as one
 * paragraph and take over the outer style where a highlight sets none.
 */
import { Text, type TextProps } from 'react-native';
import { type Highlight, splitText } from './highlight';

type Props = Omit<TextProps, 'children'> & {
  children?: string;
  highlights?: readonly Highlight[];
  caseSensitive?: boolean;
};

/** A text in which some words are marked. */
export function HighlightedText({ children, highlights, caseSensitive, ...props }: Props) {
  return (
    <Text {...props}>
      {splitText(children, highlights, caseSensitive).map(({ text, highlight }, index) => {
        // Undefined for a part without a highlight or whose highlight has no handler; such a part
        // gets no press handler at all. Otherwise the handler receives the text of the pressed
        // part, not the whole text.
        const onPress = highlight?.onPress;
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other name
            key={index}
            style={highlight?.style}
            suppressHighlighting
            onPress={onPress && (() => onPress(text))}
          >
            {text}
          </Text>
        );
      })}
    </Text>
  );
}
