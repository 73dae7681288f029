/*
 * Shows one ad of a page at a time and puts the buttons for its link and its neighbours into the
 * header. listAds picks the ads and the starting index from the route's params; the index then
 * selects the ad that BoxCrop draws. The header lives outside this component's own output, so an
 * effect passes it new options whenever the link, the count or the look changes.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { PageBox } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { ScreenProps } from '@/navigation/routes';
import { PageImageHost } from '@/platform/pageImage';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { getIconDefaultSize, type Icons } from '@/ui/kit/icons';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useListingNavigationLabelColor, useListingNavigationLabelFontsize } from '@/ui/look/listingColors';
import { openLandingLink } from '../boxes/openLandingLink';
import { useLinkedBoxes } from '../pageViews/useLinkedBoxes';
import { BoxCrop } from './BoxCrop';
import { listAds } from './listAds';

/**
 * One shared array, so that params without boxes give the same reference on each render.
 */
const noBoxes: PageBox[] = [];

/** The printed ads of a page, one at a time. */
export function AdScreen({ navigation, route: { params } }: ScreenProps<'AdScreen'>) {
  const { boxes = noBoxes, box, pageStart, editionInfo, ...page } = params;
  // The initializer runs once, so the list stays the same while the reader steps through it and
  // the index keeps its meaning.
  const [{ ads, start }] = useState(() => listAds(boxes, box, { pageStart, width: page.width }));
  const [index, setIndex] = useState(start);
  // The tapped box takes over if the index finds no ad, for instance in an empty list.
  const ad = useLinkedBoxes(ads, editionInfo)[index] ?? box;
  const { mediaUrl } = ad;
  const { length } = ads;
  const color = useListingNavigationLabelColor();
  const fontSize = useListingNavigationLabelFontsize();
  const icons = useConfig<Icons>('icons');

  // A layout effect sets the header before the screen is painted, so the title and buttons don't
  // appear late.
  useLayoutEffect(() => {
    const title = locale('global.advertisement');
    // Adding the length keeps the index from going negative, as % keeps the sign in JavaScript.
    // With three ads, back from 0 gives (0 - 1 + 3) % 3 = 2, and on from 2 gives 0. The updater
    // form spares the effect a dependency on the index.
    const step = (by: number) => setIndex((current) => (current + by + length) % length);
    const openLink = () => mediaUrl && void openLandingLink(navigation, mediaUrl, { title, javaScriptEnabled: false });
    const button = (name: string, sizeOf: string, label: string, onPress: () => void) => {
      const size = getIconDefaultSize(icons, sizeOf, 20);
      return (
        <PressArea size={size} accessibilityLabel={label} onPress={onPress} {...buttonTestID(`ad_${name}`)}>
          <IconViewConfig name={name} size={size} color={color} />
        </PressArea>
      );
    };
    navigation.setOptions({
      title,
      headerTitle: () => <HeaderTitle title={title} style={{ color, fontSize }} />,
      headerRight: () => (
        <View style={styles.buttons}>
          {mediaUrl ? button('link', 'link', title, openLink) : null}
          {length > 1 ? button('chevron-left', 'prevobject', locale('global.scroll_left'), () => step(-1)) : null}
          {length > 1 ? button('chevron-right', 'nextobject', locale('global.scroll_right'), () => step(1)) : null}
        </View>
      ),
    });
  }, [navigation, mediaUrl, length, color, fontSize, icons]);

  return (
    <>
      <BoxCrop {...page} box={ad} editionInfo={editionInfo} />
      <PageImageHost />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 24, paddingHorizontal: 12 } });
