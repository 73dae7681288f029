/*
 * Answers the calls by which React Native and Expo reach the screen, and leaves the work to
 * device.screen and device.webViews. What a test couldn't see anyway, such as vibration, touch
 * sounds or the splash screen, does nothing or gives a fixed answer. Alerts open no dialog: their
 * text goes to the phone's log.
 */
import type { Device, NativeSide } from './device';
import { getViewConfig } from './expoViews';

type Alert = { title: string; message: string };

/** What draws the screens and takes the touches. */
export function createInterface(device: Device): NativeSide {
  const { screen } = device;
  const insets = { top: 24, bottom: 24, left: 0, right: 0 };
  // The insets lie inside this frame: a height of 800 leaves 800 - 24 - 24 = 752 between them. The
  // top one equals the HEIGHT of StatusBarManager in model.ts, so change both together.
  const frame = { x: 0, y: 0, ...screen.size };
  return {
    globals: {
      nativeFabricUIManager: screen.uiManager,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      __nativeComponentRegistry__hasComponent: () => true,
    },
    reactNative: {
      NativeDOMCxx: {
        ...screen.measuring,
        setNativeProps() {},
        linkRootNode: (surface: number) => screen.rootOf(surface),
      },
      RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame } }) },
      RNSModule: {},
      RNCWebViewModule: { isFileUploadSupported: async () => true },
      Vibration: { vibrate() {} },
      DialogManagerAndroid: {
        getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1 }),
        // The callbacks that React Native passes along are not taken, so no button of an alert is
        // ever pressed.
        showAlert: ({ title, message }: Alert) => device.phone.log.push(`Alert: ${title} ${message}`),
      },
      SoundManager: { playTouchSound() {} },
      RNGestureHandlerModule: { install: () => true },
    },
    expo: {
      ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide() {} },
      ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
      ExpoFontUtils: {},
      ExpoAsset: { downloadAsync: async (url: string) => url },
      ExpoDomWebViewModule: {
        ViewPrototypes: {
          ExpoDomWebViewModule: {
            // The view itself is `this`; its nativeTag tells which web page runs the script.
            async injectJavaScript(this: { nativeTag: number }, script: string) {
              await device.webViews.run(this.nativeTag, script);
            },
          },
        },
      },
      ExpoImage: { ViewPrototypes: {}, Image: class {} },
    },
    expoGlobals: { getViewConfig },
  };
}
