import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Linking } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { followAppLink } from '@/navigation/followAppLink';
import { openRoute } from '@/navigation/openRoute';
import { isAppLink } from '@/navigation/readLink';
import type { WebViewParams } from '@/navigation/routes';

const log = applog.extend('grid');

/** Opens what a reader has pressed inside a page. Whatever is neither a page nor an address to write to or call is dropped. */
export function openPage(navigation: NavigationProp<ParamListBase>, page: WebViewParams): void {
  if (isAppLink(page.url)) followAppLink(page.url);
  else if (/^https?:\/\//i.test(page.url)) openRoute(navigation, 'WebViewScreen', page);
  else if (/^(mailto|tel|sms):/i.test(page.url)) {
    Linking.openURL(page.url).catch((error: unknown) => log.warn('link not opened: ', error));
  }
}
