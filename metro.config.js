const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { copyPdfFiles } = require('./scripts/lib/copyPdfFiles.cjs');

// An Android build takes them along without any other script.
copyPdfFiles();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser
/**
 * Which of a package's builds is taken, whoever asks. TypeBox's ES modules export a constant named Object, which breaks in
 * Metro; of immer, both builds would end up in the app.
 */
const takesEsModules = { '@sinclair/typebox': false, immer: true };
/** What packages bring along to the browser, and neither they nor the app use there. It would run at each start. */
const unusedInBrowsers = /^react-native-screens$/;
const unusedAnimations = /\/Animated(FlatList|SectionList|Image)$/;
const leftOut = require.resolve('./scripts/lib/leftOut.cjs');
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && unusedInBrowsers.test(name)) return { type: 'empty' };
  if (platform === 'web' && unusedAnimations.test(name)) return { type: 'sourceFile', filePath: leftOut };
  // The database brings it along; builds for readers never call it.
  if (name === 'expo/devtools' && !context.dev) return { type: 'empty' };
  const choice = Object.entries(takesEsModules).find(([library]) => name === library || name.startsWith(`${library}/`));
  return context.resolveRequest(choice ? { ...context, isESMImport: choice[1] } : context, name, platform);
};

// Cached files hold the build values, and those drawn in a web view their full path: another build or another clone on
// the same machine must not take them.
config.cacheVersion = JSON.stringify([__dirname, getConfig(__dirname).exp.extra]);

config.transformer.asyncRequireModulePath = require.resolve('./scripts/lib/importLater.cjs');

// Most of the code of a big library or a rare screen never runs: each module starts when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
