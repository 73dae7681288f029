/*
 * Goes back if the navigation object has somewhere to go, and otherwise logs an error and stays
 * put.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { applog } from '@/foundation/log/applog';

const log = applog.extend('navigation');

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

export function headerGoBack(navigation: Navigation): void {
  if (navigation.canGoBack()) navigation.goBack();
  else log.error('cannot go back !!!');
}
