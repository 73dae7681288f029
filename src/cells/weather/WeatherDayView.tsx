/*
 * Draws one day of the forecast as a panel placed absolutely at the rectangle its parent worked
 * out. A thunk turns the day's code into a URL, has the picture stored on the device and answers
 * with the local file, which the component keeps in state. The row of picture and degrees waits
 * for that file, and so does the date in the wide layout. In the compact layout the date stands
 * below the row and shows even without a picture.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import type { WeatherTabConfig } from '@/config/formats/weatherTab';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { getTextElementStyles } from '@/config/look/texts';
import { fetchFontFile } from '@/files/cachedFetch/fetchToFile';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { type DayPlace, isCompact } from './drawerLayout';
import type { ForecastDay } from './weatherFeed';
import { weatherPicture, writeDay, writeDegrees } from './weatherRules';

const log = applog.extend('WeatherView');

/** The file of a day's picture, which is fetched once and then kept. */
const loadIcon =
  (code: string | undefined): AppThunk<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const url = selectGlobalUrl(getState(), weatherPicture(code));
    // No URL means nothing to fetch; the caller gets undefined, the same answer as after a failed
    // fetch, so it handles both alike.
    if (!url) return undefined;
    const result = await fetchFontFile(url, selectRequestSettings(getState()).appName);
    log.info(`load file ${url}: ${result.status}`);
    // Each status other than 'failed' counts as having the file, and its address is worked out
    // from the URL, not taken from the result.
    return result.status === 'failed' ? undefined : buildLocalStaticFileUri(url);
  };

type Props = { data: ForecastDay; config: WeatherTabConfig; rect: DayPlace };

/** A day in the weather drawer. */
export function WeatherDayView({ data, config, rect }: Props) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const compact = isCompact(useDeviceType() === 'phone', rect.width);
  const [icon, setIcon] = useState<string>();

  // The cleanup runs when the code changes or the panel goes. It clears the flag of that run, so a
  // slow answer for an earlier code can't replace the picture of the current one.
  useEffect(() => {
    let isWanted = true;
    void dispatch(loadIcon(data.code)).then((file) => isWanted && setIcon(file));
    return () => {
      isWanted = false;
    };
  }, [dispatch, data.code]);

  // The picture is a square of this edge, and the columns beside it get the same height so that
  // they centre on it. A place 92 high gives 46 when compact, else 73.6.
  const height = compact ? rect.height / 2 : (rect.height * 4) / 5;
  const text = (element: unknown) => getTextElementStyles(customColors, element, scheme, 'red', 12, compact ? 1 : 1.2);
  const date = (format: string) => (
    <Text style={[text(config.date), compact ? styles.dateBelow : styles.date]}>{writeDay(data.date, format)}</Text>
  );
  // A missing temperature becomes an empty text and not "undefined", so the other one keeps its
  // place below the gap.
  const degrees = (value: number | undefined) => (
    <Text style={[text(config.temperature), styles.right]}>{writeDegrees(value, '˚C')}</Text>
  );
  return (
    <View style={[styles.panel, { left: rect.x, top: rect.y, width: rect.width, height: rect.height }]}>
      {icon ? (
        <View style={styles.row}>
          {compact ? null : <View style={[styles.column, { height }]}>{date('ddd, DD.MM.')}</View>}
          <View style={[styles.picture, compact ? null : styles.lower]}>
            <Picture
              source={documents.toUrl(icon)}
              cachePolicy="none"
              contentFit="contain"
              style={{ width: height, maxWidth: '100%', height }}
              accessibilityLabel=""
            />
          </View>
          <View style={[styles.degrees, { height }, compact ? null : styles.inset]}>
            {degrees(data.max)}
            <View style={styles.gap} />
            {degrees(data.min)}
          </View>
        </View>
      ) : null}
      {compact ? date('dd, DD.MM.') : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', marginHorizontal: 16 },
  row: { flexDirection: 'row', paddingTop: 8 },
  column: { justifyContent: 'center' },
  date: { textAlign: 'left', paddingLeft: 8, paddingBottom: 8 },
  dateBelow: { textAlign: 'left', paddingBottom: 8 },
  picture: { flex: 2, minWidth: 0, alignItems: 'center' },
  lower: { marginTop: 10 },
  // The picture gives way to them.
  degrees: { flexGrow: 1, justifyContent: 'center' },
  inset: { paddingRight: 16 },
  gap: { height: 16 },
  right: { textAlign: 'right' },
});
