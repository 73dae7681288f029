/*
 * Draws an empty view that takes up its cell, with the cell's margins, paddings and background
 * colour and nothing else of its look.
 */
import { View } from 'react-native';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { useBoxLook } from './components/useBoxLook';
import type { GridCellProps } from './gridParts';

/** Nothing but room, in the cell's colour. */
export function GridEmpty({ config }: GridCellProps) {
  const { backgroundColor } = useBoxLook(config);
  return <View style={[{ flex: 1, backgroundColor }, getMarginStyles(config), getPaddingStyles(config)]} />;
}
