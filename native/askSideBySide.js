/**
 * Adds Kotlin to the Android application class, ahead of the call that loads React Native, so that
 * the client factory is set by then.
 */
const { withMainApplication } = require('expo/config-plugins');

const place = '    loadReactNative(this)';
const lines = `    // A start looks up a hundred files. By itself, the network client lets only five requests to one server.
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder(this)
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 32 })
        .build()
    }
`;

module.exports = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(place)) throw new Error('The application of the project’s template has changed');
    // The anchor stays in the file, so a second run must look for the lines first.
    if (!contents.includes(lines)) project.modResults.contents = contents.replace(place, () => lines + place);
    return project;
  });
