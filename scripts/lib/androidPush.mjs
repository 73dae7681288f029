/*
 * Checks how a generated project receives push messages, from its manifest, its Gradle files and
 * the sources of its linked packages, all read as text. checkPush collects the services that would
 * take Firebase's messages, the Kotlin added from outside and the replacements that find nothing,
 * then holds them against the push services that the build values switch on. It returns the names
 * of the broken rules, or an empty list.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const MESSAGES = 'com.google.firebase.MESSAGING_EVENT';

/** Comes from a repository that the project's folder doesn't have. */
const CLEVERPUSH = `<service android:name="com.cleverpush.service.CleverPushFcmListenerService">${MESSAGES}</service>`;

/**
 * A service closed by /> has no content and so takes no messages. The whole element is kept
 * because its attributes are looked at later; the s flag lets the content span several lines.
 */
const servicesOf = (manifest) =>
  [...manifest.matchAll(/<service\s[^>]*android:name="([^"]+)"[^>]*?(?:\/>|>(.*?)<\/service>)/gs)].map(
    ([element, name, content = '']) => ({ name, element, takesMessages: content.includes(MESSAGES) }),
  );

/** The services that wait for Firebase's messages, of which Android chooses one. */
function listReceivers(services, packages) {
  const manifests = [...packages.values()].map((folder) => join(folder, 'src/main/AndroidManifest.xml'));
  const brought = manifests.filter(existsSync).map((file) => readFileSync(file, 'utf8'));
  if (packages.has('cleverpush-react-native')) brought.push(CLEVERPUSH);
  // The app's manifest can remove a library's service. Names are compared by their end, since a
  // library may write a short one like .Receiver where the app writes it in full.
  const removed = services.filter(({ element }) => element.includes('tools:node="remove"')).map(({ name }) => name);
  return [...services, ...brought.flatMap(servicesOf)]
    .filter(({ name, takesMessages }) => takesMessages && !removed.some((full) => full.endsWith(name)))
    .map(({ name }) => name);
}

/** The Kotlin that the app's build takes from outside of its folder. */
function readAddedSources(app, gradle) {
  const folders = [...gradle.matchAll(/^android\.sourceSets\.main\.java\.srcDirs (.*)$/gm)].flatMap(([, list]) =>
    [...list.matchAll(/'([^']+)'/g)].map(([, folder]) => join(app, folder)),
  );
  return folders
    .flatMap((folder) => readdirSync(folder).map((file) => readFileSync(join(folder, file), 'utf8')))
    .join();
}

/** What our build file of CleverPush's package wants to change in its sources, and doesn't find there. */
function listLostMends(build, package_) {
  const folder = join(package_, 'src/main/java');
  const files = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.java'));
  const sources = files.map((file) => readFileSync(join(folder, file), 'utf8')).join();
  // Takes the first argument of each .replace in the Gradle file. Replacing a text that the
  // sources lack changes nothing and raises no error, so it would go unnoticed.
  return [...build.matchAll(/\.replace\('([^']+)'/g)].map(([, text]) => text).filter((text) => !sources.includes(text));
}

/** What is wrong with how a generated project takes push messages, with the push services of its build values. */
export function checkPush({ app, read, manifest, gradle, packages, firebase }, { hasFirebase, hasCleverPush }) {
  const services = servicesOf(manifest);
  const receivers = listReceivers(services, packages);
  const sources = readAddedSources(app, gradle);
  // Keeps the last part of the name: org.tidegram.push.PushReceiver becomes PushReceiver, the
  // class to look for in the Kotlin sources.
  const own = services.flatMap(({ name }) => (name.startsWith('org.tidegram.push.') ? [name.split('.').at(-1)] : []));
  const cleverPush = packages.get('cleverpush-react-native');
  const lost = cleverPush ? listLostMends(read('../native/cleverpush.gradle'), cleverPush) : [];
  const job = services.find(({ name }) => name.endsWith('.PushJob'));
  // Where a value is compared with hasFirebase or hasCleverPush, a part that is there without its
  // push service is as much a fault as one that is missing.
  const rules = {
    'the parts of Firebase don’t fit': packages.has('@react-native-firebase/app') === hasFirebase,
    'the parts of CleverPush don’t fit':
      (cleverPush !== undefined) === hasCleverPush &&
      read('settings.gradle').includes('native/cleverpush.gradle') === hasCleverPush,
    'Google hears of readers before the app asks for it': firebase.analytics_auto_collection_enabled === false,
    [`Firebase’s messages go to ${receivers}`]: hasFirebase
      ? receivers.join() === 'org.tidegram.push.PushReceiver'
      : !receivers.some((name) => name.startsWith('org.tidegram.')),
    'issues have no job that holds the app': (job?.element.includes('BIND_JOB_SERVICE') ?? false) === hasFirebase,
    [`there is not one Kotlin class for each of ${own}`]: own.every(
      (name) => sources.match(new RegExp(`^class ${name}\\b`, 'gm'))?.length === 1,
    ),
    [`CleverPush’s package has no ${lost}`]: lost.length === 0,
    'CleverPush gets none of its messages':
      sources.includes('CleverPushFcmListenerService') === (hasFirebase && hasCleverPush),
  };
  return Object.keys(rules).filter((fault) => !rules[fault]);
}
