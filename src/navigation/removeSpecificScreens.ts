import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { getTopNavigation } from './getTopNavigation';

type Goto = { name: string; params?: object };
type Options = { screensToRemove: string[]; navigation: NavigationProp<ParamListBase>; goto?: Goto };

/** Takes all screens of these names off the stack and puts `goto` on top. The last screen is never taken away. */
export function removeSpecificScreens({ screensToRemove, navigation, goto }: Options): void {
  getTopNavigation(navigation).dispatch((state) => {
    const kept: Goto[] = state.routes.filter(({ name }) => !screensToRemove.includes(name));
    const routes = goto ? [...kept, goto] : kept.length ? kept : state.routes.slice(0, 1);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
