/*
 * Shows a drawer that rests at the bottom edge with only its tab in sight and slides up on a tap.
 * Opening mounts the content and starts loading the weather; shutting unmounts the content once
 * the slide has ended. A ref holds the direction last asked for, while the state tells whether the
 * content is mounted, so the two differ during the way down. The loaded days are matched by index
 * with the places from placeDays.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { WeatherTabConfig } from '@/config/formats/weatherTab';
import { getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFile } from '@/foundation/paths';
import { locale } from '@/foundation/texts/locale';
import { useAskUntilAnswered } from '@/navigation/useAskUntilAnswered';
import { measureImage } from '@/platform/imageSize';
import { Picture } from '@/platform/picture';
import { useAppDispatch } from '@/store/hooks';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { useToday } from '@/ui/device/useToday';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useStoredPicture } from '@/ui/look/useStaticPicture';
import { placeDays } from './drawerLayout';
import { loadWeather } from './loadWeather';
import { WeatherDayView } from './WeatherDayView';
import type { WeatherFeed } from './weatherFeed';

const log = applog.extend('WeatherView');

/**
 * The drawer's full height, of which the tab's height stays visible at rest. With a tab of 50 it
 * hangs 132 below the edge.
 */
const HEIGHT = 182;
/**
 * Milliseconds for the way in either direction.
 */
const SLIDE = 600;

/** How wide the drawer's picture is at its height; undefined while that isn't known, or there is no picture. */
function usePictureWidth(address: string | undefined): number | undefined {
  // The address is kept with the width, so a measurement is used only for the picture it belongs
  // to. A picture of 800 by 364 gives a width of 400. If measuring fails, the width stays
  // undefined and the drawer isn't drawn.
  const [measured, setMeasured] = useState<{ address: string; width: number }>();
  useEffect(() => {
    if (!address) return;
    measureImage(address).then(
      ({ width, height }) => setMeasured({ address, width: (width / height) * HEIGHT }),
      (error) => log.error(`The picture of the drawer can't be read: ${address} `, error),
    );
  }, [address]);
  return measured && measured.address === address ? measured.width : undefined;
}

/**
 * The weather, loaded each time the drawer opens, and anew when it is open on another day; the last one stays until
 * then. False when it can't be had.
 */
function useDrawerWeather(url: string | undefined, isOpen: boolean): WeatherFeed | false | undefined {
  const dispatch = useAppDispatch();
  const today = useToday();
  // Undefined until a first answer, false after a failure with nothing to show, else the feed.
  const [weather, setWeather] = useState<WeatherFeed | false>();
  // The returned value tells whether the question is settled. A shut drawer or a missing URL needs
  // no answer and gives true; a failed load gives false. Such a failure never replaces weather
  // already shown, and an answer that comes after isOver turns true is not stored.
  useAskUntilAnswered('load the weather', [isOpen, url, today], async (isOver) => {
    if (!isOpen || !url) return true;
    const loaded = await dispatch(loadWeather(url));
    if (!isOver()) setWeather((shown) => loaded || shown || false);
    return loaded !== false;
  });
  return weather;
}

/** A drawer at the bottom of a screen, which a tap on its tab pulls out. */
export function WeatherView({ config }: { config: WeatherTabConfig }) {
  const { imagename, buttonSize, url } = config;
  const isPhone = useDeviceType() === 'phone';
  const picture = useStoredPicture(buildLocalStaticFile(isPhone ? imagename?.phone : imagename?.tablet));
  const width = usePictureWidth(picture);
  const screen = useWindowDimensions();
  // The initialiser makes one animated value for the life of the component; a new one on a later
  // render would lose the drawer's position.
  const [offset] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(false);
  // A ref changes at once, so a second tap before the next render still reverses the direction.
  // isOpen can't serve for this, as it stays true until the drawer is fully shut.
  const isPulledOut = useRef(false);
  const weather = useDrawerWeather(url, isOpen);
  const tab = { width: buttonSize?.width || 100, height: buttonSize?.height || 50 };

  const slide = () => {
    isPulledOut.current = !isPulledOut.current;
    const isOpening = isPulledOut.current;
    if (isOpening) {
      log.info('open weatherView.');
      // Set before the slide begins, so that the content is there on the way up and loading starts
      // right away.
      setIsOpen(true);
    }
    // Opening moves the drawer by the part that hangs below: 50 - 182 = -132. Starting this
    // animation stops one still running on the same value, whose callback then gets finished as
    // false. The web has no native driver.
    Animated.timing(offset, {
      toValue: isOpening ? tab.height - HEIGHT : 0,
      duration: SLIDE,
      easing: Easing.ease,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      // Its content goes when it is shut, and stays when it was pulled out again on the way.
      if (isOpening || !finished) return;
      log.info('closed weatherView.');
      setIsOpen(false);
    });
  };

  // Must stay below the hooks, which have to run on each render, even while the picture or its
  // width is unknown.
  if (!picture || !width) return null;
  // The frame cuts off what hangs below the edge, and "box-none" lets touches through to the
  // screen beneath. The press area comes last so that it lies above the picture and the content.
  return (
    <View style={styles.frame} pointerEvents="box-none">
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.drawer,
          { width: screen.width, bottom: tab.height - HEIGHT, transform: [{ translateY: offset }] },
        ]}
      >
        <Picture source={picture} contentFit="contain" style={[styles.picture, { width }]} accessibilityLabel="" />
        {isOpen ? <Content config={config} weather={weather} isPhone={isPhone} width={screen.width} /> : null}
        <PressArea
          style={[styles.tab, { width: tab.width }]}
          accessibilityLabel={locale('weather.weatherTitle')}
          accessibilityState={{ expanded: isOpen }}
          onPress={slide}
          {...buttonTestID('weather_drawer')}
        />
      </Animated.View>
    </View>
  );
}

type ContentProps = {
  config: WeatherTabConfig;
  weather: WeatherFeed | false | undefined;
  isPhone: boolean;
  width: number;
};

/**
 * Undefined has to be ruled out before the test for a failure, since both are falsy: while loading
 * nothing is shown, and only false brings the message.
 */
function Content({ config, weather, isPhone, width }: ContentProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { city, distance, buttonSize } = config;
  const text = (size: number) => getTextElementStyles(customColors, city, scheme, 'red', size, isPhone ? 1 : 1.2);
  if (weather === undefined) return null;
  if (!weather) {
    return <Text style={[text(10), styles.failure]}>{locale('global.noweatherdata')}</Text>;
  }
  const room = { width, height: HEIGHT };
  // On a screen 400 wide with the default distance and tab, three days get places of 112 by 92. A
  // distance of 0 counts as unset and gives 16.
  const places = placeDays(weather.days.length, room, distance || 16, buttonSize?.height || 50);
  return (
    <View style={styles.content} pointerEvents="none">
      {city && weather.city ? <Text style={[getPaddingStyles(city), text(12)]}>{weather.city}</Text> : null}
      <View>
        {weather.days.map((day, index) => {
          const rect = places[index];
          // biome-ignore lint/suspicious/noArrayIndexKey: a panel is its place
          return rect ? <WeatherDayView key={index} data={day} config={config} rect={rect} /> : null;
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  drawer: { position: 'absolute', right: 0, height: HEIGHT },
  picture: { position: 'absolute', top: 0, right: 0, height: HEIGHT },
  tab: { position: 'absolute', top: 0, right: 0, height: HEIGHT },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
  failure: { textAlign: 'center', paddingTop: HEIGHT / 2 },
});
