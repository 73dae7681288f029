const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { copyPdfFiles } = require('./scripts/lib/copyPdfFiles.cjs');

// An Android build takes them along without any other script.
copyPdfFiles();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // expo-sqlite in the browser
// TypeBox's ES modules export a constant named Object, which breaks in Metro: take its CommonJS build.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    name.startsWith('@sinclair/typebox') ? { ...context, isESMImport: false } : context,
    name,
    platform,
  );

// Cached files hold the build values, and those drawn in a web view their full path: another build or another clone on
// the same machine must not take them.
config.cacheVersion = JSON.stringify([__dirname, getConfig(__dirname).exp.extra]);

config.transformer.asyncRequireModulePath = require.resolve('./scripts/lib/importLater.cjs');

// Most of the code of a big library or a rare screen never runs: each module starts when it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
