/*
 * Derives the configuration of a view from the Kotlin source of its Expo module, so the names
 * match the installed package. The module's name picks a path, two patterns collect names from the
 * text, and these become the tables of attributes and events.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const packages = join(import.meta.dirname, '../../../node_modules');
const sources: Record<string, string> = {
  ExpoImage: 'expo-image/android/src/main/java/expo/modules/image/ExpoImageModule.kt',
  ExpoDomWebViewModule: '@expo/dom-webview/android/src/main/java/expo/modules/webview/DomWebViewModule.kt',
};

const names = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name = '']) => name);

/** The properties and events of a view of Expo's, read from its native module. */
export function getViewConfig(module: string) {
  const source = sources[module];
  if (!source) throw new Error(`The stand-in phone doesn't know the views of ${module}: add them to expoViews.ts.`);
  const text = readFileSync(join(packages, source), 'utf8');
  // Any quoted name of this form counts: "onLoad" becomes the key topLoad with the
  // registrationName onLoad.
  const events = names(text, /"(on[A-Z]\w+)"/g);
  return {
    validAttributes: Object.fromEntries(names(text, /\bProp\("(\w+)"/g).map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }]),
    ),
  };
}
