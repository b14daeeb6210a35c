const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's code reader (src/platform/codeReader.web.ts).
config.resolver.assetExts.push('wasm');

// A module runs when it is first used, not when it is imported: the first screen waits for less.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

config.transformer.asyncRequireModulePath = path.join(
  __dirname,
  'src/platform/codeLoading/asyncRequire',
);

// In the browser `Animated` carries its animated lists along, and with them all list code, into the
// start-up bundle. The app has no use for them: a list that moves sits in an `Animated.View`.
const ANIMATED_LISTS = /^\.\/components\/Animated(FlatList|SectionList)$/;

config.resolver.resolveRequest = (context, moduleName, platform) =>
  platform === 'web' && ANIMATED_LISTS.test(moduleName)
    ? { type: 'sourceFile', filePath: path.join(__dirname, 'src/platform/noAnimatedList.web.ts') }
    : context.resolveRequest(context, moduleName, platform);

module.exports = config;
