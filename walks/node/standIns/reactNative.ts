import { type ReactElement, useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

const upright = { width: 412, height: 915 };
const across = { width: 915, height: 412 };
let size = upright;
const changes = createListeners<void>();

export const useWindowDimensions = () => useSyncExternalStore(changes.add, () => size);

export function turnDevice(): void {
  size = size === upright ? across : upright;
  changes.tell();
}

type Measured = { onLayout?: (event: { nativeEvent: { layout: typeof size } }) => void };

/** What the ref of a view holds. Each has all of the screen, and hears of that a moment after it was drawn. */
export function createNode({ props }: ReactElement<Measured>) {
  queueMicrotask(() => props.onLayout?.({ nativeEvent: { layout: size } }));
  return { getBoundingClientRect: () => size, scrollTo() {}, scrollToIndex() {} };
}

// Nobody sees them: it is enough that they are there, and can be touched.
export const ActivityIndicator = 'ActivityIndicator';
export const FlatList = 'FlatList';
export const Modal = 'Modal';
export const Pressable = 'Pressable';
export const RefreshControl = 'RefreshControl';
export const ScrollView = 'ScrollView';
export const Text = 'Text';
export const View = 'View';

/** Moves at once. */
export const Animated = {
  View: 'View',
  Value: class {
    setValue() {}
    interpolate() {
      return this;
    }
  },
  timing: () => ({ start() {}, stop() {} }),
};

export const DeviceEventEmitter = { addListener: () => ({ remove() {} }), emit() {} };
export const Linking = { openURL: async () => {} };
export const Platform = { OS: 'android' };
export const processColor = () => 0;
export const StyleSheet = { create: <Styles>(styles: Styles) => styles, absoluteFill: {}, hairlineWidth: 1 };
