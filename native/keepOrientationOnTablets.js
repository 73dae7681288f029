const { withAndroidManifest } = require('expo/config-plugins');

const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** From Android 16 on, tablets would otherwise ignore in which orientations the publisher shows the app. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const [application] = project.modResults.manifest.application ?? [];
    if (application) application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return project;
  });
