/*
 * Describes one fixed phone with Android 15, German settings and a light colour scheme. The
 * answers are constants, apart from the measures, which are worked out from the size of
 * device.screen. Several modules tell the same facts, such as model, brand and Android version, so
 * a change has to be made in all of them.
 */
import type { Device, NativeSide } from './device';

const listening = { addListener() {}, removeListeners() {} };
/**
 * Android counts 160 dots per inch as scale 1, and 420 / 160 = 2.625: this and DENSITY change
 * together.
 */
const SCALE = 2.625;
const DENSITY = 420;

/** What the phone tells of itself: its model, its screen, its language. */
export function createModel({ screen }: Device): NativeSide {
  const { width, height } = screen.size;
  // The screen's size is in layout units, this is in physical pixels: a width of 400 becomes 400 *
  // 2.625 = 1050.
  const pixels = { width: width * SCALE, height: height * SCALE, scale: SCALE, fontScale: 1, densityDpi: DENSITY };
  return {
    reactNative: {
      PlatformConstants: {
        // Version is the API level that belongs to Release; ExpoDevice below repeats both as
        // platformApiLevel and osVersion.
        getConstants: () => ({
          isTesting: false,
          reactNativeVersion: { major: 0, minor: 85, patch: 3 },
          Version: 35,
          Release: '15',
          Model: 'Pixel 8',
          Brand: 'google',
          Manufacturer: 'Google',
          uiMode: 'normal',
        }),
      },
      DeviceInfo: {
        // Window and screen are equally big, as the app draws edge to edge, behind the system's
        // bars.
        getConstants: () => ({
          Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
          isEdgeToEdge: true,
        }),
      },
      StatusBarManager: {
        getConstants: () => ({ HEIGHT: 24 }),
        setColor() {},
        setTranslucent() {},
        setStyle() {},
        setHidden() {},
      },
      I18nManager: {
        getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }),
        // The analytics library asks for it in an older way.
        localeIdentifier: undefined,
      },
      Appearance: { ...listening, getColorScheme: () => 'light' },
      RNDeviceInfo: {
        ...listening,
        // Names the same model and Android version as the constants above.
        getUserAgent: async () => 'Mozilla/5.0 (Linux; Android 15; Pixel 8) AppleWebKit/537.36 Chrome/131 Mobile',
      },
    },
    expo: {
      ExpoDevice: {
        isDevice: true,
        deviceName: 'Pixel 8',
        deviceType: 1,
        brand: 'google',
        manufacturer: 'Google',
        modelName: 'Pixel 8',
        osName: 'Android',
        osVersion: '15',
        platformApiLevel: 35,
        // Nobody asks for these, but the library reads all that there may be.
        modelId: null,
        designName: null,
        productName: null,
        deviceYearClass: null,
        totalMemory: null,
        supportedCpuArchitectures: null,
        osBuildId: null,
        osInternalBuildId: null,
        osBuildFingerprint: null,
      },
      ExpoApplication: {
        androidId: '4711',
        applicationId: 'org.example.tidegram',
        applicationName: 'Tidegram',
        nativeApplicationVersion: '1',
        nativeBuildVersion: '1',
      },
      ExpoLocalization: {
        getLocales: () => [{ languageTag: 'de-DE', languageCode: 'de', regionCode: 'DE', textDirection: 'ltr' }],
        // This is only what the app is told. The time zone of the Node process, which Date uses,
        // isn't changed by it.
        getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Berlin' }],
      },
      ExpoScreenOrientation: { lockAsync: async () => {} },
      ExpoSystemUI: { setBackgroundColorAsync: async () => {} },
    },
  };
}
