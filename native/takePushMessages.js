/**
 * Declares the app's own push services in the Android manifest, takes out those of the libraries,
 * and adds the native sources and the Firebase dependency to the app's Gradle file. One flag,
 * hasCleverPush, decides in both places, so that the sources compiled fit the libraries present.
 */
const { withAndroidManifest, withAppBuildGradle } = require('expo/config-plugins');

const service = (name, more) => ({ $: { 'android:name': name, ...more } });

/** Android would give Firebase's messages to only one of the libraries that wait for them. */
const libraries = (hasCleverPush) => [
  'expo.modules.notifications.service.ExpoFirebaseMessagingService',
  ...(hasCleverPush ? ['com.cleverpush.service.CleverPushFcmListenerService'] : []),
];

/**
 * Gradle resolves these paths from android/app, so two levels up is the project's root. With
 * CleverPush the folders common and both are compiled, otherwise common and firebase.
 */
const lines = (hasCleverPush) => `
android.sourceSets.main.java.srcDirs '../../native/push/common', '../../native/push/${hasCleverPush ? 'both' : 'firebase'}'
dependencies {
  // The one of expo-notifications.
  implementation 'com.google.firebase:firebase-messaging:25.0.1'
}
`;

/** One service of the app's own takes Firebase's messages, and hands them on. */
module.exports = (config, { hasCleverPush }) => {
  const withServices = withAndroidManifest(config, (project) => {
    const [application] = project.modResults.manifest.application ?? [];
    if (!application) throw new Error('The manifest of the project’s template has changed');
    const receiver = service('org.tidegram.push.PushReceiver', { 'android:exported': 'false' });
    receiver['intent-filter'] = [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }];
    // The libraries' services come from their own manifests, which are merged in during the build;
    // an entry marked remove takes them out there.
    const services = [
      receiver,
      service('org.tidegram.push.PushJob', {
        'android:exported': 'false',
        'android:permission': 'android.permission.BIND_JOB_SERVICE',
      }),
      ...libraries(hasCleverPush).map((name) => service(name, { 'tools:node': 'remove' })),
    ];
    // Entries of the same names, as from an earlier run, give way to the new ones, so none is
    // declared twice.
    const names = services.map(({ $ }) => $['android:name']);
    const others = (application.service ?? []).filter(({ $ }) => !names.includes($['android:name']));
    application.service = [...others, ...services];
    return project;
  });
  return withAppBuildGradle(withServices, (project) => {
    const added = lines(hasCleverPush);
    if (!project.modResults.contents.includes(added)) project.modResults.contents += added;
    return project;
  });
};
