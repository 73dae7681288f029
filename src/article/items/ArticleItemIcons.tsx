/*
 * Draws the icons for bookmarking, reading aloud and deleting at the end of an article row. The
 * configured `set` decides which icons come and in what order, and those without a handler are
 * filtered out. The bookmark has a component of its own because its look depends on whether the
 * article is bookmarked; the others are plain press areas.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { ArticleItemConfig } from '@/config/formats/cells/articleItem';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { BookmarkIcon } from './BookmarkIcon';

type Props = {
  iconsConfig: NonNullable<ArticleItemConfig['icons']>;
  uuid: string;
  onPressBookmark?: () => void;
  onPressRead?: () => void;
  onPressDelete?: () => void;
};

/**
 * Used when no size is configured, and also for a configured 0.
 */
const SIZE = 22;

/** What can be done with an article, at the end of its row. An icon that would do nothing isn't shown. */
export const ArticleItemIcons = memo(function ArticleItemIcons(props: Props) {
  const { iconsConfig, uuid, onPressBookmark, onPressRead, onPressDelete } = props;
  // `delete` is a reserved word and can't name a variable, hence `remove`.
  const { set, bookmark, speech, delete: remove } = iconsConfig;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Without a configured colour the icon gets undefined and not a colour looked up for nothing.
  const colorOf = (color: unknown) => (color ? getConfigColor(customColors, { color }, scheme) : undefined);
  const boxOf = (element: unknown) => getBoxStyles(customColors, element, scheme);
  // Shared by the icons for speech and delete; the bookmark reads its own size.
  const size = speech?.iconSize || SIZE;
  // The keys have to be the names used in `set`, since both the filter and onPress look handlers
  // up by them.
  const actions = { bookmark: onPressBookmark, speech: onPressRead, delete: onPressDelete };
  const shown = set?.filter((kind) => actions[kind]);
  // Covers a missing `set` as well as one whose icons were all filtered out, so that no empty box
  // with its margins remains.
  if (!shown?.length) return null;
  return (
    <View style={[{ flexDirection: 'row', zIndex: 1 }, getJustifyStyles(iconsConfig), boxOf(iconsConfig)]}>
      {shown.map((kind) =>
        kind === 'bookmark' ? (
          <BookmarkIcon
            key={kind}
            uuid={uuid}
            onPress={onPressBookmark}
            containerStyle={boxOf(bookmark)}
            iconSize={bookmark?.iconSize || SIZE}
            color={colorOf(bookmark?.color)}
            bookmarkColor={colorOf(bookmark?.bookmarkColor)}
            iconName={bookmark?.iconName || 'bookmark'}
            iconNameActive={bookmark?.iconNameActive || 'bookmark'}
          />
        ) : (
          <PressArea key={kind} size={size} style={getMarginStyles(iconsConfig)} onPress={actions[kind]}>
            <IconViewConfig
              name={kind === 'speech' ? speech?.iconName || 'speech' : remove?.iconName || 'trash'}
              size={size}
              color={colorOf(speech?.color)}
            />
          </PressArea>
        ),
      )}
    </View>
  );
});
