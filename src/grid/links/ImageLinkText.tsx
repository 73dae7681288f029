/*
 * Writes a link's title, description and metadata below one another in the room that the picture
 * leaves. A text appears if it is not empty and the layout has an element of the same name, which
 * also gives its style.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

export type LinkTexts = Pick<LinkConfig, 'title' | 'description' | 'metadata'>;

const rows = [
  ['title', 1],
  ['description', 5],
  ['metadata', 1],
] as const;

/** The texts beside a link's picture, those that the link has a style for. */
export function ImageLinkText({ layout, texts }: { layout: LinkConfig['layout']; texts: LinkTexts }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor } = useDefaultColors();
  return (
    <View style={[styles.texts, getPaddingStyles(layout?.contentBox)]}>
      {rows.map(([name, lines]) => {
        const element = layout?.[name];
        return element && texts[name] ? (
          <Text
            key={name}
            allowFontScaling={false}
            numberOfLines={element.lines || lines}
            style={[styles.line, getTextElementStyles(customColors, element, scheme, textColor)]}
          >
            {texts[name]}
          </Text>
        ) : null;
      })}
    </View>
  );
}

/**
 * Lines keep their full height, and what finds no room below is cut off.
 */
const styles = StyleSheet.create({ texts: { flex: 1, overflow: 'hidden' }, line: { flexShrink: 0 } });
