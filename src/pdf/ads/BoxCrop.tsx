/*
 * Finds a picture of the whole page and shows only the part with the ad, as large as the measured
 * area allows. Three things must come together first: the picture from findAdPicture, the size of
 * the area from the layout, and a crop computed by cropBox from both. The picture is then laid at
 * full size behind a clipping view and shifted until the ad lies in its window. ZoomView enlarges
 * the result and reports double taps, which can open the ad's link.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConfig } from '@/config/accessors/configValue';
import { getConfigColor } from '@/config/look/colors';
import type { PageBox } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';
import type { AdParams, AppNavigation } from '@/navigation/routes';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { IconView } from '@/ui/kit/IconView';
import { pdfTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ZoomView } from '@/ui/kit/ZoomView';
import { useListingAreaBgndColor, useListingLabelColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { openLandingLink } from '../boxes/openLandingLink';
import { cropBox } from './cropBox';
import { type AdPicture, findAdPicture } from './findAdPicture';

type Props = Pick<AdParams, 'pdfUrl' | 'pdfId' | 'localPreview' | 'width' | 'height' | 'editionInfo'> & {
  box: PageBox;
};

/** Up to this zoom a double tap opens the ad's link. */
const NEARLY_WHOLE = 1.1;

/**
 * Looks for the picture again whenever the page, its files or usePdf change. The last picture
 * found stays until another one is found, so a search without result doesn't clear it.
 */
function useAdPicture({ pdfUrl, pdfId, localPreview, box, editionInfo }: Props): AdPicture | undefined {
  const dispatch = useAppDispatch();
  const usePdf = useAppSelector(({ session }) => session.usePdf);
  // The page's own id comes first, since ads of one page can then share a picture. Only without it
  // do the box's values serve.
  const id = pdfId ?? box.afnra ?? box.name;
  const [picture, setPicture] = useState<AdPicture>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice depends on `usePdf`
  useEffect(() => {
    // Belongs to one run of the effect. Searches can end in another order than they began, and
    // without this flag a slow earlier one could replace the picture of the current page.
    let isWanted = true;
    const page = { edition: editionInfo, id, pdfUrl, localPreview };
    void dispatch(findAdPicture(page)).then((found) => {
      if (isWanted && found) setPicture(found);
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, editionInfo, id, pdfUrl, localPreview, usePdf]);

  return picture;
}

/** One ad of a page, cut out of the page's picture. */
export function BoxCrop(props: Props) {
  // A page without a known size counts as 0 wide, and for that cropBox gives undefined instead of
  // a crop.
  const { box, width = 0, height = 0 } = props;
  const navigation = useNavigation<AppNavigation>();
  const picture = useAdPicture(props);
  const { size: area, measured } = useMeasuredSize();
  const { bottom } = useSafeAreaInsets();
  // With || a configured 0 also becomes 3.
  const maxZoom = useConfig('pdfView.maxZoomFactor') || 3;
  const mark = useConfig('pdfView.clickAd');
  const mainColor = useListingMainBgndColor();
  const areaColor = useListingAreaBgndColor();
  const activityColor = useListingLabelColor();
  const markColor = getConfigColor(useCustomColors(), mark, useAppColorScheme(), '#fff');
  // Undefined until both the picture and the area are there, so the first renders show the spinner
  // only.
  const crop = picture && area && cropBox(box, { width, height }, picture, area);

  // The result tells whether the tap was used. At zoom 1 an ad with a link opens it and returns
  // true; at zoom 2, or without a link, nothing opens and it returns false.
  const followLink = (zoom: number) => {
    if (zoom > NEARLY_WHOLE || !box.mediaUrl) return false;
    void openLandingLink(navigation, box.mediaUrl, { title: locale('global.advertisement') });
    return true;
  };

  // The outer area is rendered from the start because its layout delivers the size everything else
  // waits for. The key of ZoomView joins the picture's address with the box: two ads of one page
  // share the address, and the box part makes React mount a new view, so the zoom of one ad isn't
  // carried over to the next.
  return (
    <View style={[styles.fill, { backgroundColor: mainColor }]}>
      <View
        {...measured}
        style={[styles.area, { backgroundColor: areaColor, marginBottom: Math.max(MARGIN, bottom) }]}
        {...pdfTestID('ad')}
      >
        {picture && area ? null : <ActivityIndicator size="large" color={activityColor} style={styles.waiting} />}
        {crop && area ? (
          <ZoomView
            key={`${picture.address} ${box.boxId ?? box.name}`}
            width={area.width}
            height={area.height}
            maxZoom={maxZoom}
            onDoubleTap={followLink}
          >
            <View style={styles.center}>
              <View style={[styles.crop, crop.size]}>
                <Picture
                  source={documents.toUrl(picture.address)}
                  style={{
                    position: 'absolute',
                    left: crop.picture.x,
                    top: crop.picture.y,
                    width: crop.picture.width,
                    height: crop.picture.height,
                  }}
                  contentFit="contain"
                  transition={200}
                  accessibilityLabel={box.title || locale('global.advertisement')}
                />
              </View>
            </View>
          </ZoomView>
        ) : null}
        {mark?.icon && box.mediaUrl ? (
          <IconView filename={mark.icon} size={mark.size || 24} color={markColor} style={styles.mark} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * Read only while rendering, when the module has been evaluated, so it may stand below the
 * component. The bottom margin is the larger of this and the safe area: an inset of 34 gives 34,
 * an inset of 0 gives 8.
 */
const MARGIN = 8;
const styles = StyleSheet.create({
  fill: { flex: 1 },
  area: { flex: 1, margin: MARGIN, overflow: 'hidden' },
  waiting: { position: 'absolute', left: 0, right: 0, top: '50%', height: 80, marginTop: -40 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  crop: { overflow: 'hidden' },
  mark: { position: 'absolute', left: MARGIN, top: MARGIN },
});
