/*
 * Stands in for the native animation driver: no view moves, and only a node's last value and the
 * end of an animation count. Starting an animation sets a timer and keeps an end function under
 * the animation's id. The timer or a stop calls that function, whichever comes first. Node values
 * live in one map that creating, setting, reading and ending share.
 */
import type { NativeSide } from './device';

type End = (result: { finished: boolean; value?: number }) => void;
type Animation = { frames?: number[]; toValue?: number };

const FRAME = 16;

/** Calls that say what an animation moves. No view moves here. */
const silent = [
  ...['startOperationBatch', 'finishOperationBatch', 'dropAnimatedNode', 'restoreDefaultValues'],
  ...['connectAnimatedNodes', 'disconnectAnimatedNodes', 'connectAnimatedNodeToView', 'disconnectAnimatedNodeFromView'],
  ...['addAnimatedEventToView', 'removeAnimatedEventFromView', 'addListener', 'removeListeners'],
  ...['startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue'],
];

/** Animations that the native side runs (`NativeAnimatedModule.kt`): each ends when its time is over. */
export function createAnimations(): NativeSide {
  const values = new Map<number, number | undefined>();
  const ends = new Map<number, (isFinished: boolean) => void>();
  const setValue = (node: number, value?: number) => void values.set(node, value);
  return {
    reactNative: {
      NativeAnimatedModule: {
        ...Object.fromEntries(silent.map((name) => [name, () => {}])),
        queueAndExecuteBatchedOperations: undefined,
        createAnimatedNode: (node: number, { value }: { value?: number }) => setValue(node, value),
        setAnimatedNodeValue: setValue,
        // A node that is unknown or has no value reads as 0.
        getValue: (node: number, tell: (value: number) => void) => tell(values.get(node) ?? 0),
        startAnimatingNode(id: number, node: number, { frames = [], toValue }: Animation, tell: End) {
          const end = (finished: boolean) => {
            clearTimeout(timer);
            // Only the call that still finds the id goes on, so tell runs at most once for a
            // start.
            if (!ends.delete(id)) return;
            // A stop leaves the value as it was; nothing in between is worked out.
            if (finished) setValue(node, toValue);
            tell({ finished, value: values.get(node) });
          };
          // 30 frames take 30 * 16 = 480 ms. Without frames the delay is minimal, but end still
          // runs in a later turn, when ends already holds the id.
          const timer = setTimeout(end, frames.length * FRAME, true).unref();
          ends.set(id, end);
        },
        stopAnimation: (id: number) => ends.get(id)?.(false),
      },
    },
  };
}
