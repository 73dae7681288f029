import { StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getPaddingStyles } from '@/config/look/insets';
import { useAppColorScheme } from '../look/useAppColorScheme';
import { useCustomColors } from '../look/useCustomColors';
import { useDefaultColors } from '../look/useDefaultColors';
import { IconViewConfig } from './IconViewConfig';
import { PressArea } from './PressArea';

type Props = {
  label: string;
  value?: string;
  /** An entry of the configured icons, in front of the label. */
  iconName?: string;
  iconColor?: string;
  isDisabled?: boolean;
  testID?: string;
  onPress?: () => void;
};

/** A row of a list screen that leads on. */
export function SelectRow({ label, value, iconName, iconColor, isDisabled, testID, onPress }: Props) {
  const select = useConfig('settings.select');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const defaults = useDefaultColors();
  const height = select?.height ?? 44;
  const labelLook = isDisabled ? select?.label?.disabled : select?.label?.enabled;
  const valueColor = getConfigColor(customColors, select?.value, scheme, defaults.lightTextColor);
  const valueStyle = { color: valueColor, fontSize: select?.value?.fontSize ?? 16 };
  const iconRight = select?.iconRight;
  return (
    <PressArea
      size={height}
      disabled={isDisabled}
      accessibilityLabel={value ? `${label}, ${value}` : label}
      testID={testID}
      onPress={onPress}
      style={[
        styles.row,
        {
          minHeight: height,
          backgroundColor: getConfigBackgroundColor(customColors, select, scheme, defaults.bgndItemColor),
        },
        getPaddingStyles(select),
        getBorderStyles(customColors, select, scheme, defaults.itemBorderColor),
      ]}
    >
      {iconName ? <IconViewConfig name={iconName} size={22} color={iconColor} /> : null}
      <Text
        style={[
          styles.label,
          {
            color: getConfigColor(customColors, labelLook, scheme, defaults.textColor),
            fontSize: labelLook?.fontSize ?? 16,
          },
        ]}
      >
        {label}
      </Text>
      {value ? <Text style={valueStyle}>{value}</Text> : null}
      {iconRight?.name ? (
        <IconViewConfig
          name={iconRight.name}
          size={iconRight.size ?? 24}
          color={getConfigColor(customColors, iconRight, scheme, 'gray')}
        />
      ) : (
        <View aria-hidden>
          <Text style={valueStyle}>{'>'}</Text>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  label: { flex: 1 },
});
