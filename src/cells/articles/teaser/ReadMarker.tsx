/*
 * Lays a small row with an optional icon and an optional label over a picture, pinned to the edges
 * that the configuration names. Colours and text styles come from the configuration, the custom
 * colours and the colour scheme on each render; the component keeps no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ArticleListContentBox } from '@/config/formats/cells/articleList';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = { config: NonNullable<NonNullable<ArticleListContentBox['image']>['articleReadInfo']> };

const EDGE_DISTANCE = 20;

/** Tells on the picture that the article has been read. */
export function ReadMarker({ config: { frame, icon, label } }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // A position that contains both "top" and "right" gives { top: 20, right: 20 }, which puts the
  // marker into that corner. Without a position no edge is set.
  const edges = (['top', 'bottom', 'left', 'right'] as const).filter((edge) => frame?.position?.includes(edge));
  const place = Object.fromEntries(edges.map((edge) => [edge, EDGE_DISTANCE]));
  // The box styles stand last, so a side or size set there wins over the distance from the edge.
  return (
    <View style={[styles.marker, place, getBoxStyles(customColors, frame, scheme)]}>
      {icon?.name ? (
        <IconViewConfig
          name={icon.name}
          size={icon.size || 16}
          color={getConfigColor(customColors, icon, scheme, '#fff')}
        />
      ) : null}
      {label?.text ? (
        <Text style={[getPaddingStyles(label), getTextElementStyles(customColors, label, scheme)]}>{label.text}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
