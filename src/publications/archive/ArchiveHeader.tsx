/*
 * Renders the head of the archive list: a coloured band, the title if one is configured, and a row
 * of filters. The caller passes the finished filter elements under their configuration names, and
 * the configuration decides which of them appear and in what order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { FilteredPublicationListConfig } from '@/config/formats/cells/filteredPublicationList';
import { getFlexStyles, getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  config: Partial<FilteredPublicationListConfig>;
  /** By their names in the configuration. */
  filters: { [name: string]: ReactNode };
};

/** Only the top inset of the list counts here. */
function topInset(padding: NonNullable<FilteredPublicationListConfig['list']>['padding']): number {
  // A plain number applies to all sides and so to the top too. In an object, top goes before
  // vertical: { top: 8, vertical: 12 } gives 8, { vertical: 12 } gives 12, and an object with
  // neither gives 0.
  if (typeof padding === 'number') return padding;
  return padding?.top ?? padding?.vertical ?? 0;
}

/** The archive's title and its filters, which scroll away with the editions. */
export function ArchiveHeader({ config, filters }: Props) {
  const { title, filter, list } = config;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // As high as the list's top inset, but in the colour of the configuration as a whole and not in
  // that of its list part.
  const band = {
    height: topInset(list?.padding),
    backgroundColor: getConfigBackgroundColor(customColors, config, scheme),
  };
  // Follows the order of the configuration and drops names without a filter. Object.hasOwn leaves
  // out inherited keys, so a name such as toString can't be taken for a filter. If no content is
  // configured, the row stays empty.
  const names = filter?.content?.filter((name) => Object.hasOwn(filters, name)) ?? [];
  return (
    <>
      <View style={band} />
      {title ? (
        <View style={[getMarginStyles(title), getBoxStyles(customColors, title, scheme)]}>
          <Text
            accessibilityRole="header"
            allowFontScaling={false}
            numberOfLines={1}
            style={getTextElementStyles(customColors, title, scheme)}
          >
            {title.text}
          </Text>
        </View>
      ) : null}
      <View
        style={[
          styles.filters,
          getFlexStyles(filter),
          getMarginStyles(filter),
          getPaddingStyles(filter),
          getJustifyStyles(filter),
        ]}
      >
        {names.map((name) => (
          <View key={name} style={styles.filter}>
            {filters[name]}
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * React Native views don't shrink by default. With flexShrink 1 the filters give way to each other
 * when the row is too narrow for them.
 */
const styles = StyleSheet.create({ filters: { flexDirection: 'row' }, filter: { flexShrink: 1 } });
