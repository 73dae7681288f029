const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android would end the activity for these, and the reader would be back on the front page. */
const changes = ['fontScale', 'density', 'locale', 'layoutDirection'];

/** The activity takes changes of the phone's text size, display size and language itself, as it takes turning. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...changes])].join('|');
    return project;
  });
