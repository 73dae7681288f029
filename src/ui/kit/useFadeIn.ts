import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { fadeTo } from './fadeTo';

/** An opacity that comes up once, in the time that the publisher chose for it. Without one, all is there at once. */
export function useFadeIn(): Animated.Value {
  const configuredTime = useConfig('commonGui.animation.fadeInTime') ?? 0;
  const [fadeInTime] = useState(configuredTime);
  const [opacity] = useState(() => new Animated.Value(fadeInTime > 0 ? 0 : 1));

  useEffect(() => {
    if (fadeInTime <= 0) return;
    const fade = fadeTo(opacity, 1, fadeInTime);
    fade.start();
    return () => fade.stop();
  }, [fadeInTime, opacity]);

  return opacity;
}
