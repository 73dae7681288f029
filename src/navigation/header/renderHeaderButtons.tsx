/*
 * Builds the button row for one side of a header from its configuration. A plain function decides
 * whether there is a row at all, and a component draws it with colours, icons and sizes looked up
 * at render time. A press dispatches the header action thunk together with the route name and
 * navigation that the caller put into the row.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { ColorDef, PaddingMargin } from '@/config/formats/shared';
import { getColorFromConfig } from '@/config/look/colors';
import type { BreakData } from '@/config/look/getBreakData';
import { getPaddingStyles } from '@/config/look/insets';
import { useAppDispatch } from '@/store/hooks';
import { buildIconData, getIconDefaultSize, type Icons } from '@/ui/kit/icons';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { FontAwesomeHeaderButton } from './FontAwesomeHeaderButton';
import { pressHeaderButton } from './pressHeaderButton';
import { useHeaderColors } from './useHeaderColors';

export type ConfiguredButton = {
  /**
   * Also serves as the title when `title` is missing or empty.
   */
  iconName?: string;
  /**
   * 0 counts as not set, just like a missing value: the size then comes from `getIconDefaultSize`,
   * which is given 22.
   */
  iconSize?: number;
  /**
   * Goes into the test id as well, so `goBack` gives "header_goBack". Together with `iconName` and
   * `tag` it forms the React key, so these three should differ between the buttons of one bar.
   */
  action?: string;
  tag?: string;
  color?: ColorDef;
  title?: string;
  accessibilityLabel?: string;
};
export type ButtonBar = { icons?: ConfiguredButton[]; padding?: PaddingMargin };

type Row = {
  buttonBar: ButtonBar | undefined;
  breakData: BreakData;
  isLeft: boolean;
  /** The screen that shows the buttons. */
  routeName: string;
  navigation: NavigationProp<ParamListBase>;
};

/** The configured buttons of one side of a header; nothing when there are none. */
export const renderHeaderButtons = (row: Row) =>
  row.buttonBar?.icons?.length ? <HeaderButtons {...row} icons={row.buttonBar.icons} /> : undefined;

/**
 * A component of its own because it needs hooks: `renderHeaderButtons` is called inside an effect,
 * where hooks are not allowed.
 */
function HeaderButtons({
  icons,
  buttonBar,
  breakData,
  isLeft,
  routeName,
  navigation,
}: Row & { icons: ConfiguredButton[] }) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { foreground } = useHeaderColors();
  const files = useConfig<Icons>('icons');
  // Only the outer side gets a margin, the left row on its left and the right row on its right.
  const margin = isLeft ? { marginLeft: breakData.marginLeft } : { marginRight: breakData.marginRight };
  return (
    <View style={[styles.row, margin, getPaddingStyles(buttonBar)]}>
      {icons.map((button) => (
        <FontAwesomeHeaderButton
          key={`${button.iconName} ${button.action} ${button.tag}`}
          icon={buildIconData(files, button.iconName)}
          title={button.title || button.iconName || ''}
          size={button.iconSize || getIconDefaultSize(files, button.iconName, 22)}
          color={getColorFromConfig(customColors, button.color, scheme, foreground)}
          style={breakData.buttonStyle}
          accessibilityLabel={button.accessibilityLabel}
          testId={`header_${button.action}`}
          onPress={() => dispatch(pressHeaderButton(button, routeName, navigation))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
