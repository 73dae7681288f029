/*
 * Draws a bar with a smaller and a greater button and, between them, a slider or a label that
 * resets to 100. The sizes come from the configured list, and the percentage from `useFontSizes`,
 * which also takes each choice. Buttons and slider both work on places in that list and translate
 * them to percentages before they call `choose`. The presence of `slider` in the configuration
 * decides on the middle part and on how a step is found.
 */
import { useEffect } from 'react';
import { type DimensionValue, StyleSheet, Text, View } from 'react-native';
import type { FontSizeModalConfig } from '@/config/formats/articleControls';
import { getColorFromConfig, getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { findNearStep, findStep, listSizes } from './fontSizes';
import { PanelSlider } from './PanelSlider';
import { useFontSizes } from './useFontSizes';

const log = applog.extend('FontSizeOverlay');

const HEIGHT = 50;
/**
 * Width of the slider when the configuration gives none; `maxWidth` may still limit it.
 */
const SLIDER_WIDTH = 100;

/** A bar with a few text sizes to step through. */
export function FontSizeOverlay({ config, width }: { config: FontSizeModalConfig; width: number }) {
  const { slider, text, iconSmaller, iconGreater } = config;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const sizes = listSizes(config.sizesList);
  // Steps lead only from a size on offer.
  const { percentage, choose } = useFontSizes(slider ? undefined : sizes);
  // This is -1 when the current percentage is not in the list, which can happen with a slider, as
  // the hook then isn't given the list.
  const position = sizes.indexOf(percentage);

  // Logs the size on opening and after each change.
  useEffect(() => log.info(`current article base fontsize: ${percentage}%.`), [percentage]);

  // With a slider the current size may lie between two entries, so `findNearStep` looks for the
  // next one; without it `findStep` does. Undefined means that there is no size to go to, and
  // nothing changes.
  const turn = (step: 1 | -1) => {
    const size = (slider ? findNearStep : findStep)(sizes, percentage, step);
    if (size !== undefined) choose(size);
  };
  const button = (icon: typeof iconSmaller, step: 1 | -1, name: string) => {
    // The smaller button ends at place 0, the greater one at the last place. With five sizes that
    // is place 4.
    const isAtEnd = position === (step < 0 ? 0 : sizes.length - 1);
    // A button without a configured icon is left out. At the end of the list it is dimmed but not
    // disabled, and a press still goes through `turn`. Margins and dimming apply only to the bar
    // without a slider.
    return icon ? (
      <PressArea
        hitSlop={15}
        accessibilityLabel={`${locale('article.fontsize')} ${step < 0 ? '−' : '+'}`}
        style={slider ? undefined : [getMarginStyles(icon), isAtEnd && styles.dimmed]}
        onPress={() => turn(step)}
        {...articleTestID(name)}
      >
        <IconViewConfig
          name={icon.name}
          size={icon.size}
          color={getConfigColor(customColors, icon, scheme, 'orange')}
        />
      </PressArea>
    ) : null;
  };
  const colorOf = (value: unknown, fallback: string) => getColorFromConfig(customColors, value, scheme, fallback);
  // The slider moves over places, not percentages: five sizes give the range 0 to 4, and place 2
  // chooses the third size. The place is rounded because an index has to be whole, and a place
  // without a size keeps the current percentage. A percentage outside the list puts the thumb at
  // the start.
  return (
    <View
      style={[
        styles.bar,
        { width, height: config.height || HEIGHT },
        { backgroundColor: getConfigBackgroundColor(customColors, config, scheme) },
      ]}
    >
      {button(iconSmaller, -1, 'fontsize_smaller')}
      {slider ? (
        <PanelSlider
          style={[
            { width: (slider.width || SLIDER_WIDTH) as DimensionValue, maxWidth: slider.maxWidth },
            getMarginStyles(slider),
          ]}
          accessibilityLabel={locale('article.fontsize')}
          minimumValue={0}
          maximumValue={sizes.length - 1}
          step={1}
          value={Math.max(position, 0)}
          minimumTrackTintColor={colorOf(slider.minTrackColor, 'gray')}
          maximumTrackTintColor={colorOf(slider.maxTrackColor, 'lightgray')}
          thumbTintColor={colorOf(slider.thumbColor, '#fff')}
          onValueChange={(place) => choose(sizes[Math.round(place)] ?? percentage)}
        />
      ) : text?.label ? (
        <PressArea onPress={() => choose(100)}>
          <Text style={[getTextElementStyles(customColors, text, scheme, 'orange'), getMarginStyles(text)]}>
            {text.label}
          </Text>
        </PressArea>
      ) : null}
      {button(iconGreater, 1, 'fontsize_greater')}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.25 },
});
