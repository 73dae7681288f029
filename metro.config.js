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

// Files drawn in a web view are cached with their full path: another clone on the same machine must not take them.
config.cacheVersion = __dirname;

module.exports = config;
