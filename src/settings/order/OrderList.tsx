/*
 * Draws rows of a fixed height that can be dragged by a handle, moved by single steps or switched.
 * While a drag runs, the entries keep their order: the dragged row follows the finger through an
 * animated offset, and the rows it passes shift by one row height. The move is reported when the
 * gesture ends, and the parent must then pass the reordered entries back. The drag is held both in
 * state, for drawing, and in a ref, for the gesture callbacks.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { TGSwitch } from '@/ui/kit/TGSwitch';
import { settingsTestID } from '@/ui/kit/testIds';
import { useListingIconColor, useListingItemBgndColor, useListingLabelColor } from '@/ui/look/listingColors';
import { useMoveKeys } from './useMoveKeys';

/**
 * Distances are turned into places with this number, so each row must really be this high; the
 * styles below take it from here.
 */
const ROW_HEIGHT = 40;

type Entry = { name?: string; visible: boolean };

type Props = {
  entries: readonly Entry[];
  onToggle: (index: number) => void;
  onMove: (from: number, to: number) => void;
  /** The page around must hold still meanwhile. */
  onDrag: (isDragging: boolean) => void;
};

/**
 * Both are indexes into the entries: where the row was picked up, and where it would land if it
 * were dropped now.
 */
type Drag = { from: number; to: number };

/** How far a row makes way for the one that is dragged past it. */
function shiftOf(index: number, drag: Drag | undefined): number {
  if (!drag || index === drag.from) return 0;
  // Dragged from 0 to 2, rows 1 and 2 go up by 40 each, which opens the gap at place 2.
  if (index > drag.from && index <= drag.to) return -ROW_HEIGHT;
  if (index < drag.from && index >= drag.to) return ROW_HEIGHT;
  return 0;
}

/** Rows that can be switched off and brought into another order, by their handles or with the arrow keys. */
export function OrderList({ entries, onToggle, onMove, onDrag }: Props) {
  // The compiler takes what a gesture does for part of the drawing.
  'use no memo';
  // Made once by the initialiser, so that the same value goes on moving the row through the
  // renders during a drag.
  const [offset] = useState(() => new Animated.Value(0));
  const [drag, setDrag] = useState<Drag>();
  // The same drag as in the state, but up to date at once: a callback from an earlier render would
  // still see that render's state.
  const current = useRef<Drag>(undefined);
  /** Where the finger came down: what it has moved before the gesture is recognised counts too. */
  const origin = useRef(0);
  const last = entries.length - 1;

  const follow = (next: Drag | undefined) => {
    const known = current.current;
    // The finger reports far more movements than changes of place; without this check each one
    // would render the list again.
    if (known?.from === next?.from && known?.to === next?.to) return;
    current.current = next;
    setDrag(next);
  };
  const begin = (from: number) => {
    offset.setValue(0);
    follow({ from, to: from });
    onDrag(true);
  };
  const drop = () => {
    const dragged = current.current;
    // A touch can be finalised without ever having started a drag; then there is nothing to drop.
    if (!dragged) return;
    follow(undefined);
    offset.setValue(0);
    onDrag(false);
    // A row let go at its own place changes nothing, so the parent isn't told.
    if (dragged.to !== dragged.from) onMove(dragged.from, dragged.to);
  };
  const handleGesture = (from: number) =>
    Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .shouldCancelWhenOutside(false)
      .onBegin(({ absoluteY }) => {
        origin.current = absoluteY;
      })
      .onStart(() => begin(from))
      .onUpdate(({ absoluteY }) => {
        const way = absoluteY - origin.current;
        offset.setValue(way);
        // Half a row is enough for the next place: from 1, a way of 65 gives round(65 / 40) = 2
        // and so place 3. The bounds keep a finger beyond the list at its first or last place.
        follow({ from, to: Math.min(Math.max(from + Math.round(way / ROW_HEIGHT), 0), last) });
      })
      .onFinalize(drop);

  return (
    <View style={{ height: entries.length * ROW_HEIGHT }}>
      {entries.map((entry, index) => {
        const isDragged = drag?.from === index;
        return (
          <Animated.View
            key={entry.name}
            style={[
              styles.place,
              {
                transform: isDragged
                  ? [{ translateY: offset }, { scaleY: 1.1 }]
                  : [{ translateY: shiftOf(index, drag) }],
              },
              isDragged && styles.dragged,
            ]}
          >
            <Row
              entry={entry}
              place={{ min: 1, max: last + 1, now: index + 1 }}
              gesture={handleGesture(index)}
              onToggle={() => onToggle(index)}
              onStep={(step) => {
                // Steps beyond either end are dropped here. A target of -1 must not get through,
                // as `splice` counts negative places from the end.
                const to = index + step;
                if (to >= 0 && to <= last) onMove(index, to);
              }}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}

type RowProps = {
  entry: Entry;
  /**
   * Counted from 1 for assistive technology, unlike the indexes: the third of five rows has `now`
   * 3 and `max` 5.
   */
  place: { min: number; max: number; now: number };
  gesture: ReturnType<typeof Gesture.Pan>;
  onToggle: () => void;
  /**
   * -1 is one place up, 1 is one place down.
   */
  onStep: (step: 1 | -1) => void;
};

function Row({ entry, place, gesture, onToggle, onStep }: RowProps) {
  const backgroundColor = useListingItemBgndColor();
  const color = useListingLabelColor();
  const iconColor = useListingIconColor('gray');
  const keys = useMoveKeys(onStep);
  const { name = '', visible } = entry;
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <TGSwitch
        label={name}
        value={visible}
        scale={0.7}
        onChange={onToggle}
        {...settingsTestID(`order_switch_${name}`)}
      />
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
      <GestureDetector gesture={gesture}>
        <View
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={`${locale('shell.move')}: ${name}`}
          accessibilityValue={place}
          aria-valuenow={place.now}
          aria-valuemin={place.min}
          aria-valuemax={place.max}
          style={styles.handle}
          {...keys}
          {...settingsTestID(`order_handle_${name}`)}
        >
          {/* Browsers would drag the picture away instead of the row. */}
          <View style={styles.icon}>
            <IconViewConfig name="bars" size={15} color={iconColor} />
          </View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: ROW_HEIGHT, justifyContent: 'center' },
  dragged: { zIndex: 1, elevation: 4 },
  bar: { height: 32, borderRadius: 4, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: 16, marginLeft: 8 },
  handle: { width: 48, height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  icon: { pointerEvents: 'none' },
});
