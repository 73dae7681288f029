/*
 * Draws the platform's switch in colours and a size taken from an untyped piece of configuration.
 * What the configuration leaves out comes from the props or from fixed colours. The switch holds
 * no state: it shows `value` and hands a change to `onChange`, so the owner must pass the new
 * value back.
 */
import { Platform, Switch, type SwitchProps } from 'react-native';
import { getColorFromConfig } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { useAppColorScheme } from '../look/useAppColorScheme';
import { useCustomColors } from '../look/useCustomColors';

type Props = Pick<SwitchProps, 'disabled' | 'testID'> & {
  /** For screen readers. */
  label: string;
  value: boolean;
  /** The configured look: `scale`, `trackColor` and `thumbColor`. */
  look?: unknown;
  scale?: number;
  onColor?: string;
  onChange?: (value: boolean) => void;
};

/** The standard switch. */
export function TGSwitch({ label, value, look, scale = 0.8, onColor = '#00C056', onChange, ...props }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const track = member(look, 'trackColor');
  // Binds the custom colours and the scheme, so that the three colours below differ only in their
  // entry and fallback.
  const colorOf = (color: unknown, fallback: string) => getColorFromConfig(customColors, color, scheme, fallback);
  const thumbColor = colorOf(member(look, 'thumbColor'), '#fff');
  // A missing or unreadable scale becomes NaN, and that, like 0, gives way to the `scale` prop.
  const size = Number(member(look, 'scale')) || scale;
  return (
    <Switch
      {...props}
      accessibilityLabel={label}
      value={value}
      trackColor={{ true: colorOf(member(track, 'true'), onColor), false: colorOf(member(track, 'false'), '#767577') }}
      thumbColor={thumbColor}
      // Browsers take another colour while it is on.
      {...(Platform.OS === 'web' && { activeThumbColor: thumbColor })}
      style={{ transform: [{ scale: size }] }}
      onValueChange={onChange}
    />
  );
}
