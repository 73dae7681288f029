/*
 * Stacks up to three configured text rows over the cover area and sizes the cover to the space
 * that remains. The first render has no measurements, so it draws the area empty; the layout then
 * yields `area`, from which `sizeCover` makes the box shared by rows, cover and marks.
 * `CoverMarks` is a sibling of the `Pressable`, not its child, so its preview press does not also
 * open the edition.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import type { MeasuredCover } from '@/download/covers/measureCover';
import type { EditionDefinition } from '@/foundation/records/edition';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import { editionTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { CoverMarks } from '../picture/CoverMarks';
import type { BannerInfo } from '../picture/chooseBanner';
import { PAGE_SHAPE } from '../picture/NoCover';
import type { TilePress } from '../press/useTilePress';
import { PublicationViewDate } from '../rows/PublicationViewDate';
import { PublicationViewDtm } from '../rows/PublicationViewDtm';
import { PublicationViewEdition } from '../rows/PublicationViewEdition';
import { sizeCover, type TileLayout } from './coverBox';
import { useEditionIsread } from './editionFlags';
import { TileCover } from './TileCover';
import type { PublicationViewProps } from './tileProps';

type Props = PublicationViewProps &
  TilePress & {
    /** Unset when there is none to be had. */
    cover: MeasuredCover | undefined;
    definition: EditionDefinition | undefined;
    /**
     * The read mark is left out because this component looks it up itself and adds it when it
     * passes the marks their info.
     */
    state: Omit<BannerInfo, 'editionIsRead'>;
  };

/**
 * In milliseconds: the finger has to rest for five seconds.
 */
const LONG_PRESS = 5000;

function chooseLayout({ fullWidth, isHorizontal, isSingle }: PublicationViewProps): TileLayout {
  // The order settles conflicts: a tile that is both full width and horizontal is laid out as
  // 'fullWidth', and `isSingle` matters when neither of the others is set.
  if (fullWidth) return 'fullWidth';
  if (isHorizontal) return 'horizontal';
  return isSingle ? 'single' : 'grid';
}

/** The text rows and below them the cover, which opens the edition. */
export function TileContent(props: Props) {
  const { editionInfo, config, curPublDate, cover, definition, state, onTilePress } = props;
  const { publicationtitle, editiontitle, pubdaytitle, preview } = config;
  // The favourites may set it to 0, which is as good as nothing.
  const heightFraction = config.height || 1;
  const layout = chooseLayout(props);
  // `measured` has to be spread on the `Pressable` below, as its layout is what fills `area`.
  const { size: area, measured } = useMeasuredSize(layout === 'horizontal' || layout === 'single');
  const shadowRadius = preview?.shadow?.radius ?? 0;
  // Without a cover the page shape stands in, so the tile still gets a box of sensible
  // proportions.
  const sizeRel = cover?.sizeRel ?? PAGE_SHAPE;
  const box = area && sizeCover({ layout, area, sizeRel, shadowRadius, heightFraction });
  // A box without width, as in a space too narrow, draws neither cover nor marks. Testing `area`
  // and `box` here also lets TypeScript treat both as defined wherever `hasCover` holds.
  const hasCover = area !== undefined && box !== undefined && box.width > 0;
  const isRead = useEditionIsread(editionInfo.uuid);
  // Wrapped so that `onTilePress` gets no argument from a row; passing `true` is how the marks ask
  // for the preview. Until the box exists the width is undefined.
  const row = { onOpen: () => onTilePress(), width: box?.width };
  return (
    <View style={[styles.tile, getMarginStyles(config), getPaddingStyles(config)]}>
      {publicationtitle ? <PublicationViewDate {...row} config={publicationtitle} editionInfo={editionInfo} /> : null}
      {editiontitle ? <PublicationViewEdition {...row} config={editiontitle} editionInfo={props.defedition} /> : null}
      {pubdaytitle ? <PublicationViewDtm {...row} config={pubdaytitle} editionInfo={editionInfo} /> : null}
      <View style={styles.area}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${definition?.title ?? editionInfo.name}, ${writeIssueDay(curPublDate)}`}
          delayLongPress={LONG_PRESS}
          onPress={() => onTilePress()}
          onLongPress={props.onTileLongPress}
          style={({ pressed }) => [styles.area, pressed && styles.pressed]}
          {...measured}
          {...editionTestID('item')}
        >
          {hasCover ? (
            <TileCover
              {...props}
              uri={cover?.uri}
              layout={layout}
              areaWidth={area.width}
              box={box}
              heightFraction={heightFraction}
            />
          ) : null}
        </Pressable>
        {hasCover && box.imageHeight >= 1 && props.showImage ? (
          <CoverMarks
            box={box}
            foldArea={config.foldArea}
            info={{ ...state, editionIsRead: isRead }}
            onPreview={() => onTilePress(true)}
            pubday={curPublDate}
            edition={definition?.name ?? editionInfo.name}
            itemIndex={props.itemIndex}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `area` serves both the wrapper and the `Pressable`. Its `flex: 1` makes them fill the height
 * left by the rows, and that height is what gets measured.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, minWidth: 20 },
  area: { flex: 1 },
  pressed: { opacity: 0.8 },
});
