import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { member } from '@/config/look/element';
import { getMarginWidth } from '@/config/look/insets';

/** Texts and buttons of the welcome fill the window but for their margins, up to their own limit. */
export function useBlockWidth(element: unknown): number {
  const { width } = useWindowDimensions();
  const { left, right } = useSafeAreaInsets();
  const most = Number(member(element, 'maxWidth')) || Number.POSITIVE_INFINITY;
  return Math.min(width - left - right - getMarginWidth(element), most);
}
