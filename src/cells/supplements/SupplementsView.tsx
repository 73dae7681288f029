/*
 * Draws one tile of the scrolling list, with a size that follows from the room its parent
 * describes. In a sideways list without square covers, the picture reports its own dimensions once
 * loaded, and the cover is then computed again from them. In other lists the room alone decides.
 * The press area spans cover and title.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import type { SupplementItem } from '@/foundation/records/supplement';
import { useBoxLook } from '@/grid/components/useBoxLook';
import { Picture } from '@/platform/picture';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { getCoverSize, type TileRoom } from './tileLayout';

type Props = {
  supplement: SupplementItem;
  config: SupplementsCellConfig;
  /**
   * The same for all tiles of a list; it also holds the height set aside for the title.
   */
  room: TileRoom;
  openSupplements: (supplement: SupplementItem) => void;
};

/** A supplement in a list: its cover with its title below. */
export function SupplementsView({ supplement, config: { image, title }, room, openSupplements }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Goes last in the styles of the cover's frame, so it wins over the defaults there.
  const look = useBoxLook(image);
  // The id is kept with the dimensions because the list reuses its views: state from one
  // supplement can still be there when the next one is shown.
  const [picture, setPicture] = useState<{ id: string; width: number; height: number }>();
  // Dimensions that belong to another supplement are left out until the new picture has loaded.
  const cover = getCoverSize(room, picture?.id === supplement.id ? picture : undefined);
  // Only here may a cover have a width of its own; otherwise no load handler is set and the state
  // stays empty.
  const isFree = room.isHorizontal && !room.isSquare;
  return (
    <PressArea
      style={{ width: cover.width, height: cover.height + room.titleHeight }}
      accessibilityLabel={supplement.title}
      onPress={() => openSupplements(supplement)}
      {...testID('supplement')}
    >
      <View style={[styles.cover, cover, look]}>
        <Picture
          source={supplement.previewMedium}
          contentFit={room.isSquare ? 'cover' : 'contain'}
          contentPosition="top center"
          cachePolicy="memory-disk"
          recyclingKey={supplement.id}
          style={cover}
          onLoad={
            isFree ? ({ source: { width, height } }) => setPicture({ id: supplement.id, width, height }) : undefined
          }
          accessibilityLabel=""
        />
      </View>
      {title ? (
        <View style={[{ height: room.titleHeight }, getPaddingStyles(title)]}>
          <Text allowFontScaling={false} numberOfLines={1} style={getTextElementStyles(customColors, title, scheme)}>
            {supplement.title}
          </Text>
        </View>
      ) : null}
    </PressArea>
  );
}

/**
 * Clips the picture to its frame. The white shows where a picture does not fill it.
 */
const styles = StyleSheet.create({ cover: { overflow: 'hidden', backgroundColor: '#fff' } });
