/*
 * Plays the part of native views that report by themselves: insets, a screen's appearance, a
 * picture's loading. The function made here gets views one by one, finds their events by the
 * view's name and sends them a turn later. What it told last is kept by tag, so it holds across
 * the new versions that React makes of a view.
 */
import { pictureSize } from '../native/pictures';
import type { Size } from './screen';
import type { View } from './view';

type Event = [type: string, payload?: object];

/** The address of a view's picture. */
function pictureOf({ props }: View): string | undefined {
  const sources = [props.source, props.src].flat() as ({ uri?: string } | undefined)[];
  return sources.find((source) => source?.uri)?.uri;
}

/** What native views tell by themselves as soon as they are on the screen. Every picture loads. */
const events: Record<string, (view: View, size: Size) => Event[]> = {
  RNCSafeAreaProvider: (_view, size) => [
    ['topInsetsChange', { insets: { top: 24, bottom: 24, left: 0, right: 0 }, frame: { x: 0, y: 0, ...size } }],
  ],
  RNSScreen: () => [['topWillAppear'], ['topAppear']],
  RCTImageView: (view) => {
    const uri = pictureOf(view);
    return uri ? [['topLoad', { source: { uri, ...pictureSize } }], ['topLoadEnd']] : [];
  },
  ViewManagerAdapter_ExpoImage: (view) => {
    const url = pictureOf(view);
    return url ? [['topLoad', { cacheType: 'none', source: { url, ...pictureSize } }], ['topDisplay']] : [];
  },
};

/** Tells each of them once. */
export function createFirstEvents(size: Size, send: (view: View, ...event: Event) => void) {
  const told = new Map<number, string>();
  return (view: View) => {
    // The picture's address is part of the mark: a view that changes its picture tells of the
    // loading again, while a new version with the same picture stays silent.
    const about = events[view.name] && `${view.tag} ${pictureOf(view)}`;
    if (!about || told.get(view.tag) === about) return;
    told.set(view.tag, about);
    setImmediate(() => {
      for (const event of events[view.name]?.(view, size) ?? []) send(view, ...event);
    });
  };
}
