/*
 * Lets the reader choose an article text size as a percentage and previews it on sample texts. The
 * slider works in whole steps; `choose` turns a step into a percentage held in local state, which
 * scales the samples at once. The store is written only through the `useOnLeave` callback, which
 * saves both the percentage and the font size worked out from it. Colours, spacing and slider
 * limits come from the config passed along with the route.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { FontSizeConfig } from '@/config/formats/cells/settingsScreens';
import { member } from '@/config/look/element';
import type { ScreenProps } from '@/navigation/routes';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFontSize, setFontSizeSliderValue } from '@/store/slices/settingsReducer';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { Slider } from '@/ui/kit/Slider';
import { screenTestID } from '@/ui/kit/testIds';
import { StyledIcon } from './StyledIcon';
import { StyledText } from './StyledText';
import { textOf } from './textOf';
import { useElementStyles } from './useElementStyles';
import { useOnLeave } from './useOnLeave';
import { useSettingsHeader } from './useSettingsHeader';

/** The size of article text at a percentage; 0, which stands for "not set", without a base size. */
export const articleFontSize = (percentage: number, baseSize: number | undefined): number =>
  Math.round((percentage / 100) * (Number(baseSize) || 0));

/** Sets how large articles are written, with samples that show it. */
export function FontSizeScreen({ navigation, route }: ScreenProps<'FontSizeScreen'>) {
  const row = route.params?.config;
  const { frame, innerframe, title, content } = (member(row, 'configFontSize') ?? {}) as FontSizeConfig;
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const label = textOf(member(row, 'label'));
  const isPhone = useDeviceType() === 'phone';
  const baseSizes = useAppSelector(({ article }) => member(article.config, 'baseFontSize'));
  // A stored 0 counts as not set, just like a missing value, and gives 100.
  const stored = useAppSelector(({ settingsReducer }) => settingsReducer.fontSizeSliderValue || 100);
  // Kept from the first render, so the slider's `value` doesn't follow the percentage while the
  // thumb is being dragged.
  const [start] = useState(stored);
  const [percentage, setPercentage] = useState(start);
  useSettingsHeader(navigation, label);
  // The base size depends on the kind of device: 125 % of a base of 16 is stored as 20. Without a
  // base size the font size becomes 0 while the percentage is still kept. `batch` groups the two
  // writes, which belong together.
  useOnLeave(() => {
    const baseSize = member(baseSizes, isPhone ? 'smartphone' : 'tablet');
    batch(() => {
      dispatch(setFontSize(articleFontSize(percentage, Number(baseSize))));
      dispatch(setFontSizeSliderValue(percentage));
    });
  });

  const { modifyFontSize, info, elements } = content ?? {};
  const { slider } = modifyFontSize ?? {};
  // With the fallbacks, seven steps span 75 to 150: step 0 gives 75, step 7 gives 150 and step 3
  // gives 75 + 3 * 75 / 7, about 107.1. The slider's start position is the reverse calculation, so
  // both have to change together.
  const lowest = slider?.minValue || 75;
  const highest = slider?.maxValue || 150;
  const steps = slider?.steps || 7;
  // In whole steps, because the slider counts those from 0 and not from the lowest value.
  const choose = (step: number) => setPercentage(lowest + (step * (highest - lowest)) / steps);
  const color = (value: unknown, fallback: string) => look.color({ color: value }, fallback);
  // 150 % becomes a factor of 1.5. The screen's own title is drawn without a factor and keeps its
  // size.
  const sample = (element: unknown) => <StyledText element={element} factor={percentage / 100} />;
  // Without `content` only the title remains. The label read out for the slider rounds the
  // percentage, since steps rarely fall on whole numbers.
  return (
    <ScrollView style={{ backgroundColor: look.background(frame) }} {...screenTestID('font_size')}>
      <View style={[styles.inner, { maxWidth: innerframe?.maxWidth ?? 9999 }, look.box(innerframe)]}>
        <StyledText element={title} />
        {content ? (
          <View style={look.box(content)}>
            {modifyFontSize ? (
              <View style={[styles.row, look.spacing(modifyFontSize)]}>
                <StyledIcon icon={modifyFontSize.iconLeft} size={16} />
                {slider ? (
                  <Slider
                    style={[styles.slider, look.spacing(slider)]}
                    accessibilityLabel={`${label} ${Math.round(percentage)} %`}
                    minimumValue={0}
                    maximumValue={steps}
                    step={1}
                    value={((start - lowest) / (highest - lowest)) * steps}
                    minimumTrackTintColor={color(slider.minTrackColor, 'gray')}
                    maximumTrackTintColor={color(slider.maxTrackColor, 'lightgray')}
                    thumbTintColor={color(slider.thumbColor, '#fff')}
                    onValueChange={choose}
                    onSlidingComplete={choose}
                  />
                ) : null}
                <StyledIcon icon={modifyFontSize.iconRight} size={16} />
              </View>
            ) : null}
            {sample(info)}
            {sample(elements?.title)}
            {sample(elements?.teaser)}
            {sample(elements?.story)}
          </View>
        ) : null}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  inner: { width: '100%', alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  slider: { flex: 1, height: 44 },
});
