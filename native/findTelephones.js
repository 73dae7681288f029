const { withAndroidManifest } = require('expo/config-plugins');

/** Else Android answers that no app takes telephone numbers. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intent = [
      { action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }], data: [{ $: { 'android:scheme': 'tel' } }] },
    ];
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return project;
  });
