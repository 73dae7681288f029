const { CLEVERPUSH, GOOGLE_SERVICES_FILE } = process.env;

/** What a publisher doesn't use stays out of the Android app, and with it the permissions and services that it brings. */
const onlyIf = (isUsed) => (isUsed ? {} : { platforms: { android: null } });

module.exports = {
  dependencies: {
    '@react-native-firebase/app': onlyIf(GOOGLE_SERVICES_FILE),
    '@react-native-firebase/analytics': onlyIf(GOOGLE_SERVICES_FILE),
    'cleverpush-react-native': onlyIf(CLEVERPUSH === 'true'),
  },
};
