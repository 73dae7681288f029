/** What a publisher doesn't use stays out of the Android app, and with it the permissions and services that it brings. */
const onlyWith = (value) => (process.env[value] ? {} : { platforms: { android: null } });

module.exports = {
  dependencies: {
    '@react-native-firebase/app': onlyWith('GOOGLE_SERVICES_FILE'),
    '@react-native-firebase/analytics': onlyWith('GOOGLE_SERVICES_FILE'),
    'cleverpush-react-native': onlyWith('CLEVERPUSH'),
  },
};
