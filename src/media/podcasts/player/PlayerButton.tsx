/*
 * Draws an icon in the listing label colour inside a press area of the same size, with a label for
 * screen readers and a test id made from testName.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useListingLabelColor } from '@/ui/look/listingColors';

type Props = {
  icon: string;
  size: number;
  label: string;
  testName: string;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/**
 * What isn't named here (hitSlop, style, onPress) is handed on to PressArea unchanged.
 */
export function PlayerButton({ icon, size, label, testName, ...press }: Props) {
  const color = useListingLabelColor();
  return (
    <PressArea size={size} accessibilityLabel={label} {...press} {...buttonTestID(`podcast_${testName}`)}>
      <IconViewConfig name={icon} size={size} color={color} />
    </PressArea>
  );
}
