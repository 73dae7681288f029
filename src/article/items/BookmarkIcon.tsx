/*
 * Draws the bookmark button of an article, whose icon, colour and accessibility state follow the
 * bookmark state that a hook reads for the uuid. The button changes nothing itself; a press is
 * just passed to the handler.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsBookmarked } from '@/config/accessors/isBookmarked';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';

type Props = {
  uuid: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  iconSize: number;
  color?: string;
  /** While the article is bookmarked; `color` when absent. */
  bookmarkColor?: string;
  /**
   * Shown while the article isn't bookmarked.
   */
  iconName: string;
  iconNameActive: string;
};

/** Tells whether an article is bookmarked. */
export function BookmarkIcon({ uuid, onPress, containerStyle, iconSize, ...look }: Props) {
  // One value feeds icon, colour and the selected state, so what is seen and what a screen reader
  // tells can't differ.
  const isBookmarked = useIsBookmarked(uuid);
  return (
    <PressArea
      size={iconSize}
      style={containerStyle}
      onPress={onPress}
      accessibilityLabel={locale('bookmark.title')}
      accessibilityState={{ selected: isBookmarked }}
      {...buttonTestID('bookmark')}
    >
      <IconViewConfig
        name={isBookmarked ? look.iconNameActive : look.iconName}
        size={iconSize}
        color={isBookmarked ? (look.bookmarkColor ?? look.color) : look.color}
      />
    </PressArea>
  );
}
