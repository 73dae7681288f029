/*
 * Generates the app's native Android project four times in a temporary folder under dist, each
 * time with other build values, and reads the result as text to find what is wrong with it. Each
 * round runs Expo's prebuild, gathers the manifest, the Gradle file, the linked packages and the
 * icon's height into one object, and hands it to the checks here and to checkPush. A check returns
 * the names of its broken rules, which become lines of the output and turn the exit code to 1. The
 * rounds share one folder, so they run one after the other.
 */
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join, relative } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { checkPush } from './androidPush.mjs';
import { root } from './install.mjs';
import { bin, run } from './run.mjs';

/** What the app may do on a device. Whoever needs another permission adds it here. */
const permissions = [
  'ACCESS_NETWORK_STATE',
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'POST_NOTIFICATIONS',
  'RECEIVE_BOOT_COMPLETED',
  'VIBRATE',
];

/** Build values of a publisher who uses everything. */
const values = {
  VERSION_CODE: '4711',
  DEEP_LINKING_SCHEME: 'morgenglocke',
  ANDROID_APP_ID: 'org.example.morgenglocke',
  GOOGLE_SERVICES_FILE: './google-services.json',
  CLEVERPUSH: 'true',
};

const matches = (text, pattern) => [...text.matchAll(pattern)].map((match) => match[1]);

/** The packages whose native part a build of the project takes in, with the folders of these parts. */
async function linkedPackages(project, env) {
  const link = (command) =>
    run('node', [bin('expo-modules-autolinking'), command, '--platform', 'android', '--json'], {
      env,
      folder: project,
    });
  const [packages, modules] = await Promise.all([link('react-native-config'), link('resolve')]);
  // run joins both output streams, so whatever is printed ahead of the JSON is cut off at the
  // first brace.
  const parse = ({ output }) => JSON.parse(output.slice(output.indexOf('{')));
  // Modules of the second list come later and replace an entry of the same name; of a package with
  // several projects, the last folder stays.
  return new Map([
    ...Object.entries(parse(packages).dependencies).map(([name, { platforms }]) => [name, platforms.android.sourceDir]),
    ...parse(modules).modules.flatMap(({ packageName, projects = [] }) =>
      projects.map(({ sourceDir }) => [packageName, sourceDir]),
    ),
  ]);
}

/** Libraries bring permissions of their own, which the app can refuse. */
function permissionsOf(manifest, packages) {
  // The lookahead passes over a permission that the same tag removes, provided that tools:node
  // stands after the name. Names with a prefix other than android.permission are not counted.
  const pattern = /<uses-permission[^>]*android:name="android\.permission\.(\w+)"(?![^>]*tools:node="remove")/g;
  const refused = matches(manifest, /<uses-permission[^>]*android\.permission\.(\w+)"[^>]*tools:node="remove"/g);
  const brought = [...packages.values()].flatMap((folder) => {
    const file = join(folder, 'src/main/AndroidManifest.xml');
    return existsSync(file) ? matches(readFileSync(file, 'utf8'), pattern) : [];
  });
  // A refusal in the app's manifest strikes out the permission whoever brings it. checkPlain
  // compares the sorted result with the list at the top as one text, so that list has to stay
  // alphabetical.
  return [...new Set([...matches(manifest, pattern), ...brought])].filter((name) => !refused.includes(name)).sort();
}

/** How much of a picture's height is drawn on; 1 is all of it. */
async function measureDrawing(file) {
  const picture = await loadImage(file);
  const { width, height } = picture;
  const context = createCanvas(width, height).getContext('2d');
  context.drawImage(picture, 0, 0);
  // Each pixel has four bytes, red, green, blue and alpha, so places 3, 7, 11 and so on tell
  // whether anything in the row is visible.
  const isDrawn = (row) =>
    context.getImageData(0, row, width, 1).data.some((value, place) => place % 4 === 3 && value > 0);
  // Counts the rows with a drawing, without empty ones between them: 80 of 96 rows give 0.83,
  // which passes the limit of 0.8 in checkPlain, and 72 give 0.75, which doesn't.
  return Array.from({ length: height }, (_, row) => row).filter(isDrawn).length / height;
}

/** Generates the native project in a folder and reads what the checks look at. */
async function generate(project, template, env) {
  // --clean discards the android folder of the round before, so nothing of its build values is
  // left over.
  const args = ['prebuild', project, '-p', 'android', '--no-install', '--clean', '--template', template];
  const made = await run(bin('expo'), args, { env });
  // Paths start at the android folder. A missing file reads as empty text, so a rule that looks
  // for something in it fails by name instead of throwing.
  const read = (file) => {
    const path = join(project, 'android', file);
    return existsSync(path) ? readFileSync(path, 'utf8') : '';
  };
  return {
    output: made.output,
    isMade: made.code === 0,
    app: join(project, 'android/app'),
    read,
    manifest: read('app/src/main/AndroidManifest.xml'),
    gradle: read('app/build.gradle'),
    packages: await linkedPackages(project, env),
    iconHeight: await measureDrawing(
      join(project, 'android/app/src/main/res/drawable-xxxhdpi/notification_icon.png'),
    ).catch(() => 0),
    // Where the libraries of Google's look for it.
    firebase: JSON.parse(read('../firebase.json') || '{}')['react-native'] ?? {},
  };
}

/** What is wrong with the project as it is without any build value. */
function checkPlain({ isMade, read, manifest, gradle, packages, iconHeight }) {
  const found = permissionsOf(manifest, packages).join(' ');
  const activity = read('app/src/main/java/org/example/tidegram/MainActivity.kt');
  const [changes = ''] = matches(manifest, /android:configChanges="([^"]*)"/g);
  // Each key is the message for a fault, each value whether the project is free of it; the return
  // below keeps the keys whose value is false.
  const rules = {
    'it could not be generated': isMade,
    'it is another app': gradle.includes("applicationId 'org.example.tidegram'"),
    'plain http is refused': manifest.includes('android:usesCleartextTraffic="true"'),
    [`permissions are ${found}`]: found === permissions.join(' '),
    'secrets and editions go into the cloud backup':
      /android:dataExtractionRules=/.test(manifest) && /android:fullBackupContent=/.test(manifest),
    'links of the app are not its own': manifest.includes('<data android:scheme="tidegram"/>'),
    'tablets turn as they like': manifest.includes('PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'),
    'old links are followed again': activity.includes('if (savedInstanceState != null'),
    'links are lost when Android has ended the app': activity.includes('setIntent(intent)'),
    'readers lose their place when the text size or language changes': ['orientation', 'fontScale', 'locale'].every(
      (change) => changes.split('|').includes(change),
    ),
    'a start asks for five files at a time': read('app/src/main/java/org/example/tidegram/MainApplication.kt').includes(
      'maxRequestsPerHost',
    ),
    'there is no icon': read('app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml').includes('foreground'),
    'the splash screen is the template’s': read('app/src/main/res/values/styles.xml').includes('windowSplashScreen'),
    'new editions can not be announced': packages.has('picturenotification'),
    'files can not be given to other apps': packages.has('handover'),
    'the icon of notifications is smaller than other apps’': iconHeight > 0.8,
    'it wants a file of Google’s': !gradle.includes('google-services'),
  };
  return Object.keys(rules).filter((fault) => !rules[fault]);
}

/** The same for one with all of them. */
function checkFull({ isMade, read, manifest, gradle }) {
  const rules = {
    'it could not be generated': isMade,
    'the version code is not the given one': gradle.includes(`versionCode ${values.VERSION_CODE}`),
    'it has another name': gradle.includes(`applicationId '${values.ANDROID_APP_ID}'`),
    'it follows other links': manifest.includes(`<data android:scheme="${values.DEEP_LINKING_SCHEME}"/>`),
    'Google’s file is not used': gradle.includes('google-services') && read('app/google-services.json') !== '',
  };
  return Object.keys(rules).filter((fault) => !rules[fault]);
}

/**
 * Generates the native project from the configuration in a folder aside, without and with a publisher's build values, and
 * reads whether it is right. Compiling it needs an Android SDK and is left to a machine that has one.
 */
export async function checkAndroidProject() {
  mkdirSync(join(root, 'dist'), { recursive: true });
  const work = mkdtempSync(join(root, 'dist', 'android-project-'));
  try {
    const inputs = [
      'package.json',
      'app.config.ts',
      'react-native.config.js',
      'firebase.json',
      'index.ts',
      'tsconfig.json',
    ];
    for (const name of [...inputs, 'assets', 'native']) cpSync(join(root, name), join(work, name), { recursive: true });
    // The file that GOOGLE_SERVICES_FILE names; an empty object will do, as nothing is compiled
    // here.
    writeFileSync(join(work, 'google-services.json'), '{}');
    // A link spares an installation in each run, and the cleanup at the end removes the link
    // without following it.
    symlinkSync(join(root, 'node_modules'), join(work, 'node_modules'), 'dir');
    const packed = await run('npm', ['pack', './node_modules/expo-template-bare-minimum', '--pack-destination', work]);
    const archive = readdirSync(work).find((name) => name.endsWith('.tgz'));
    if (packed.code !== 0 || !archive) return { code: 1, output: packed.output };
    // Relative to the root because generate starts Expo there; it gives something like
    // ./dist/android-project-x/template.tgz.
    const template = `./${relative(root, join(work, archive))}`;
    const { GOOGLE_SERVICES_FILE, CLEVERPUSH } = values;
    // The two rounds in the middle have no check of their own: only checkPush looks at them, to
    // show that neither push service brings in the other.
    const builds = [
      ['Without build values', {}, checkPlain],
      ['With Firebase alone', { GOOGLE_SERVICES_FILE, CLEVERPUSH: 'false' }],
      ['With CleverPush alone', { CLEVERPUSH }],
      ['With a publisher’s build values', values, checkFull],
    ];
    const outputs = [];
    const faults = [];
    for (const [name, env, check = () => []] of builds) {
      const project = await generate(work, template, env);
      const push = { hasFirebase: 'GOOGLE_SERVICES_FILE' in env, hasCleverPush: env.CLEVERPUSH === 'true' };
      outputs.push(project.output);
      faults.push(...[...check(project), ...checkPush(project, push)].map((fault) => `${name}, ${fault}.`));
    }
    return { code: faults.length > 0 ? 1 : 0, output: [...outputs, ...faults].join('\n') };
  } finally {
    // Runs after the early return and after an error too, so the folder doesn't stay behind.
    rmSync(work, { recursive: true, force: true });
  }
}
