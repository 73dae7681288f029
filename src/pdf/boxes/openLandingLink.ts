import { Linking } from 'react-native';
import { readLandingLink } from '@/foundation/landingLink';
import { applog } from '@/foundation/log/applog';
import type { AppNavigation, WebViewParams } from '@/navigation/routes';

const log = applog.extend('landing');

/** Opens what an ad or a link on a page leads to: a web page inside the app, or the app for its scheme. */
export async function openLandingLink(
  navigation: AppNavigation,
  address: string,
  page: Omit<WebViewParams, 'url'>,
): Promise<void> {
  const link = readLandingLink(address);
  if (link.kind === 'refused') {
    log.warn(`refused to open ${address}`);
  } else if (link.kind === 'web') {
    navigation.navigate('WebViewScreen', { ...page, url: link.url });
  } else {
    try {
      await Linking.openURL(link.url);
      log.info(`opened ${link.url}`);
    } catch (error) {
      log.warn(`could not open ${link.url}: `, error);
    }
  }
}
