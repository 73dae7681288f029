import type { ExpoConfig } from 'expo/config';

/** What the app knows of its build. The README explains each; an empty value counts as unset. */
const buildValues = [
  'REMOTE_CONFIG_URL',
  'EPAPER_TEST_URL',
  'VERSION',
  'DEEP_LINKING_SCHEME',
  'ANDROID_APP_ID',
  'APP_NAME',
  'TYPE',
  'GIT_TAG',
  'GENERATION_DATE',
  'YOUTUBE_PLAYER_ANDROID_APIKEY',
  'BEYOND_WORDS_APIKEY',
  'BEYOND_WORDS_API_URL',
  'BEYOND_WORDS_PLAYER_URL',
  'BEYOND_WORDS_SCRIPT_URL',
  'CONSENT_SCRIPT_URL',
  'CONSENT_DOMAIN',
  'HUGO_USER',
  'HUGO_PASSWORD',
  'AUTO_LOGIN_ENABLED',
  'AUTO_LOGIN_USERNAME',
  'AUTO_LOGIN_PASSWORD',
  'ENABLE_TEST_IDS',
  'GOOGLE_SERVICES_FILE',
] as const;

/** Everybody can read what is packed into the app, so a login comes along only where it is used. */
const isLeftOut = (name: string) => name.startsWith('AUTO_LOGIN_') && process.env.AUTO_LOGIN_ENABLED !== 'true';

const given = Object.fromEntries(
  buildValues.flatMap((name) => {
    const value = process.env[name];
    return value && !isLeftOut(name) ? [[name, value]] : [];
  }),
) as Partial<Record<(typeof buildValues)[number], string>>;

/** What only the Android project needs. */
const native = (name: string, standard: string) => process.env[name] || standard;

/** What is seen before the first screen is drawn: the colour of paper, by day and by night. */
const splash = {
  light: native('SPLASH_BACKGROUND', '#f6f3ec'),
  dark: native('SPLASH_BACKGROUND_DARK', '#11181b'),
};
const splashImage = native('SPLASH_IMAGE', './assets/splash.png');
const iconBackground = native('APP_ICON_BACKGROUND', '#0d3b5c');
const monochrome = native('APP_ICON_MONOCHROME', './assets/icon-monochrome.png');

const hasCleverPush = process.env.CLEVERPUSH === 'true';
const takePushMessages: [string, object] = ['./native/takePushMessages.js', { hasCleverPush }];

const config: ExpoConfig = {
  name: given.APP_NAME ?? 'Tidegram',
  slug: 'tidegram',
  version: given.VERSION ?? '2025.12.22',
  scheme: given.DEEP_LINKING_SCHEME ?? 'tidegram',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: native('APP_ICON', './assets/icon.png'),
  android: {
    package: given.ANDROID_APP_ID ?? 'org.example.tidegram',
    versionCode: Number(native('VERSION_CODE', '1')),
    adaptiveIcon: {
      foregroundImage: native('APP_ICON_FOREGROUND', './assets/icon-foreground.png'),
      monochromeImage: monochrome,
      backgroundColor: iconBackground,
    },
    googleServicesFile: given.GOOGLE_SERVICES_FILE,
    // They come with the project's template and the libraries, but the app keeps to its own folder and window.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.ACCESS_WIFI_STATE',
      'com.google.android.finsky.permission.BIND_GET_INSTALL_REFERRER_SERVICE',
    ],
  },
  web: { bundler: 'metro', output: 'single', lang: 'de', favicon: native('APP_ICON', './assets/icon.png') },
  plugins: [
    // Publishers' servers, pictures and printed addresses of advertisers don't all have https.
    ['expo-build-properties', { android: { usesCleartextTraffic: true } }],
    'expo-sqlite',
    ['./native/trimNotificationIcon.js', monochrome],
    ['expo-notifications', { icon: monochrome, color: iconBackground }],
    // Keeps secrets, the database and editions out of the owner's cloud backup.
    'expo-secure-store',
    [
      'expo-splash-screen',
      {
        image: splashImage,
        imageWidth: 200,
        backgroundColor: splash.light,
        dark: { image: splashImage, backgroundColor: splash.dark },
      },
    ],
    './native/keepOrientationOnTablets.js',
    './native/followLinksOnce.js',
    './native/stayOpen.js',
    './native/findTelephones.js',
    './native/askSideBySide.js',
    ...(hasCleverPush ? ['./native/buildCleverPush.js'] : []),
    ...(given.GOOGLE_SERVICES_FILE ? [takePushMessages] : []),
    'expo-video',
    // Without the two "false", the app would ask for the microphone.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
  ],
  experiments: { reactCompiler: true },
  extra: { ...given, SPLASH_BACKGROUND: splash.light, SPLASH_BACKGROUND_DARK: splash.dark },
};

export default config;
