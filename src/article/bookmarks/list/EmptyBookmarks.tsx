/*
 * Draws what stands in place of the bookmarks when there are none. Without a configuration that is
 * a single localised sentence; with one it is a frame holding an icon, a title and a label, of
 * which those without content are left out.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { EmptyListConfig } from '@/config/formats/textBlock';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = { config: Partial<EmptyListConfig> | undefined };

/** What a list shows that has no bookmarks yet. */
export function EmptyBookmarks({ config }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = useListingLabelColor();
  // Only a missing configuration leads here. An empty object goes on and gives a view without
  // children.
  if (!config) return <Text style={[styles.plain, { color }]}>{locale('bookmark.noentries')}</Text>;

  const { frame, icon, title, label } = config;
  const insets = (element: unknown) => [getMarginStyles(element), getPaddingStyles(element)];
  // A missing or empty text draws no element at all, so its margins take up no space either.
  const drawText = (element: typeof title) =>
    element?.text ? (
      <Text style={[insets(element), getTextElementStyles(customColors, element, scheme, color)]}>{element.text}</Text>
    ) : null;
  // The content is centred only when a frame is configured; React Native ignores the undefined
  // style otherwise.
  return (
    <View
      style={[
        frame && styles.centred,
        insets(frame),
        { backgroundColor: getConfigBackgroundColor(customColors, frame, scheme) },
      ]}
    >
      {icon?.name ? (
        <View style={insets(icon)}>
          <IconViewConfig name={icon.name} size={icon.size} color={getConfigColor(customColors, icon, scheme, 'red')} />
        </View>
      ) : null}
      {drawText(title)}
      {drawText(label)}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  plain: { margin: 16, fontSize: 16, fontStyle: 'italic', textAlign: 'center' },
});
