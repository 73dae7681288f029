import type { Shape } from './shapes';

const SIDE = 96;

/** A black icon on nothing; the app gives it the colour it needs. */
export async function drawIcon(shape: Shape): Promise<Uint8Array> {
  const { createCanvas, Path2D } = await import('@napi-rs/canvas');
  const canvas = createCanvas(SIDE, SIDE);
  const context = canvas.getContext('2d');
  context.scale(SIDE / 24, SIDE / 24);
  context.lineWidth = 1.7;
  context.lineCap = 'round';
  context.lineJoin = 'round';
  const { lines, filled } = typeof shape === 'string' ? { lines: shape, filled: undefined } : shape;
  if (filled) context.fill(new Path2D(filled));
  if (lines) context.stroke(new Path2D(lines));
  return canvas.encode('png');
}
