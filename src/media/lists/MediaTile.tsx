/*
 * Draws one entry of a horizontal media list and opens its content in a modal. The thumbnail is
 * measured first, since its ratio decides through layoutTile how wide the tile gets at the given
 * height; until then a square place is kept free. A tap runs the access check against the store
 * and either sets the open state, which mounts MediaModal with the children, or hands over to the
 * handling of denied access. Galleries and videos can share the tile because icon, logger and
 * opened content come from the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import type { Logger } from '@/foundation/log/applog';
import { useBoxLook } from '@/grid/components/useBoxLook';
import type { AppNavigation } from '@/navigation/routes';
import { measureImage } from '@/platform/imageSize';
import { Picture } from '@/platform/picture';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { type ItemConfig, layoutTile } from './layoutTile';
import { MediaModal } from './MediaModal';

/** An entry of a publisher's list of galleries or videos. */
export type MediaListEntry = {
  thumbnail?: string;
  /** What a tap opens. */
  link?: string;
  /**
   * Serves as the visible title, as the tile's spoken label and as the name of the opened modal.
   */
  title?: string;
  /**
   * Shown as it stands, and just where the config has a publication block; the access check uses
   * date instead.
   */
  date_readable?: string;
  /** Begins with "YYYY-MM-DD". */
  date?: string;
};

/**
 * The height is that of the whole tile, insets included; the width follows from it and from the
 * picture.
 */
export type TileProps = { item: MediaListEntry; config: ItemConfig; height: number };

type Props = TileProps & {
  /** The icon on the thumbnail, if there is one. */
  iconName: string | undefined;
  /**
   * The measuring effect depends on it, so pass the same object on each render; a fresh one would
   * have the picture measured again.
   */
  log: Logger;
  /** What the opened tile shows. */
  children: ReactNode;
};

/**
 * A thunk that answers synchronously, so that open can use the result of dispatch directly as a
 * condition.
 */
const hasAccess =
  (edition: string, { date }: MediaListEntry): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const { loginReducer, paperConfig } = getState();
    // An edition that the config does not list is passed on under its plain name instead of a
    // definition.
    const definition = getConfigEdition(paperConfig.editions, edition) ?? edition;
    // The first ten characters are the day, so a time after it is cut off; an entry without a date
    // passes undefined.
    return checkAccessForEdition(loginReducer.purchaselist, definition, date?.slice(0, 10), paperConfig.freeeditions);
  };

/** Width by height of the picture at an address, once it is known. */
function useRatio(url: string | undefined, log: Logger): number | undefined {
  // The address is stored beside the ratio so that, once url changes, the ratio of the former
  // picture is not taken for that of the new one.
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();
  // A picture of 0 by 0 would give NaN, which the fallback turns into 1. If measuring fails, the
  // ratio stays undefined: the tile keeps its square place without picture or icon, but title and
  // tap still work.
  useEffect(() => {
    if (!url) return;
    measureImage(url).then(
      ({ width, height }) => setMeasured({ url, ratio: width / height || 1 }),
      (error: unknown) => log.warn(`${url}: ${error}`),
    );
  }, [url, log]);
  // Undefined until the stored measurement belongs to the address asked for now.
  return measured?.url === url ? measured?.ratio : undefined;
}

/** A gallery or a video in a list: its picture, its title and when it appeared. */
export function MediaTile({ item, config, height, iconName, log, children }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const look = useBoxLook(config.container);
  const ratio = useRatio(item.thumbnail, log);
  // The children are mounted only while this is true, so closing the modal also unmounts whatever
  // they show and drops its state.
  const [isOpen, setIsOpen] = useState(false);
  const { publication, title, container, icon, editionAccess } = config;
  // An unknown ratio counts as 1, so the tile can change its width once the picture is measured: a
  // thumbnail 150 high starts 150 wide and grows to about 267 for a 16:9 picture.
  const place = layoutTile(height, ratio ?? 1, config);

  const textLook = (element: unknown) => getTextElementStyles(customColors, element, scheme);
  // Without editionAccess in the config the tile opens for everybody and the store is not asked.
  // Otherwise a refusal leaves the modal closed and passes the navigation on to
  // handleAccessDenied.
  const open = () => {
    if (!editionAccess || dispatch(hasAccess(editionAccess, item))) setIsOpen(true);
    else void dispatch(handleAccessDenied(navigation));
  };
  return (
    <>
      <PressArea
        style={[{ height, width: place.width, marginRight: place.marginRight }, look, getPaddingStyles(container)]}
        accessibilityLabel={item.title}
        onPress={open}
        {...testID('media_tile')}
      >
        {publication ? (
          <View style={[{ height: place.dateHeight }, getPaddingStyles(publication)]}>
            <Text allowFontScaling={false} numberOfLines={1} style={textLook(publication)}>
              {item.date_readable}
            </Text>
          </View>
        ) : null}
        <View style={[styles.thumb, place.thumb, getPaddingStyles(config.image), getMarginStyles(config.image)]}>
          {ratio ? (
            <Picture source={item.thumbnail} contentFit="contain" style={styles.picture} accessibilityLabel="" />
          ) : null}
          {ratio && iconName ? (
            <View style={[StyleSheet.absoluteFill, styles.icon]}>
              <IconViewConfig
                name={iconName}
                size={icon?.size || 25}
                color={typeof icon?.color === 'string' ? icon.color : '#fff'}
              />
            </View>
          ) : null}
        </View>
        <View style={[{ height: place.titleHeight }, getPaddingStyles(title)]}>
          <Text allowFontScaling={false} numberOfLines={title?.lines || 1} style={textLook(title)}>
            {item.title}
          </Text>
        </View>
      </PressArea>
      {isOpen ? (
        <MediaModal name={item.title ?? ''} onClose={() => setIsOpen(false)}>
          {children}
        </MediaModal>
      ) : null}
    </>
  );
}

/**
 * The tile is wider than the thumbnail by the title's side padding, which is why the thumbnail
 * centres itself.
 */
const styles = StyleSheet.create({
  thumb: { alignSelf: 'center' },
  picture: { flex: 1 },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
