import type { Font } from '../type/metrics';
import type { Box } from '../types';

/** From top to bottom; `y1` and `y2` are where the colours are pure. */
export type Gradient = { from: string; to: string; y1: number; y2: number };

export type TextMark = {
  kind: 'text';
  text: string;
  /** Left end, middle or right end, as `align` says. */
  x: number;
  /** Baseline */
  y: number;
  font: Font;
  size: number;
  color: string;
  align?: 'left' | 'center' | 'right';
  /** Stretches the spaces until the line is this wide. */
  fill?: number;
};

/** `d` is an SVG path. */
export type PathMark = {
  kind: 'path';
  d: string;
  fill?: string | Gradient;
  stroke?: string;
  lineWidth?: number;
  opacity?: number;
};

/** Own coordinates from the box's top left, cut off at its edges. */
export type GroupMark = {
  kind: 'group';
  box: Box;
  scale: number /** Called when painted; measuring a page needs no pictures. */;
  draw: () => Mark[];
};

export type LinkMark = { kind: 'link'; box: Box; url: string };

/** What a page or a picture consists of. Both painters, PDF and pixels, draw the same marks. */
export type Mark = TextMark | PathMark | GroupMark | LinkMark;

const short = (value: number): number => Math.round(value * 100) / 100;

export const rect = (x: number, y: number, width: number, height: number): string =>
  `M${short(x)} ${short(y)}h${short(width)}v${short(height)}h${short(-width)}z`;

export const circle = (x: number, y: number, r: number, ry = r): string =>
  `M${short(x - r)} ${short(y)}a${short(r)} ${short(ry)} 0 1 1 ${short(2 * r)} 0a${short(r)} ${short(ry)} 0 1 1 ${short(-2 * r)} 0z`;

export const polygon = (...points: [number, number][]): string =>
  `M${points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}z`;

export const line = (...points: [number, number][]): string =>
  `M${points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}`;
