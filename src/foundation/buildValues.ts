import { buildExtra } from '@/platform/buildExtra';
import { pageOrigin } from '@/platform/origin';

const APP_IDENTIFIER = 'org.example.tidegram';
const CONSENT_SCRIPT = 'https://cdn.opencmp.net/tcf-v2/cmp-stub-latest.js';
const CONFIGURATION_HOST = 'https://config.example.org';

function read(name: string): string | undefined {
  const value = buildExtra()[name];
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/** In the browser a build may name its servers by a path, so that the same build runs on any address. */
const absolute = (address: string) => (address.startsWith('/') ? pageOrigin() + address : address);

export const getEnvRemoteConfigUrl = () =>
  absolute(read('REMOTE_CONFIG_URL') ?? `${CONFIGURATION_HOST}/Tidegram/Store/2025_12/config.json`);
/** Whoever reaches the configuration is online. The built-in page is for builds that name neither. */
export const getEnvEpaperTestUrl = () =>
  absolute(
    read('EPAPER_TEST_URL') ?? read('REMOTE_CONFIG_URL') ?? `${CONFIGURATION_HOST}/Tidegram/cache-test-object.html`,
  );
export const getEnvVersion = () => read('VERSION') ?? '2025.12.22';
export const getEnvDeepLinkingScheme = () => read('DEEP_LINKING_SCHEME') ?? 'tidegram';
export const getEnvApplicationIdentifier = () => read('ANDROID_APP_ID') ?? APP_IDENTIFIER;
export const getEnvAppName = () => read('APP_NAME') ?? 'Tidegram';
/** Shown from the first moment on, until the configuration names a colour. */
export const getEnvSplashBackground = (isDark: boolean) =>
  read(isDark ? 'SPLASH_BACKGROUND_DARK' : 'SPLASH_BACKGROUND');
export const getEnvGitTag = () => read('GIT_TAG') ?? 'local';
export const getEnvGenerationDate = () => read('GENERATION_DATE') ?? '2025-12-11';
export const getEnvType = () => read('TYPE') ?? 'Product';
/** @public The embedded player does without it. */
export const getEnvYoutubePlayerAndroidApikey = () => read('YOUTUBE_PLAYER_ANDROID_APIKEY') ?? '';
export const getBeyondWordsApikey = () => read('BEYOND_WORDS_APIKEY');

/** Where the speech service answers, keeps its players and the script for their frame; unset unless all are known. */
export function getBeyondWordsAddresses(): { api: string; player: string; script: string } | undefined {
  const [api, player, script] = ['API', 'PLAYER', 'SCRIPT'].map((name) => read(`BEYOND_WORDS_${name}_URL`));
  return api && player && script
    ? { api: absolute(api), player: absolute(player), script: absolute(script) }
    : undefined;
}

/** The consent platform's script, and the domain under which its page runs unless the publisher names one. */
export const getConsentScript = () => absolute(read('CONSENT_SCRIPT_URL') ?? CONSENT_SCRIPT);
export const getConsentDomain = () => read('CONSENT_DOMAIN') ?? 'app.example.org';

export const getEnvHugoUser = () => read('HUGO_USER');
export const getEnvHugoPassword = () => read('HUGO_PASSWORD');
export const areTestIdsEnabled = () => read('ENABLE_TEST_IDS') === 'true';

/** Credentials with which a test build logs itself in. */
export function getEnvAutoLogin(): { username: string; password: string } | undefined {
  const username = read('AUTO_LOGIN_USERNAME');
  const password = read('AUTO_LOGIN_PASSWORD');
  return read('AUTO_LOGIN_ENABLED') === 'true' && username && password ? { username, password } : undefined;
}
