import { useId } from 'react';
import { processColor, StyleSheet } from 'react-native';
import { Defs, Rect, Stop, Svg, LinearGradient as SvgGradient } from 'react-native-svg';

/** Android draws a stop without its colour's own opacity, so the two are given apart. */
function toStop(color: string): { stopColor: string; stopOpacity: number } {
  const argb = processColor(color);
  if (typeof argb !== 'number') return { stopColor: color, stopOpacity: 1 };
  const rgb = (argb & 0xffffff).toString(16).padStart(6, '0');
  return { stopColor: `#${rgb}`, stopOpacity: (argb >>> 24) / 255 };
}

/** Fills its parent with the colours, from top to bottom. */
export function LinearGradient({ colors }: { colors: readonly string[] }) {
  const id = useId();
  return (
    <Svg style={styles.fill} width="100%" height="100%" pointerEvents="none" aria-hidden>
      <Defs>
        <SvgGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {colors.map((color, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a stop is its place
            <Stop key={index} offset={index / Math.max(colors.length - 1, 1)} {...toStop(color)} />
          ))}
        </SvgGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
