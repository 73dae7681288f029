/** Build values for an app that reads the sample newspaper; without an address, the one that serves the app. */
export const sampleNewspaper = (address = '') => ({
  APP_NAME: 'Morgenglocke',
  REMOTE_CONFIG_URL: `${address}/config/config.json`,
  EPAPER_TEST_URL: `${address}/cache-test-object.html`,
  BEYOND_WORDS_APIKEY: 'morgenglocke',
  BEYOND_WORDS_API_URL: `${address}/sprachdienst`,
  BEYOND_WORDS_PLAYER_URL: `${address}/sprachdienst/player`,
  BEYOND_WORDS_SCRIPT_URL: `${address}/sprachdienst/iframe-helper.js`,
  CONSENT_SCRIPT_URL: `${address}/einwilligung/cmp.js`,
});
