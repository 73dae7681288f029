/*
 * Draws one consent question as a row with label and switch, and below it an explanation that may
 * be shortened. The row holds no state of its own: the switch reports a change upwards and shows
 * whatever comes back as isOn. Colours, margins and borders come from the publisher's
 * configuration, with fixed fallbacks for the switch.
 */
import { StyleSheet, Switch, View } from 'react-native';
import type { ConsentRequest } from '@/config/formats/messages/startupRequest';
import type { LinkItem } from '@/config/formats/messages/textFormats';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { ReadMoreText } from '@/ui/kit/ReadMoreText';
import { testID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ConsentItemText, useConsentTextStyle } from './ConsentItemText';

type Props = {
  request: ConsentRequest;
  /**
   * If the parent does not store a change, this value stays the same and the switch does not keep
   * its new position.
   */
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  openLink: (url: string) => void;
};

/** One question of the consent dialog, with its switch and what it is about. */
export function ConsentRequestRow({ request, isOn, onChange, openLink }: Props) {
  // The configured field is called switch, a reserved word in the language, so it needs another
  // name here.
  const { frame, explanation, switch: look } = request;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Resolves a configured colour for the current scheme; the fallback serves where the publisher
  // has set none.
  const color = (value: unknown, fallback: string) => getColorFromConfig(customColors, value, scheme, fallback);
  const thumbColor = color(look?.thumbColor, '#fff');
  const trackColor = {
    true: color(look?.trackColor?.true, '#00C056'),
    false: color(look?.trackColor?.false, '#767577'),
  };
  return (
    <View
      style={[
        styles.request,
        getMarginStyles(frame),
        getPaddingStyles(frame),
        getBorderStyles(customColors, frame, scheme),
      ]}
    >
      <View style={styles.row}>
        <View style={styles.label}>
          <ConsentItemText item={request} />
        </View>
        <View style={styles.switch}>
          <Switch
            value={isOn}
            onValueChange={onChange}
            trackColor={trackColor}
            thumbColor={thumbColor}
            // Browsers know another name for the colour of a switch that is on.
            {...{ activeThumbColor: thumbColor }}
            accessibilityLabel={request.label}
            style={styles.scaled}
            {...testID(`consent_switch_${request.type}`)}
          />
        </View>
      </View>
      {explanation ? <Explanation item={explanation} openLink={openLink} /> : null}
    </View>
  );
}

/**
 * Shows the explanation cut to the configured number of lines with a link to more, or as a plain
 * text where no such number is set.
 */
function Explanation({ item, openLink }: { item: LinkItem; openLink: (url: string) => void }) {
  const look = useConsentTextStyle(item);
  // The link takes over the look of the text, with its own colour if it has one. Margin and
  // padding are set to 0 because the text around it already has them; otherwise they would apply
  // twice.
  const more = useConsentTextStyle({ ...item, color: item.readmore?.color ?? item.color, margin: 0, padding: 0 });
  // Both styles are computed above this return, since hooks must run in every render. A line count
  // of 0 also means the full text, and without a label ConsentItemText draws nothing.
  if (!item.label || !item.readmore?.numberOfLines) return <ConsentItemText item={item} />;
  return (
    <ReadMoreText
      text={item.label}
      lines={item.readmore.numberOfLines}
      allowFontScaling={false}
      textStyle={look}
      readMoreStyle={[more, styles.more]}
      openPage={openLink}
    />
  );
}

/**
 * Label and switch share the row as 85 and 15 percent. The scale shrinks only the drawing of the
 * switch; its place in the layout keeps the full size.
 */
const styles = StyleSheet.create({
  request: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: '85%' },
  switch: { width: '15%', alignItems: 'flex-end' },
  scaled: { transform: [{ scale: 0.8 }] },
  more: { textDecorationLine: 'underline', fontWeight: 'bold' },
});
