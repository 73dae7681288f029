/*
 * Shows the text size as a percentage, with a slider to change it and a way back to 100. The value
 * and the function that changes it both come from `useFontSizes`, so heading, slider and reset all
 * work on the same size. The article configuration decides on the slider's step and on the form of
 * the reset.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { PressArea } from '@/ui/kit/PressArea';
import { articleTestID } from '@/ui/kit/testIds';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { useArticleConfig } from '../articleConfig';
import { PanelSlider } from './PanelSlider';
import { useFontSizes } from './useFontSizes';

/**
 * Percentages. The step gives way to `stepsModify` when that is set and not 0.
 */
const [SMALLEST, LARGEST, STEP] = [50, 200, 5];

/** A slider for the text size. */
export function FontSize() {
  const { percentage, choose } = useFontSizes();
  const { stepsModify, reset } = useArticleConfig()?.baseFontSize ?? {};
  const { textColor: color, bgndBlockColor, mainBorderColor } = useDefaultColors();
  const accent = useColorFromConfig('commonGui.customBackgroundColor');
  // Rounded for reading only: 107.142857 shows as 107 %, while the slider below gets the exact
  // value.
  const label = `${locale('article.fontsize')} ${Math.round(percentage)} %`;
  // Built once for two uses: plain text when there is a reset button, or the content of a press
  // area when there is none.
  const heading = (
    <Text allowFontScaling={false} style={[styles.heading, { color }]}>
      {label}
    </Text>
  );
  // Exactly one way back to 100 exists: a configured reset label gets its own button, otherwise a
  // press on the heading does it. The slider reports to `choose` both during a drag and at its
  // end, so the article follows the thumb.
  return (
    <View
      style={[styles.panel, { backgroundColor: bgndBlockColor, borderColor: mainBorderColor }]}
      {...articleTestID('fontsize')}
    >
      {reset?.label ? heading : <PressArea onPress={() => choose(100)}>{heading}</PressArea>}
      <PanelSlider
        style={styles.slider}
        accessibilityLabel={label}
        minimumValue={SMALLEST}
        maximumValue={LARGEST}
        step={stepsModify || STEP}
        value={percentage}
        minimumTrackTintColor={accent}
        thumbTintColor={accent}
        maximumTrackTintColor="#a1a1a1"
        onValueChange={choose}
        onSlidingComplete={choose}
      />
      {reset?.label ? (
        <PressArea style={styles.reset} onPress={() => choose(100)}>
          <Text
            style={{
              color,
              textAlign: 'center',
              fontSize: reset.fontSize,
              fontStyle: reset.fontStyle,
              fontWeight: reset.fontWeight,
              textDecorationLine: reset.textDecorationLine,
            }}
          >
            {reset.label}
          </Text>
        </PressArea>
      ) : null}
    </View>
  );
}

/**
 * The minimum width keeps the slider usable where the panel would otherwise shrink to its content.
 */
const styles = StyleSheet.create({
  panel: { paddingTop: 10, paddingHorizontal: 10, borderRadius: 15, borderWidth: 1 },
  heading: { fontWeight: 'bold', textAlign: 'center' },
  slider: { width: '100%', minWidth: 280 },
  reset: { marginBottom: 10 },
});
