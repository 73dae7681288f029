/*
 * Draws an icon that fills its cell as a button and goes back by headerGoBack when pressed. Icon,
 * size, colour and alignment come from one block of config, with defaults for what the publisher
 * leaves out.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { CloseCellConfig } from '@/config/formats/cells/closeCell';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getConfigColor } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import { headerGoBack } from '@/navigation/headerGoBack';
import type { AppNavigation } from '@/navigation/routes';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import type { GridCellProps } from './gridParts';

/** An icon that leaves the screen it stands on. */
export function GridClose({ config }: GridCellProps) {
  const navigation = useNavigation<AppNavigation>();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The settings may stand in closeConfig or directly on the cell. The cast to object lets the
  // cell pass as such a block, so both forms are read the same way below.
  const block: CloseCellConfig = config.closeConfig ?? (config as object);
  return (
    <PressArea
      accessibilityLabel={locale('global.close')}
      style={[styles.area, getJustifyStyles(block)]}
      onPress={() => headerGoBack(navigation)}
      {...buttonTestID('close')}
    >
      <IconViewConfig
        name={block.iconName || 'chevron-down'}
        size={block.iconSize || 25}
        color={getConfigColor(customColors, block, scheme, 'red')}
      />
    </PressArea>
  );
}

/**
 * The press area takes up the whole cell, so a touch beside the icon counts too.
 */
const styles = StyleSheet.create({ area: { flex: 1 } });
