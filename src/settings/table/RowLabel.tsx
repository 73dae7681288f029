/*
 * Draws the icon and the texts of a settings row. By default the icon goes straight to
 * `StyledIcon`; with `hasGradient` it gets a box around it, with a gradient inside if the config
 * has one for the scheme. A text that is empty takes up no line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { member } from '@/config/look/element';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { StyledIcon } from '../StyledIcon';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';

/** Two colours or more for the scheme, else nothing. */
function useGradient(icon: unknown): string[] | undefined {
  const scheme = useAppColorScheme();
  const gradient = member(icon, 'gradient');
  // One list serves both schemes, while an object has a list for each; any scheme but dark takes
  // the light one.
  const colors = Array.isArray(gradient) ? gradient : member(gradient, scheme === 'dark' ? 'dark' : 'light');
  return Array.isArray(colors) && colors.length > 1 ? colors : undefined;
}

function GradientIcon({ icon }: { icon: unknown }) {
  const look = useElementStyles();
  const gradient = useGradient(icon);
  // Without a name there would be an empty box that still takes up its border and margin.
  if (!textOf(icon, 'name')) return null;
  // Border and margin belong to the box that surrounds the gradient, so they are taken out of what
  // `StyledIcon` gets.
  const { border, margin, ...plain } = (icon ?? {}) as Record<string, unknown>;
  return (
    <View style={[look.box({ border, margin }), styles.icon]}>
      {gradient ? <LinearGradient colors={gradient} /> : null}
      <StyledIcon icon={plain} />
    </View>
  );
}

type Props = {
  icon: unknown;
  label: unknown;
  text: string;
  second?: unknown;
  secondText?: string;
  hasGradient?: boolean;
  /**
   * Only lowers the opacity to a quarter; it doesn't stop the row from reacting to presses.
   */
  isDimmed?: boolean;
};

/** The left part of a row: its icon and one or two lines. */
export function RowLabel({ icon, label, text, second, secondText, hasGradient = false, isDimmed = false }: Props) {
  const look = useElementStyles();
  return (
    <View style={[styles.left, isDimmed && styles.dimmed]}>
      {hasGradient ? <GradientIcon icon={icon} /> : <StyledIcon icon={icon} />}
      <View style={styles.lines}>
        {text ? <Text style={look.text(label)}>{text}</Text> : null}
        {secondText ? <Text style={look.text(second)}>{secondText}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  lines: { flexShrink: 1, justifyContent: 'center' },
  icon: { alignSelf: 'center', overflow: 'hidden' },
  dimmed: { opacity: 0.25 },
});
