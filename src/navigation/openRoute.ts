import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

/** Opens a route that the configuration names. A name that no route has opens nothing. */
export function openRoute(navigation: Navigation, name: string, params?: object): void {
  navigation.dispatch(CommonActions.navigate(name, params));
}
