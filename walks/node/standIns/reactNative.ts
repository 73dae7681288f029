import { useSyncExternalStore } from 'react';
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
