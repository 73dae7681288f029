/*
 * Passes the route on to WebViewScreen with the address from useGlobalUrl as its only param, or an
 * empty string without one.
 */
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { TabScreenProps } from '@/navigation/routes';
import { WebViewScreen } from '../screens/WebViewScreen';

/** A web page as a tab. */
export function WebViewTab({ navigation, route }: TabScreenProps) {
  const url = useGlobalUrl(route.params.url) ?? '';
  return <WebViewScreen navigation={navigation} route={{ ...route, params: { url } }} />;
}
