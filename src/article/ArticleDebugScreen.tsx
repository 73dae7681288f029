/*
 * Shows the source of an article as a formatted page, or a description of the stored record when
 * the document can't be had. An effect dispatches loadSource, whose result is either a page or a
 * text, and the kind decides between a web view and selectable text. The effect runs again when
 * the connection changes, so a screen opened offline can still get the document later.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchTextFile } from '@/files/cachedFetch/fetchDocument';
import { withoutTicket } from '@/files/withoutTicket';
import { applog } from '@/foundation/log/applog';
import type { ArticleObject } from '@/foundation/records/article';
import { locale } from '@/foundation/texts/locale';
import { HeaderBack } from '@/navigation/header/HeaderBack';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import {
  useListingLabelColor,
  useListingNavigationLabelColor,
  useListingNavigationLabelFontsize,
} from '@/ui/look/listingColors';
import { describeRecord, formatHTML, sourcePage } from './source/formatHTML';

const log = applog.extend('ArticleDebugScreen');

type Source = { page: string } | { text: string };

/** The document behind the article's address, else what the device has of it. */
const loadSource =
  (url: string, data: ArticleObject, online: boolean): AppThunk<Promise<Source>> =>
  async (_dispatch, getState) => {
    const begin = Date.now();
    // online and force come after the spread and so outweigh the same entries in the request
    // settings.
    const result = await fetchTextFile(url, { ...selectRequestSettings(getState()), online, force: true });
    // Empty content counts as missing too and leads to the record.
    if (!result.content) return { text: describeRecord(data) };
    const seconds = (Date.now() - begin) / 1000;
    log.info(`url: ${await withoutTicket(url)} loaded, status=${result.status}, time used=${seconds} secs.`);
    return { page: sourcePage(formatHTML(result.content)) };
  };

/** The source of an article, for the publisher's developers. */
export function ArticleDebugScreen({ navigation, route }: ScreenProps<'ArticleDebugScreen'>) {
  const { url, data } = route.params;
  const dispatch = useAppDispatch();
  const network = useNetInfo();
  // A state that isn't known yet counts as offline.
  const isOnline = network?.isInternetReachable === true;
  const isPhone = useDeviceType() === 'phone';
  const fontSize = useListingNavigationLabelFontsize();
  const color = useListingNavigationLabelColor();
  const textColor = useListingLabelColor();
  const [source, setSource] = useState<Source>();

  // A layout effect, so that the title and back button are in place before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: locale('article.debug'),
      headerTitle: ({ children }: { children: string }) => <Text style={{ fontSize, color }}>{children}</Text>,
      headerLeft: () => <HeaderBack navigation={navigation} title={isPhone ? undefined : locale('article.title')} />,
    });
  }, [navigation, fontSize, color, isPhone]);

  useEffect(() => {
    if (!url) return;
    // The document stays when the network goes.
    const keepPage = (found: Source) => setSource((known) => (known && 'page' in known ? known : found));
    void dispatch(loadSource(url, data, isOnline)).then(keepPage);
  }, [dispatch, url, data, isOnline]);

  // Without an address the effect loads nothing, so waiting would never end; the screen stays
  // empty instead.
  if (!source) return url ? <ViewWait /> : null;
  if ('page' in source) {
    // Scripts are off, so the page that sourcePage builds has to work without them.
    return <ZarnWebView source={{ html: source.page }} javaScriptEnabled={false} style={styles.page} />;
  }
  return (
    <ScrollView contentContainerStyle={styles.text}>
      <Text selectable style={{ color: textColor }}>
        {source.text}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, text: { padding: 12 } });
