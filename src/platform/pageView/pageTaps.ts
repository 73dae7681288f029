import { DeviceEventEmitter } from 'react-native';
import type { PageViewBox, ZarnPDFEvent } from './types';

const NAME = 'ZarnPDF';

export function broadcastPageTap(box: PageViewBox, isMark: boolean): void {
  const event: ZarnPDFEvent = isMark ? { box, openWebview: true } : { box };
  DeviceEventEmitter.emit(NAME, event);
}

/** Hears taps on the boxes of all pages; returns the way to stop. */
export function onPageTap(listener: (event: ZarnPDFEvent) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(NAME, listener);
  return () => subscription.remove();
}
