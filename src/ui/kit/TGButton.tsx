import { type DimensionValue, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { LinearGradient } from '../look/LinearGradient';
import { useAppColorScheme } from '../look/useAppColorScheme';
import { useCustomColors } from '../look/useCustomColors';
import { PressArea } from './PressArea';
import { buttonTestID } from './testIds';

type Props = {
  text?: string;
  text2?: string;
  /** Most lines of each text. */
  lines?: number;
  fontSize?: number;
  height?: number;
  width?: DimensionValue;
  minWidth?: DimensionValue;
  maxWidth?: DimensionValue;
  /** Above and below each text. */
  padding?: number;
  borderWidth?: number;
  marginBottom?: number;
  marginRight?: number;
  useAlarmColor?: boolean;
  showActivity?: boolean;
  activityColor?: string;
  testId?: string;
  /** -1 keeps it out of the keyboard's way. */
  tabIndex?: 0 | -1;
  onPress?: () => void;
};

const ALARM_COLOR = '#b04040';

function useBackground(isAlarm: boolean | undefined): { gradient?: string[]; backgroundColor?: string } {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const normal = useConfig<unknown[] | undefined>('commonGui.buttonGradientBackgroundColor');
  const alarm = useConfig<unknown[] | undefined>('commonGui.buttonAlarmGradientBackgroundColor');
  const plain = useConfig('commonGui.customBackgroundColor');
  const colors = isAlarm ? alarm : normal;
  if (colors?.length) return { gradient: colors.map((color) => getColorFromConfig(customColors, color, scheme)) };
  return { backgroundColor: isAlarm ? ALARM_COLOR : getColorFromConfig(customColors, plain, scheme) };
}

/** The standard button. */
export function TGButton(props: Props) {
  const { text, text2, lines = 1, fontSize = 16, height = 36, padding = 0, borderWidth = 0, showActivity } = props;
  const { width, minWidth, maxWidth, marginBottom, marginRight } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = getColorFromConfig(customColors, useConfig('commonGui.customColor'), scheme, '#fff');
  const borderColor = scheme === 'dark' ? '#e0e0e0' : '#5f5f5f';
  const { gradient, backgroundColor } = useBackground(props.useAlarmColor);
  const isBusy = showActivity === true;

  const line = (content: string) => (
    <Text
      allowFontScaling={false}
      numberOfLines={lines}
      ellipsizeMode="tail"
      style={[styles.text, { color, fontSize, lineHeight: fontSize + 2, paddingVertical: padding }]}
    >
      {content}
    </Text>
  );
  return (
    <PressArea
      size={height}
      onPress={props.onPress}
      tabIndex={props.tabIndex}
      accessibilityState={{ busy: isBusy }}
      style={{ width, minWidth, maxWidth, marginBottom, marginRight }}
      {...(props.testId ? buttonTestID(props.testId) : undefined)}
    >
      <View style={[styles.frame, { borderWidth, borderColor, backgroundColor, height: props.height }]}>
        {gradient ? <LinearGradient colors={gradient} /> : null}
        <View style={[styles.content, { height }]}>
          <View style={isBusy ? styles.growing : styles.shrinking}>
            {text ? line(text) : null}
            {text2 ? line(text2) : null}
          </View>
          {isBusy ? (
            <ActivityIndicator size="small" color={props.activityColor ?? '#000'} style={styles.activity} />
          ) : null}
        </View>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 4, overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  growing: { flex: 1 },
  shrinking: { flexShrink: 1 },
  text: { textAlign: 'center', paddingHorizontal: 10 },
  activity: { marginRight: 10 },
});
