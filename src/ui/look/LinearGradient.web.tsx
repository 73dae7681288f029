import type { CSSProperties } from 'react';

/** The browser's own gradient costs less than an SVG and leaves no seams. */
export function LinearGradient({ colors }: { colors: readonly string[] }) {
  const stops = colors.length === 1 ? [colors[0], colors[0]] : colors;
  return <div aria-hidden style={{ ...fill, backgroundImage: `linear-gradient(${stops.join(', ')})` }} />;
}

const fill: CSSProperties = { position: 'absolute', inset: 0, pointerEvents: 'none' };
