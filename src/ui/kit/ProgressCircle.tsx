import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { Circle, Svg } from '@/platform/vector';

type Props = {
  size: number;
  /** Thickness of the line. */
  width: number;
  /** 0 to 1. */
  progress: number;
  tintColor: string;
  backgroundColor?: string;
  backgroundWidth?: number;
  /** Where the line begins, in degrees clockwise from the top. */
  rotation?: number;
  children?: ReactNode;
};

/** A ring that fills up. */
export function ProgressCircle(props: Props) {
  const { size, width, progress, tintColor, backgroundColor, backgroundWidth = 0, rotation = 0, children } = props;
  const radius = (size - Math.max(width, backgroundWidth)) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none' };
  const part = Math.min(Math.max(progress, 0), 1);
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={locale('shell.player.loading')}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(part * 100) }}
      style={[styles.frame, { width: size, height: size }]}
    >
      <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotation - 90}deg` }] }]}>
        <Svg width={size} height={size}>
          {backgroundColor && backgroundWidth > 0 ? (
            <Circle {...ring} stroke={backgroundColor} strokeWidth={backgroundWidth} />
          ) : null}
          <Circle
            {...ring}
            stroke={tintColor}
            strokeWidth={width}
            strokeDasharray={`${length} ${length}`}
            strokeDashoffset={length * (1 - part)}
          />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
