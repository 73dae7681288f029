import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { build, type Plugin } from 'esbuild';

const root = join(__dirname, '../..');
const source = join(root, 'src');
const nodeRequire = createRequire(__filename);

/** What the app takes from outside and a walk has of its own. */
const standIns: Record<string, string> = {
  'react-native': 'reactNative.ts',
  '@react-navigation/native': 'navigation.ts',
  'expo-splash-screen': 'splashScreen.ts',
  'react-native-safe-area-context': 'safeArea.ts',
  '@/platform/imageSize': 'imageSize.ts',
  '@/platform/pageView': 'pageView.ts',
  '@/platform/picture': 'picture.ts',
};

/** Of what is loaded when it is needed, the walks need these. */
const dialogs = /^@\/publications\/\w+Selection$/;

/** Whatever is taken out of such a module draws nothing. */
const nothing = `const none = () => null;
module.exports = Object.create(new Proxy({}, { get: (_, name) => (name === 'then' ? undefined : none) }));`;

/** In place of the device there are the stand-ins that other tests use as well. Screens aren't drawn. */
const withoutDevice = (lasting: readonly string[]): Plugin => ({
  name: 'without a device',
  setup({ onResolve, onLoad }) {
    const empty = (path: string) => ({ path, namespace: 'empty' });
    onResolve({ filter: /./ }, ({ path }) => {
      const standIn = standIns[path];
      if (lasting.includes(path)) return { path, external: true };
      if (standIn) return { path: join(__dirname, 'standIns', standIn) };
      // Libraries of views.
      return path.startsWith('react-native-') ? empty(path) : undefined;
    });
    onResolve({ filter: /^@\/platform\/[^/]+$/ }, ({ path }) => {
      const facility = join(source, path.slice(2));
      const standIn = join(facility, 'testing.ts');
      if (!existsSync(facility)) return undefined;
      return existsSync(standIn) ? { path: standIn } : empty(path);
    });
    onResolve({ filter: /^@\// }, ({ path, kind, importer }) => {
      const isScreen = kind === 'dynamic-import' && existsSync(join(source, `${path.slice(2)}.tsx`));
      return isScreen && !dialogs.test(path) && importer.startsWith(join(source, 'app')) ? empty(path) : undefined;
    });
    onLoad({ filter: /./, namespace: 'empty' }, () => ({ contents: nothing }));
  },
});

/** A program that can be run again and again, each time as if it had never run before. */
export async function bundle<Exports>(entry: string, lasting: readonly string[] = []) {
  const { outputFiles } = await build({
    absWorkingDir: root,
    entryPoints: [join(__dirname, entry)],
    bundle: true,
    write: false,
    platform: 'node',
    format: 'cjs',
    jsx: 'automatic',
    sourcemap: 'inline',
    define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false' },
    external: ['expo-sqlite/*'],
    plugins: [withoutDevice(lasting)],
  });
  const code = outputFiles[0]?.text ?? '';
  const scripts = new Map<string, Script>();

  /** `surroundings` are the globals that it finds, `modules` what it finds outside of itself. */
  return (surroundings: Record<string, unknown>, modules: Record<string, unknown>): Exports => {
    const names = Object.keys(surroundings);
    const key = names.join();
    const script =
      scripts.get(key) ??
      new Script(`(function (require, module, globalThis, ${key}) {${code}\n})`, { filename: entry });
    scripts.set(key, script);
    const module = { exports: {} as Exports };
    const find = Object.assign((name: string) => (name in modules ? modules[name] : nodeRequire(name)), nodeRequire);
    // Not by assignment: some of Node's own globals would pass that on.
    const globals = Object.create(globalThis, Object.getOwnPropertyDescriptors(surroundings));
    script.runInThisContext()(find, module, globals, ...Object.values(surroundings));
    return module.exports;
  };
}
