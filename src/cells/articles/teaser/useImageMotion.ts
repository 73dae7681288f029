/*
 * Drives the scale of a teaser's picture through one Animated.Value that lives as long as the
 * component. One effect starts the motion when there is a file and the configuration asks for it,
 * and its cleanup resets the scale. A second effect stops it when the screen loses focus or the
 * app goes to the background.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { useAppState } from '@/ui/device/AppStateProvider';

const log = applog.extend('ArticleImage');

const zoom = (scale: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(scale, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });

type Picture = { file: string | false | undefined; isMoving: boolean; index: number; pagename: string };

/**
 * The scale of a picture that moves as the publisher has configured. Once the reader has looked away the picture rests,
 * until there is another one.
 */
export function useImageMotion({ file, isMoving, index, pagename }: Picture): Animated.Value {
  const motion = useConfig('commonGui.animation.imageMove');
  const [scale] = useState(() => new Animated.Value(1));
  const isFocused = useIsFocused();
  const isWatched = useAppState() !== 'background' && isFocused;

  // As an effect event this reads the current configuration, page name and index without making
  // them reasons to restart.
  const start = useEffectEvent(() => {
    const value = motion?.value || 1.2;
    const duration = motion?.duration || 1000;
    log.debug(`start image motion: ${motion?.mode} ${pagename} ${index}`);
    // With the defaults, scaleIn grows once from 1 to 1.2 in a second and stays there; scale goes
    // there and back in two seconds, over and over.
    if (motion?.mode === 'scaleIn') zoom(scale, value, duration).start();
    else Animated.loop(Animated.sequence([zoom(scale, value, duration), zoom(scale, 1, duration)])).start();
  });
  const stop = useEffectEvent(() => {
    log.debug(`stop image motion: ${index}`);
    scale.stopAnimation();
    scale.setValue(1);
  });

  useEffect(() => {
    if (!file || !isMoving || (motion?.mode !== 'scale' && motion?.mode !== 'scaleIn')) return;
    // The cleanup clears the timer, so a picture that is replaced before the timer fires never
    // begins to move.
    const timer = setTimeout(() => start());
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [file, isMoving, motion]);

  useEffect(() => {
    if (!isWatched) stop();
  }, [isWatched]);

  return scale;
}
