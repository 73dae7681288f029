import { setBackgroundColorAsync } from 'expo-system-ui';
import type { DressWindow } from './types';

/** Seen for a moment when the device is turned or the keyboard closes. Android draws its dialogs itself. */
export const dressWindow: DressWindow = ({ background }) => void setBackgroundColorAsync(background).catch(() => {});
