import type { RefObject } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { locale } from '@/foundation/texts/locale';
import { useAppColorScheme } from '../look/useAppColorScheme';
import { useCustomColors } from '../look/useCustomColors';
import { IconViewConfig } from './IconViewConfig';
import { PressArea } from './PressArea';
import { type ContentInfo, type Extent, scrollButtonMeasures, shownScrollButtons } from './scrollButtonRules';

type ScrollTarget = {
  scrollToOffset?: (place: { offset: number; animated: boolean }) => void;
  scrollTo?: (place: { x: number; animated: boolean }) => void;
};

type Props = {
  /** The list's scroll-buttons block. */
  config: unknown;
  scrollView: RefObject<ScrollTarget | null>;
  contDims: Extent;
  contentInfo: ContentInfo;
  listWidth: number;
  scrollType?: 'flashlist' | 'scrollview';
};

const textOr = (value: unknown, fallback: string) => (typeof value === 'string' && value ? value : fallback);

/** Back and forward buttons over a horizontal list. */
export function ScrollButtons({ config, scrollView, contDims, contentInfo, listWidth, scrollType }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const shown = shownScrollButtons(config, contDims, contentInfo, listWidth);
  if (!shown.back && !shown.forward) return null;

  const { iconSize, hdistance, hitSlop, ...box } = scrollButtonMeasures(config, contDims.height);
  const look = {
    ...box,
    backgroundColor: getConfigBackgroundColor(customColors, config, scheme, 'yellow'),
    ...getBorderStyles(customColors, config, scheme),
  };
  const color = getConfigColor(customColors, config, scheme, 'red');
  const scrollTo = (offset: number) => {
    if (scrollType === 'scrollview') scrollView.current?.scrollTo?.({ x: offset, animated: true });
    else scrollView.current?.scrollToOffset?.({ offset, animated: true });
  };
  const button = (icon: string, label: string, edge: ViewStyle, offset: number) => (
    <PressArea
      accessibilityLabel={label}
      hitSlop={hitSlop}
      style={[styles.button, look, edge]}
      onPress={() => scrollTo(offset)}
    >
      <IconViewConfig name={icon} size={iconSize} color={color} />
    </PressArea>
  );
  return (
    <>
      {shown.back
        ? button(
            textOr(member(config, 'iconLeft'), 'chevron-left'),
            textOr(member(config, 'accessibleLeft'), locale('global.scroll_left')),
            { left: hdistance },
            Math.max(contentInfo.x - contDims.width, 0),
          )
        : null}
      {shown.forward
        ? button(
            textOr(member(config, 'iconRight'), 'chevron-right'),
            textOr(member(config, 'accessibleRight'), locale('global.scroll_right')),
            { right: hdistance },
            contentInfo.x + contDims.width,
          )
        : null}
    </>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', alignItems: 'center', justifyContent: 'center' } });
