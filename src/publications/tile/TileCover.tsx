import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getShadowStyles } from '@/config/look/shadows';
import type { EditionDefinition } from '@/foundation/records/edition';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { NoConnection } from '@/ui/kit/NoConnection';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import type { BannerInfo } from '../picture/chooseBanner';
import { NoCover } from '../picture/NoCover';
import { type PictureProps, PublicationViewImage } from '../picture/PublicationViewImage';
import { PublicationViewImageSimple } from '../picture/PublicationViewImageSimple';
import type { CoverBox, TileLayout } from './coverBox';
import { useEditionIsread } from './editionFlags';
import type { PublicationViewProps } from './tileProps';

export type TileState = Omit<BannerInfo, 'editionIsRead'>;

type Props = Pick<
  PublicationViewProps,
  'editionInfo' | 'config' | 'showProgress' | 'showImage' | 'curPublDate' | 'itemIndex'
> & {
  /** Unset when there is no cover. */
  uri: string | undefined;
  definition: EditionDefinition | undefined;
  layout: TileLayout;
  areaWidth: number;
  box: CoverBox;
  state: TileState;
  onTilePress: (forced: boolean) => void;
};

/** In place of a cover without a height. */
function Waiting({ viewDefault, width }: { viewDefault: PublicationTile['viewDefault']; width: number }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  if (!isOnline) return <NoConnection />;
  if (!viewDefault?.heightFactor) return <ViewWait />;
  const backgroundColor = getConfigBackgroundColor(customColors, viewDefault, scheme);
  return <ViewWait width={width} height={width * viewDefault.heightFactor} backgroundColor={backgroundColor} />;
}

/** What a tile shows below its text rows. */
export function TileCover(props: Props) {
  const { uri, editionInfo: edition, definition, config, layout, areaWidth, box, state } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const fadeInTime = useConfig('commonGui.animation.fadeInTime') ?? 0;
  const banner = useConfig('epaper.banner');
  const isRead = useEditionIsread(edition.uuid);
  const { preview, foldArea, viewDefault, height: heightFraction = 1 } = config;

  const picture: PictureProps = {
    drawCover: (height, contentFit) =>
      uri ? (
        <Image source={uri} contentFit={contentFit} cachePolicy="memory" style={{ width: '100%', height }} alt="" />
      ) : (
        <NoCover title={definition?.title} edition={edition} />
      ),
    box,
    uuid: edition.uuid,
    heightFraction,
    isHorizontal: layout === 'horizontal',
    isLoading: !state.isOnDevice && props.showProgress === true,
  };
  const drawPicture = () => {
    if (fadeInTime < 1 && !foldArea && !banner?.buy) return <PublicationViewImageSimple {...picture} />;
    return (
      <PublicationViewImage
        {...picture}
        foldArea={foldArea}
        info={{ ...state, editionIsRead: isRead }}
        onPreview={banner?.preview ? () => props.onTilePress(true) : undefined}
        pubday={props.curPublDate}
        edition={definition?.name ?? edition.name}
        itemIndex={props.itemIndex}
      />
    );
  };
  const frame = {
    width: box.width,
    height: Math.max(box.height, areaWidth * (viewDefault?.heightFactor || 0), 1),
    marginHorizontal: box.margin,
    backgroundColor: preview?.shadow ? '#fff' : 'transparent',
  };
  return (
    <View style={[styles.frame, frame, getShadowStyles(customColors, preview, scheme)]}>
      {box.imageHeight < 1 ? <Waiting viewDefault={viewDefault} width={areaWidth} /> : null}
      {box.imageHeight >= 1 && props.showImage ? drawPicture() : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center' } });
