/*
 * Holds the text being typed and hands it to the owner only when the reader submits it. Typed
 * characters pass through filterSearchText first, so neither the input nor the submitted text
 * contains others. The owner's searchElement flows the other way: when it changes, it replaces the
 * typed text. The right icon empties the input and then tells the owner. Colours, sizes and icons
 * come from the config, with defaults where it is silent.
 */
import { memo, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { SearchBarConfig } from '@/config/formats/cells/searchBar';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig, getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, inputTestID, searchTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { filterSearchText } from './filterSearchText';

type Props = {
  config: SearchBarConfig | undefined;
  /** What the right icon does, for screen readers. */
  accessible?: string;
  /** The word that is searched for. */
  searchElement: string;
  /**
   * Called after the input has been emptied; the owner resets its own word here.
   */
  rightIconPressed: () => void;
  /**
   * Gets the filtered text as it stands, which can be empty; the owner has to cope with that.
   */
  startSearch: (text: string) => void;
  width?: number;
};

/**
 * Used where the config gives no height for the frame or no size for an icon.
 */
const HEIGHT = 38;
const ICON_SIZE = 14;
/**
 * Widens the touch area beyond what is drawn: above and below the input, and around the right
 * icon.
 */
const REACH = 20;

/** The line in which readers type what they look for. */
export const SearchBar = memo(function SearchBar(props: Props) {
  const { config, accessible, searchElement, rightIconPressed, startSearch, width } = props;
  const { frame, text: textConfig, iconLeft, iconRight, separator } = config ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const colors = useDefaultColors();
  const [text, setText] = useState(searchElement);
  // Remembers the last searchElement that was taken over, to tell a change by the owner from
  // typing. If the owner stays at 'Berlin' while the reader types 'Berlin Wall', the typed text is
  // kept.
  const [known, setKnown] = useState(searchElement);
  // Setting state while rendering makes React render again at once, before anything outdated is
  // shown. The comparison is what ends this: known must be updated here too, or the render would
  // repeat endlessly.
  if (known !== searchElement) {
    setKnown(searchElement);
    setText(searchElement);
  }

  const height = frame?.height ?? HEIGHT;
  // The text has to be cleared here as well. If nothing was submitted yet, the owner's word is
  // already empty, so resetting it changes no prop and the typed text would stay.
  const pressRightIcon = () => {
    setText('');
    rightIconPressed();
  };
  // Height and maxHeight are the same, so the content can't stretch the bar. The textTransform of
  // the input affects only the display: 'berlin' may look like 'Berlin' but is submitted in lower
  // case. The separator is drawn only together with a right icon, as it stands between that and
  // the input.
  return (
    <View style={styles.place}>
      <View
        style={[
          styles.bar,
          getMarginStyles(frame),
          getPaddingStyles(frame),
          getBorderStyles(customColors, frame, scheme),
          frame?.justifyContent && getJustifyStyles(frame),
          {
            // One without a width of its own fills its place.
            width,
            flexGrow: width === undefined ? 1 : 0,
            height,
            maxHeight: height,
            maxWidth: frame?.maxWidth,
            backgroundColor: getConfigBackgroundColor(customColors, frame, scheme, colors.bgndInputColor),
          },
        ]}
        {...searchTestID('bar')}
      >
        {iconLeft?.name ? (
          <View style={[getMarginStyles(iconLeft), getPaddingStyles(iconLeft)]}>
            <IconViewConfig
              name={iconLeft.name}
              size={iconLeft.size ?? ICON_SIZE}
              color={getConfigColor(customColors, iconLeft, scheme, colors.iconColor)}
            />
          </View>
        ) : null}
        <TextInput
          value={text}
          onChangeText={(typed) => setText(filterSearchText(typed))}
          onSubmitEditing={() => startSearch(text)}
          placeholder={textConfig?.placeholder}
          placeholderTextColor={getColorFromConfig(customColors, textConfig?.placeholderColor, scheme, '#7f7f7f')}
          aria-label={textConfig?.placeholder || locale('search.input_placeholder')}
          returnKeyType="search"
          enterKeyHint="search"
          inputMode="text"
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          allowFontScaling={false}
          underlineColorAndroid="transparent"
          hitSlop={{ top: REACH, bottom: REACH }}
          style={[
            styles.input,
            getTextElementStyles(customColors, textConfig, scheme, colors.textColor),
            // Browsers would change the placeholder, too.
            { textTransform: text ? (textConfig?.textTransform ?? 'capitalize') : 'none' },
            getMarginStyles(textConfig),
            getPaddingStyles(textConfig),
          ]}
          {...inputTestID('search')}
        />
        {separator && iconRight ? (
          <View
            style={{
              width: separator.width ?? 1,
              height: separator.height ?? 20,
              marginHorizontal: 8,
              backgroundColor: getConfigColor(customColors, separator, scheme, colors.iconColor),
            }}
          />
        ) : null}
        {iconRight ? (
          <PressArea
            hitSlop={REACH}
            onPress={pressRightIcon}
            aria-label={accessible || locale('shell.clear')}
            style={[getMarginStyles(iconRight), getPaddingStyles(iconRight)]}
            {...buttonTestID('search_history')}
          >
            <IconViewConfig
              name={iconRight.name || 'search-history'}
              size={iconRight.size ?? ICON_SIZE}
              color={getConfigColor(customColors, iconRight, scheme, colors.iconColor)}
            />
          </PressArea>
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { flexDirection: 'row', justifyContent: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, overflow: 'hidden' },
  // The bar is all that there is to see of it.
  input: { flex: 1, minWidth: 0, height: '100%', paddingVertical: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
