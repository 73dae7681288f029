/*
 * Lays supplements out in a list of groups: side by side in a row when the list scrolls down,
 * stacked in a column when it scrolls sideways. The cell is measured first, and its size and the
 * settings become one description of the room, from which every tile takes its size. Nothing is
 * listed until that is known. The direction is the key of the list, so a change of direction
 * builds a new one.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import type { SupplementItem } from '@/foundation/records/supplement';
import { ScrollButtons } from '@/ui/kit/ScrollButtons';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useScrollPlace } from '@/ui/kit/useScrollPlace';
import { SupplementsView } from './SupplementsView';
import { getColumnGap, getTitleHeight, type TileRoom, toColumns } from './tileLayout';

type Props = {
  supplements: SupplementItem[];
  config: SupplementsCellConfig;
  openSupplements: (supplement: SupplementItem) => void;
};

/** Supplements in a list that scrolls down in columns, or sideways. */
export function SupplementsScrollview({ supplements, config, openSupplements }: Props) {
  const { scrollview, image } = config;
  // Without settings the list scrolls sideways with one supplement in each group.
  const { direction, scrollButtons } = scrollview ?? {};
  // Zero counts as unset and gives 20 as well.
  const space = config.space || 20;
  // A group needs at least one supplement, so zero or less is raised to 1.
  const elements = Math.max(scrollview?.elements ?? 1, 1);
  const isHorizontal = direction !== 'vertical';
  const { size, measured } = useMeasuredSize();
  // Shared with the scroll buttons, which move this list. One item of it is a whole group.
  const list = useRef<FlashListRef<SupplementItem[]>>(null);
  // Buttons exist only for sideways scrolling, and only when enabled is exactly true.
  const hasButtons = isHorizontal && scrollButtons?.enabled === true;
  // Ties the list and its buttons together: one part of the result goes to each.
  const place = useScrollPlace(hasButtons);

  // A missing image ratio counts as square here, whereas the carousel wants the word itself.
  const room: TileRoom | undefined = size && {
    cell: size,
    isHorizontal,
    elements,
    space,
    titleHeight: getTitleHeight(config.title),
    isSquare: !image?.ratio || image.ratio === 'square',
  };
  // Matters only for rows. Half of it stands at either end, so a gap of 20 leaves 10 at the edges.
  const gap = room && getColumnGap(room);
  return (
    <View {...measured} style={styles.fill}>
      {room ? (
        <FlashList
          key={direction}
          ref={list}
          data={toColumns(supplements, elements)}
          extraData={[config, room]}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item: group }) => (
            <View style={isHorizontal ? { gap: space } : [styles.row, { gap, paddingHorizontal: (gap ?? 0) / 2 }]}>
              {group.map((supplement, index) => (
                <SupplementsView
                  // biome-ignore lint/suspicious/noArrayIndexKey: feeds give several supplements the same id
                  key={index}
                  supplement={supplement}
                  config={config}
                  room={room}
                  openSupplements={openSupplements}
                />
              ))}
            </View>
          )}
          ItemSeparatorComponent={() => <View style={{ width: space, height: space }} />}
          horizontal={isHorizontal}
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          drawDistance={500}
          {...place.list}
        />
      ) : null}
      {size && hasButtons ? (
        <ScrollButtons config={scrollButtons} scrollView={list} contDims={size} {...place.buttons} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, row: { flexDirection: 'row' } });
