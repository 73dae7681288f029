/*
 * Builds the app's stack from the leading steps that are due, the table of routes, and the grid
 * screens and overlays that the configuration adds. The steps are declared first because a stack
 * without an initial route name starts, by its own rule, on the first screen declared. A step that
 * becomes due later is opened by useLateStep. Every screen passes through one layout, which pads
 * it with ClearOfBars unless it is a transparent modal.
 */
import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import { HeaderBack } from '@/navigation/header/HeaderBack';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import { TGStatusBar } from '@/navigation/header/TGStatusBar';
import { useHeaderColors } from '@/navigation/header/useHeaderColors';
import { navigationRef } from '@/navigation/navigationRef';
import { openRoute } from '@/navigation/openRoute';
import { useAppSelector } from '@/store/hooks';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { ClearOfBars } from './ClearOfBars';
import { chooseOwnScreens } from './chooseOwnScreens';
import { GridScreen } from './gridScreen';
import type { ScreenComponent } from './lazyScreen';
import { returnToOpenScreens } from './returnToOpenScreens';
import { KitPage, rootScreens } from './routes';
import { screenLayout } from './screenLayout';
import { OverlayScreen } from './screens/OverlayScreen';
import { isLeadingStep, type LeadingStep, useLeadingSteps } from './useLeadingSteps';

const Stack = createNativeStackNavigator<ParamListBase, 'StackNavigator'>();

/** Of the screens that stand before the tabs, only those that are due exist. */
const lastingScreens = Object.entries(rootScreens).filter(([name]) => !isLeadingStep(name));

/**
 * Names of leading steps are in here even while those steps aren't due, and KitPage even where it
 * isn't declared. A configured screen can therefore never take a name that the app may need later.
 */
const builtInNames = [...Object.keys(rootScreens), 'KitPage'];

/**
 * The presentation is also the mark by which the layout in RootStack leaves out ClearOfBars, so a
 * change here must keep the two in step.
 */
const overlayOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'fade',
};

/** Every screen takes the parameters of its own route, which the table of routes makes sure of. */
const asScreen = (component: ScreenComponent<never>) => component as ComponentType<object>;

/**
 * The hooks run here, once for each render of the stack, and the function returned only uses their
 * values. The navigator calls it for each screen, where hooks would be out of place.
 */
function useStackOptions() {
  const { background, foreground } = useHeaderColors();
  // Only a configured true takes the line away; a missing value keeps it.
  const hasBorder = useConfig('commonGui.headerButtons.noborder') !== true;
  const isPhone = useDeviceType() === 'phone';
  return ({ navigation, route }: Place): NativeStackNavigationOptions => {
    // A route may have been opened without parameters, and "in" throws on undefined, hence the
    // first test.
    const mainTitle = route.params && 'mainTitle' in route.params ? route.params.mainTitle : undefined;
    // With mainTitle 'Sport' a tablet shows 'Sport' at the back button and a phone gets undefined,
    // as does a mainTitle that isn't a string.
    const title = isPhone || typeof mainTitle !== 'string' ? undefined : mainTitle;
    // The empty title keeps the name of the route out of the header; options of a single screen
    // override these defaults.
    return {
      title: '',
      headerTitle: ({ children }) => <HeaderTitle title={children} />,
      headerTitleAlign: 'center',
      // The first screen of the stack has nothing to go back to and so gets no button.
      headerLeft: ({ canGoBack }) => (canGoBack ? <HeaderBack navigation={navigation} title={title} /> : null),
      headerStyle: { backgroundColor: background },
      headerTintColor: foreground,
      headerShadowVisible: hasBorder,
    };
  };
}
type Place = { navigation: NativeStackNavigationProp<ParamListBase>; route: { name: string; params?: object } };

/** A step that becomes due while the reader is somewhere else comes up there; closed, it leaves them where they were. */
function useLateStep([step]: LeadingStep[]): void {
  // Only the first step counts. When it is done, the next one moves up, the name changes and the
  // effect runs again.
  const name = step?.name;
  useEffect(() => {
    // A step that the stack started on is already among the routes and isn't opened twice. The
    // effect runs after the commit, so the screen for this name has been declared by the time it
    // is opened.
    if (name && navigationRef.isReady() && !navigationRef.getRootState()?.routes.some((route) => route.name === name)) {
      openRoute(navigationRef, name);
    }
  }, [name]);
}

/** All screens, with the tabs at the bottom. */
export function RootStack() {
  const steps = useLeadingSteps();
  const screenOptions = useStackOptions();
  const { gridScreens, overlays } = chooseOwnScreens(useConfig('gridscreens'), useConfig('overlays'), builtInNames);
  // Selected here so that the titles below are worked out again when the translations change.
  const translations = useAppSelector(({ language }) => language.translations);
  useLateStep(steps);
  return (
    <>
      <TGStatusBar />
      <Stack.Navigator
        id="StackNavigator"
        screenOptions={screenOptions}
        screenLayout={({ route, options, children }) =>
          screenLayout({
            children:
              options.presentation === overlayOptions.presentation ? (
                children
              ) : (
                <ClearOfBars route={route.name} hasHeader={options.headerShown !== false}>
                  {children}
                </ClearOfBars>
              ),
          })
        }
        UNSTABLE_router={returnToOpenScreens}
      >
        {steps.map(({ name, params }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={asScreen(rootScreens[name].component)}
            options={rootScreens[name].options}
            initialParams={params}
          />
        ))}
        {lastingScreens.map(([name, { component, title, options, initialParams }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={asScreen(component)}
            options={{ title: title ? locale(title, translations) : '', ...options }}
            initialParams={initialParams}
          />
        ))}
        {KitPage ? <Stack.Screen name="KitPage" component={asScreen(KitPage)} /> : null}
        {gridScreens.map((screen) => (
          <Stack.Screen key={screen.name} name={screen.name} component={asScreen(GridScreen)} initialParams={screen} />
        ))}
        <Stack.Group screenOptions={overlayOptions}>
          {overlays.map((overlay) => (
            <Stack.Screen
              key={overlay.name}
              name={overlay.name}
              component={asScreen(OverlayScreen)}
              initialParams={overlay}
            />
          ))}
        </Stack.Group>
      </Stack.Navigator>
    </>
  );
}
