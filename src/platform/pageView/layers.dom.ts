import type { Rect } from '../pageDrawing/geometry';
import { onScreen, type Zoom } from './zoom';

/** Something that lies on the pages and moves with them. */
export type Layer = {
  element: HTMLElement;
  /** Its place at zoom 1. */
  place: Rect;
  /** The zoom at which the element has its own size. Without it, it keeps this size at every zoom. */
  drawnAt?: number;
};

const depths = { picture: '0', detail: '1', mark: '2' };

export function styleLayer(element: HTMLElement, depth: keyof typeof depths, width: number, height: number): void {
  Object.assign(element.style, {
    position: 'absolute',
    left: '0',
    top: '0',
    width: `${width}px`,
    height: `${height}px`,
    transformOrigin: '0 0',
    willChange: 'transform',
    pointerEvents: 'none',
    zIndex: depths[depth],
  });
}

/** Whole pixels of the screen, so that letters stay sharp. */
export function placeLayer({ element, place, drawnAt }: Layer, at: Zoom, density: number): void {
  const { x, y } = onScreen(place, at);
  const [left, top] = [x, y].map((value) => Math.round(value * density) / density);
  const scale = drawnAt === undefined ? 1 : at.zoom / drawnAt;
  element.style.transform = `translate(${left}px, ${top}px) scale(${scale})`;
}
