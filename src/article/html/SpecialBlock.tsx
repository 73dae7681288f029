/*
 * Draws a framed block whose room shrinks in two steps. The padding of the frame comes off first,
 * and the rules get that width; then the icon size and its padding come off, and the text gets the
 * rest. The content is a function, since it can be laid out only once that last width is known.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpecialStyle } from '@/config/formats/articleLayout';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ArticleViewSeparator } from './ArticleViewSeparator';

type Props = {
  special: SpecialStyle;
  width: number;
  /** The text, for the room that is left for it. */
  children: (width: number) => ReactNode;
};

const ICON_SIZE = 30;

/** A paragraph in a frame of its own, with an icon and rules. */
export function SpecialBlock({ special, width: room, children }: Props) {
  const { icon, separatorTop, separatorBottom, view } = special;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const width = room - getPaddingWidth(view);
  // A size of 0 counts as none and gives 30 as well.
  const size = icon?.size || ICON_SIZE;
  // In a room of 300, with paddings of 20 for the frame and 10 for an icon of 30, the rules get
  // 280 and the text 240.
  const textWidth = width - size - getPaddingWidth(icon);
  return (
    <View
      style={[
        styles.block,
        { flexDirection: view?.flexDirection ?? 'column', alignItems: view?.alignItems ?? 'flex-start' },
        getBoxStyles(customColors, view, scheme),
      ]}
    >
      {icon?.name ? (
        <IconViewConfig
          name={icon.name}
          size={size}
          color={getConfigColor(customColors, icon, scheme)}
          style={getPaddingStyles(icon)}
        />
      ) : null}
      {separatorTop ? <ArticleViewSeparator conf={separatorTop} deviceWidth={width} /> : null}
      <View style={{ width: textWidth }}>{children(textWidth)}</View>
      {separatorBottom ? <ArticleViewSeparator conf={separatorBottom} deviceWidth={width} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignSelf: 'stretch' } });
