import type { ViewStyle } from 'react-native';
import { getJustifyStyles } from '@/config/look/arrangement';

type Row = { textAlign?: string; justifyContent?: string };

const placements: Record<string, ViewStyle['justifyContent']> = { center: 'center', right: 'flex-end' };

/** Where a row's content stands. Its text is as wide as its words, so `textAlign` moves the whole of it. */
export function getRowPlacement(config: Row): ViewStyle {
  const placement = config.justifyContent ? undefined : placements[config.textAlign ?? ''];
  return { ...getJustifyStyles(config), ...(placement && { justifyContent: placement }) };
}
