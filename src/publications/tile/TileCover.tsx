/*
 * Draws the cover part of a publication tile: a frame sized from the given box, holding either a
 * placeholder or one of two picture views. A box whose image height is below 1 leads to Waiting,
 * which tells a missing connection from a cover that is still to come. Otherwise the cover is
 * drawn, provided showImage is set, and both views get the same picture props. The flags that the
 * store keeps under the edition's uuid decide whether a download is shown.
 */
import { StyleSheet, View } from 'react-native';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getShadowStyles } from '@/config/look/shadows';
import type { EditionDefinition } from '@/foundation/records/edition';
import { Picture } from '@/platform/picture';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { NoConnection } from '@/ui/kit/NoConnection';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { NoCover } from '../picture/NoCover';
import { type PictureProps, PublicationViewImage } from '../picture/PublicationViewImage';
import { PublicationViewImageSimple } from '../picture/PublicationViewImageSimple';
import { usePlainPicture } from '../picture/usePlainPicture';
import type { CoverBox, TileLayout } from './coverBox';
import { useEditionInfilesystem, useEditionLoaded } from './editionFlags';
import type { PublicationViewProps } from './tileProps';

type Props = Pick<PublicationViewProps, 'editionInfo' | 'config' | 'showProgress' | 'showImage'> & {
  /** Unset when there is no cover. */
  uri: string | undefined;
  definition: EditionDefinition | undefined;
  layout: TileLayout;
  areaWidth: number;
  box: CoverBox;
  /** The share of the cover's height that is to be seen. */
  heightFraction: number;
};

/** In place of a cover without a height. */
function Waiting({ viewDefault, width }: { viewDefault: PublicationTile['viewDefault']; width: number }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Reachability that is not known yet counts as offline, so NoConnection also shows until the
  // network is confirmed.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  if (!isOnline) return <NoConnection />;
  if (!viewDefault?.heightFactor) return <ViewWait />;
  const backgroundColor = getConfigBackgroundColor(customColors, viewDefault, scheme);
  // With a width of 300 and a heightFactor of 1.4 this is 420 high, the same product that
  // TileCover takes as the least height of its frame.
  return <ViewWait width={width} height={width * viewDefault.heightFactor} backgroundColor={backgroundColor} />;
}

/** What a tile shows below its text rows. */
export function TileCover(props: Props) {
  const { uri, editionInfo: edition, definition, config, layout, areaWidth, box, heightFraction } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { preview, foldArea, viewDefault } = config;
  const isLoaded = useEditionLoaded(edition.uuid);
  // Not before it was looked up: a stored edition's cover would show a download for a moment at each start.
  const isMissing = useEditionInfilesystem(edition.uuid) === false && !isLoaded;

  // Height and fit are left to the picture view, which passes them to drawCover. Without a uri
  // both are ignored and NoCover stands in.
  const picture: PictureProps = {
    drawCover: (height, contentFit) =>
      uri ? (
        <Picture
          source={uri}
          contentFit={contentFit}
          cachePolicy="memory"
          style={{ width: '100%', height }}
          accessibilityLabel=""
        />
      ) : (
        <NoCover title={definition?.title} edition={edition} />
      ),
    box,
    uuid: edition.uuid,
    heightFraction,
    isHorizontal: layout === 'horizontal',
    isLoading: isMissing && props.showProgress === true,
  };
  const isPlain = usePlainPicture(foldArea);
  // The frame is never lower than the placeholder, nor than 1: a box height of 0 with an areaWidth
  // of 300 and a heightFactor of 1.4 gives 420, and without a factor it gives 1.
  const frame = {
    width: box.width,
    height: Math.max(box.height, areaWidth * (viewDefault?.heightFactor || 0), 1),
    marginHorizontal: box.margin,
    backgroundColor: preview?.shadow ? '#fff' : 'transparent',
  };
  // With showImage off the frame keeps its size and shadow but has no picture; Waiting still
  // appears in it when the cover has no height.
  return (
    <View style={[styles.frame, frame, getShadowStyles(customColors, preview, scheme)]}>
      {box.imageHeight < 1 ? <Waiting viewDefault={viewDefault} width={areaWidth} /> : null}
      {box.imageHeight < 1 || !props.showImage ? null : isPlain ? (
        <PublicationViewImageSimple {...picture} />
      ) : (
        <PublicationViewImage {...picture} foldArea={foldArea} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center' } });
