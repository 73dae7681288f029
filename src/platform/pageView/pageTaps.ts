import { DeviceEventEmitter } from 'react-native';
import type { ZarnPDFEvent } from './types';

const NAME = 'ZarnPDF';

export const broadcastPageTap = (event: ZarnPDFEvent): void => DeviceEventEmitter.emit(NAME, event);

/** Hears taps on the boxes of all pages; returns the way to stop. */
export function onPageTap(listener: (event: ZarnPDFEvent) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(NAME, listener);
  return () => subscription.remove();
}
