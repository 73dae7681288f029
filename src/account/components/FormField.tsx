/*
 * Shows a labelled text input with an optional button inside its frame and an error message below.
 * The frame gets a stronger border while the input has the focus or an error is set. The text
 * itself is not held here: value and change handlers pass through to the TextInput with the other
 * props.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, inputTestID } from '@/ui/kit/testIds';
import { FormMessage } from './FormMessage';
import { useFormLook } from './useFormLook';

/**
 * Input props are spread after the field's own settings, so a caller's autoCapitalize, for
 * example, wins over "none".
 */
type Props = TextInputProps & {
  /**
   * Reaches the inner TextInput, so a form can move the focus to this field.
   */
  ref?: Ref<TextInput>;
  label: string;
  /**
   * An empty string counts as no error.
   */
  error?: string;
  testId: string;
  /** A small button inside the field. */
  action?: { text: string; testId: string; onPress: () => void };
};

/** A large text field with its name above and what is wrong with it below. */
export function FormField({ ref, label, error, testId, action, ...props }: Props) {
  const look = useFormLook();
  const [isFocused, setIsFocused] = useState(false);
  // Takes effect only together with the strong border; an error keeps its alarm colour even while
  // the field is focused.
  const borderColor = error ? look.alarm : look.link;
  return (
    <View style={styles.field}>
      <Text style={[look.label, styles.label]}>{label}</Text>
      <View style={[styles.frame, look.input, (error || isFocused) && [styles.strong, { borderColor }]]}>
        <TextInput
          ref={ref}
          aria-label={label}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          style={[styles.input, { color: look.label.color }]}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          {...props}
          {...inputTestID(testId)}
        />
        {action ? (
          <PressArea
            aria-label={`${action.text}: ${label}`}
            onPress={action.onPress}
            style={styles.action}
            {...buttonTestID(action.testId)}
          >
            <Text style={[styles.actionText, { color: look.link }]}>{action.text}</Text>
          </PressArea>
        ) : null}
      </View>
      {error ? <FormMessage text={error} color={look.alarm} /> : null}
    </View>
  );
}

/**
 * The margin of -1 in strong offsets its thicker border. In a space 300 wide, a border of 1 leaves
 * 298 inside; the strong frame is laid out at 302, loses 4 and leaves 298 too, so the text stays
 * in place.
 */
const styles = StyleSheet.create({
  field: { marginBottom: 20 },
  label: { marginBottom: 6 },
  frame: { flexDirection: 'row', alignItems: 'stretch', overflow: 'hidden' },
  strong: { borderWidth: 2, margin: -1 },
  // The frame shows the focus.
  input: {
    outlineStyle: 'solid',
    outlineWidth: 0,
    flex: 1,
    minWidth: 0,
    minHeight: 52,
    paddingHorizontal: 14,
    fontSize: 18,
  },
  action: { minWidth: 44, paddingHorizontal: 14, justifyContent: 'center' },
  actionText: { fontSize: 15, fontWeight: '600' },
});
