/*
 * Draws an icon from loosely typed config, reading its name, size, colour and spacing with
 * fallbacks from the caller.
 */
import { View, type ViewStyle } from 'react-native';
import { member } from '@/config/look/element';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { textOf } from './textOf';
import { useElementStyles } from './useElementStyles';

type Props = { icon: unknown; size?: number; color?: string; style?: ViewStyle };

/** A configured icon with its spacing; nothing when it has no name. */
export function StyledIcon({ icon, size = 24, color, style }: Props) {
  const look = useElementStyles();
  const name = textOf(icon, 'name');
  if (!name) return null;
  // A configured size of 0 or one that isn't numeric falls back to `size`. The caller's `style`
  // follows the spacing and so overrides it.
  return (
    <View style={[look.spacing(icon), style]}>
      <IconViewConfig name={name} size={Number(member(icon, 'size')) || size} color={look.color(icon, color)} />
    </View>
  );
}
