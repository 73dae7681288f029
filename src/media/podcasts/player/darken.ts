/*
 * Turns a colour into red, green and blue, from there into hue, saturation and lightness, and
 * writes it back as hsla with less lightness. White lowered by 10 points becomes hsla(0, 0%, 90%,
 * 1).
 */
import { processColor } from 'react-native';

/** The colour with its lightness lowered by some percentage points; one that can't be read stays. */
export function darken(color: string, points: number): string {
  const value = processColor(color);
  if (typeof value !== 'number') return color;
  // The number holds alpha in its top byte, then red, green and blue. It can be negative on
  // Android, hence the unsigned shift.
  const [alpha = 0, red = 0, green = 0, blue = 0] = [24, 16, 8, 0].map((shift) => ((value >>> shift) & 255) / 255);
  const [low, high] = [Math.min(red, green, blue), Math.max(red, green, blue)];
  const lightness = (low + high) / 2;
  const range = high - low;
  // Greys have no range; white and black would even divide zero by zero.
  const saturation = range === 0 ? 0 : range / (1 - Math.abs(2 * lightness - 1));
  let hue = 0;
  if (range > 0) {
    // Adding 6 before the remainder keeps the hue from going negative: -1 becomes 5, which is 300
    // degrees.
    if (high === red) hue = ((green - blue) / range + 6) % 6;
    else if (high === green) hue = (blue - red) / range + 2;
    else hue = (red - green) / range + 4;
  }
  const percent = (part: number) => `${Math.round(part * 1000) / 10}%`;
  // Stops at black when less lightness is left than should be taken.
  const darker = Math.max(lightness - points / 100, 0);
  return `hsla(${Math.round(hue * 60)}, ${percent(saturation)}, ${percent(darker)}, ${alpha})`;
}
