/*
 * Draws one edition as a checkbox: a tappable row with an optional icon and the title. It keeps no
 * state of its own; the owner says whether the edition is chosen and decides what a press does.
 * The configuration supplies the colours, the spacing and one icon for either state.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { EditionSelectionConfig } from '@/config/formats/cells/editionSelection';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import type { EditionDefinition } from '@/foundation/records/edition';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  config: Partial<EditionSelectionConfig>;
  edition: EditionDefinition;
  isChosen: boolean;
  onPress: () => void;
};

/** An edition to choose, with its check mark. */
export function EditionEntry({ config, edition, isChosen, onPress }: Props) {
  // The configuration may be partial. An empty look takes the place of a missing one, so that the
  // reads below need no checks.
  const { edition: look = {}, maxWidth } = config;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Each state has its own icon, and one without an icon shows none. Then just the ground, if
  // configured, tells the states apart for the eye, while `accessibilityState` still reports them.
  const icon = isChosen ? look.checkedIcon : look.uncheckedIcon;
  const ground = isChosen ? look.selectedBackgroundColor : look.backgroundColor;
  // The padding of the whole list's configuration lies on the press area, outside the coloured
  // row, so a tap there counts too. The margin and the padding of the entry itself belong to the
  // row inside.
  return (
    <PressArea
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChosen }}
      style={getPaddingStyles(config)}
      {...editionTestID('choice', edition.name)}
    >
      <View
        style={[
          styles.row,
          { maxWidth, backgroundColor: getColorFromConfig(customColors, ground, scheme) },
          getMarginStyles(look),
          getPaddingStyles(look),
          getJustifyStyles(look),
          getBorderStyles(customColors, look, scheme),
        ]}
      >
        {icon ? (
          <View style={[getMarginStyles(look.icon), getPaddingStyles(look.icon)]}>
            <IconViewConfig
              name={icon.name}
              size={icon.size ?? 14}
              color={getConfigColor(customColors, icon, scheme)}
            />
          </View>
        ) : null}
        <Text allowFontScaling={false} style={[styles.title, getTextElementStyles(customColors, look, scheme)]}>
          {edition.title}
        </Text>
      </View>
    </PressArea>
  );
}

/**
 * In a row a text doesn't shrink by itself; this lets a long title wrap beside the icon and not
 * run out of the row.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, title: { flexShrink: 1 } });
