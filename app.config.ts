import type { ExpoConfig } from 'expo/config';

/** What is fixed when the app is built. The README explains each; an empty value counts as unset. */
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
  'HUGO_USER',
  'HUGO_PASSWORD',
  'AUTO_LOGIN_ENABLED',
  'AUTO_LOGIN_USERNAME',
  'AUTO_LOGIN_PASSWORD',
  'ENABLE_TEST_IDS',
] as const;

const given = Object.fromEntries(
  buildValues.flatMap((name) => {
    const value = process.env[name];
    return value ? [[name, value]] : [];
  }),
) as Partial<Record<(typeof buildValues)[number], string>>;

const config: ExpoConfig = {
  name: given.APP_NAME ?? 'Tidegram',
  slug: 'tidegram',
  version: given.VERSION ?? '2025.12.22',
  scheme: given.DEEP_LINKING_SCHEME ?? 'tidegram',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: { package: given.ANDROID_APP_ID ?? 'org.example.tidegram' },
  web: { bundler: 'metro', output: 'single', lang: 'de' },
  plugins: [
    // Publishers' servers, pictures and printed addresses of advertisers don't all have https.
    ['expo-build-properties', { android: { usesCleartextTraffic: true } }],
    'expo-sqlite',
    'expo-notifications',
    'expo-video',
    // Without the two "false", the app would ask for the microphone.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
  ],
  experiments: { reactCompiler: true },
  extra: given,
};

export default config;
