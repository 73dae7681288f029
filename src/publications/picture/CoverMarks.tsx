/*
 * Lays the banner and the remove button over a cover, in a box of the cover's size. It reads the
 * configuration to decide which of them to show, and draws nothing where the cover is to stay
 * plain. Both wrapping views pass touches through, so the cover below can still be pressed between
 * the marks.
 */
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { RemoveEditionButton } from '../removal/RemoveEditionButton';
import type { CoverBox } from '../tile/coverBox';
import { BannerView } from './BannerView';
import type { BannerInfo } from './chooseBanner';
import { usePlainPicture } from './usePlainPicture';

type Props = {
  box: CoverBox;
  foldArea: PublicationTile['foldArea'];
  info: BannerInfo;
  /** Makes the banner a button. */
  onPreview: () => void;
  /** Whose files the remove button removes. */
  pubday: string;
  edition: string;
  itemIndex: number | undefined;
};

/** What lies on a cover: how things stand with the edition, and its removal. Beside the cover's own button, not in it. */
export function CoverMarks({ box, foldArea, info, onPreview, pubday, edition, itemIndex }: Props) {
  const fadeInTime = useConfig('commonGui.animation.fadeInTime') ?? 0;
  const banner = useConfig('epaper.banner');
  const removal = useConfig('epaper.removePublication');
  // Comes after the other hooks because an early return must not skip one.
  if (usePlainPicture(foldArea)) return null;
  // The removal needs a configured icon and an edition on the device, while the banner needs its
  // buy picture, even if another kind is shown.
  const { width, height } = box;
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View pointerEvents="box-none" style={{ width, height }}>
        {banner?.buy ? (
          <BannerView
            bannerConfig={banner}
            info={info}
            width={width}
            fadeInTime={fadeInTime}
            onPreview={banner.preview ? onPreview : undefined}
          />
        ) : null}
        {removal?.icon?.name && info.isOnDevice ? (
          <RemoveEditionButton conf={removal} pubday={pubday} edition={edition} width={width} itemIndex={itemIndex} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * Spans the tile's full width and centres the box, which keeps the marks on a cover that is
 * narrower than the tile.
 */
const styles = StyleSheet.create({ place: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' } });
