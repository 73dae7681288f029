/*
 * Shows a list of pictures from the route's parameters, with a title that counts them in the
 * header. Each entry is turned into a GalleryImage and handed to ImageGallery, which reports the
 * picture on show through setIndex. That index feeds the title, and a layout effect writes the
 * title into the navigation options. The look comes from the gallery configuration, with a
 * fallback wherever it is silent.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { filterHtmlText } from '@/foundation/html';
import { applog } from '@/foundation/log/applog';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { ScreenProps } from '@/navigation/routes';
import { screenTestID } from '@/ui/kit/testIds';
import { imageFits } from '@/ui/look/imageFits';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { usePictures } from '@/ui/look/useStaticPicture';
import { ImageGallery } from './ImageGallery';
import type { GalleryImage } from './ImagePreview';
import { useGalleryHeader } from './useGalleryHeader';
import { writeGalleryTitle } from './writeGalleryTitle';

const log = applog.extend('GalleryScreen');

/** The pictures of an article on the whole screen. */
export function GalleryScreen({ navigation, route }: ScreenProps<'GalleryScreen'>) {
  const { imagelist } = route.params;
  // Some may still be on their way.
  const addresses = usePictures(imagelist.map(({ url }) => url));
  // Relies on addresses having the order of imagelist. An address that is still missing falls back
  // to the url of the entry. The id comes from the place, so a picture listed twice still gets two
  // different list keys.
  const images = imagelist.map(
    ({ url, subtitle }, index): GalleryImage => ({
      id: index + 1,
      url: addresses[index] ?? url,
      caption: filterHtmlText(subtitle),
    }),
  );
  const gallery = useConfig('gallery');
  // Second choice for the largest zoom: a gallery value that is unset or 0 gives way to this one,
  // and then to 3.
  const pageZoom = useConfig('pdfView.maxZoomFactor');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { bottom, left, right } = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  const { length } = imagelist;
  // The index counts from 0 and the title from 1, so index 0 of 5 pictures gives "1 / 5" in the
  // default pattern.
  const title = writeGalleryTitle(gallery?.title, index, length);
  const headerColor = useGalleryHeader(navigation);

  useEffect(() => {
    log.info(`open gallery with ${length} images.`);
    return () => log.info('close gallery.');
  }, [length]);

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      // With one picture or none the title is empty, and null leaves its place in the header
      // blank.
      headerTitle: () => (title ? <HeaderTitle title={title} backgroundColor={headerColor} /> : null),
    });
  }, [navigation, title, headerColor]);

  const { thumb } = gallery ?? {};
  return (
    <View
      style={{
        flex: 1,
        paddingBottom: bottom,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: getColorFromConfig(customColors, gallery?.backgroundColor, scheme, '#202020'),
      }}
      {...screenTestID('gallery')}
    >
      {length > 0 ? (
        <ImageGallery
          images={images}
          thumbSize={thumb?.size}
          thumbResizeMode={imageFits[thumb?.resizeMode ?? 'cover']}
          thumbBorderColor={getColorFromConfig(customColors, thumb?.border?.color, scheme)}
          thumbBorderRadius={thumb?.border?.radius}
          thumbBorderWidth={thumb?.border?.width}
          captionStyle={gallery?.caption}
          pageControlConfig={gallery?.pageControl}
          zoomAllowed={gallery?.zoomAllowed ?? true}
          maxZoom={gallery?.maxZoomFactor || pageZoom || 3}
          setImageIndex={setIndex}
        />
      ) : null}
    </View>
  );
}
