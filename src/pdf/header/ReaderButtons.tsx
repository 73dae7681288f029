/*
 * Draws the header's row of icon buttons from the configuration under `pdfView.headerButtons`.
 * Margins are picked for the page area's width and height, colours come from the configuration and
 * the colour scheme, and entries that don't fit the paper being read are filtered out. A press
 * only hands the button's action name to `onPress`; what the action does is up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useConfig, useMultipleConfigs } from '@/config/accessors/configValue';
import type { HeaderIcon } from '@/config/formats/remoteConfig/headerButtons';
import { getColorNoCheck, getConfigColor } from '@/config/look/colors';
import { getBreakData } from '@/config/look/getBreakData';
import { IconView } from '@/ui/kit/IconView';
import { buildIconData, type Icons } from '@/ui/kit/icons';
import { PressArea } from '@/ui/kit/PressArea';
import { pdfTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  /** Size of the page area, for which the margins are chosen. */
  width: number;
  height: number;
  /** The paper of the edition being read. */
  paper: string | undefined;
  onPress: (action: string) => void;
};

/** The buttons at the right of the reader's header. */
export function ReaderButtons({ width, height, paper, onPress }: Props) {
  const configs = useMultipleConfigs({
    headerButtons: 'pdfView.headerButtons',
    mainPaper: 'object',
    customColor: 'commonGui.customColor',
    margin: 'commonGui.headerButtonMarginHorizontal',
  });
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { headerButtons, mainPaper } = configs;
  const files = useConfig<Icons>('icons');
  // Only a missing margin becomes 16; a configured 0 stays 0, because `??` doesn't replace it.
  const { marginRight, buttonStyle } = getBreakData(headerButtons?.breaks, { width, height }, configs.margin ?? 16);
  // The colour for the whole row, handed on as the fallback when each icon's own colour is looked
  // up below.
  const color = getColorNoCheck(customColors, configs.customColor, scheme);
  // The overlay lists the sections of the main paper.
  const isShown = ({ action }: HeaderIcon) => action !== 'overlaySectionlist' || !paper || paper === mainPaper;

  return (
    <View style={[styles.row, { marginRight }]}>
      {headerButtons?.rightNavBar?.icons?.filter(isShown).map((icon, index) => {
        // The default of 22 applies only when `iconSize` is absent. The same number sizes the
        // press area and the picture, so the two stay in step.
        const { iconName, iconSize = 22, action, title } = icon;
        const iconColor = getConfigColor(customColors, icon, scheme, color);
        // The label is the first non-empty one of `sectionlist`, `accessibilityLabel` and `title`.
        // An icon without an action is still drawn, but pressing it calls nothing. The test id
        // falls back to the index, which counts the icons left after filtering.
        return (
          <PressArea
            key={`${action} ${iconName}`}
            size={iconSize}
            style={[styles.button, buttonStyle]}
            accessibilityLabel={icon.sectionlist || icon.accessibilityLabel || title}
            onPress={() => action && onPress(action)}
            {...pdfTestID(`header_${action || title || index}`)}
          >
            <IconView filename={buildIconData(files, iconName)?.filename ?? ''} size={iconSize} color={iconColor} />
            {title ? <Text style={{ color: iconColor }}>{title}</Text> : null}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { flexDirection: 'row', alignItems: 'center' },
});
