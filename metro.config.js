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

// A production build's settings become part of its code. Metro keeps the code, and a build with other
// settings must not get it.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(
    ([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_PROJECT_ROOT',
  );
  config.cacheVersion += JSON.stringify(settings.sort());
}

config.transformer.asyncRequireModulePath = path.join(
  __dirname,
  'src/platform/codeLoading/asyncRequire',
);

// In the browser `Animated` carries its animated lists along, and with them all list code, into the
// start-up bundle. The app has no use for them: a list that moves sits in an `Animated.View`.
const ANIMATED_LISTS = /^\.\/components\/Animated(FlatList|SectionList)$/;

// Each button there also draws itself anew when a mouse comes or goes, and buttons that scroll past a
// resting mouse do so all the time. None of the app's looks different beneath one.
const HOVERING = /\/modules\/useHover$/;

const standIn = (file) => ({ type: 'sourceFile', filePath: path.join(__dirname, file) });

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (platform === 'web' && ANIMATED_LISTS.test(moduleName))
    return standIn('src/platform/noAnimatedList.web.ts');
  if (platform === 'web' && HOVERING.test(moduleName))
    return standIn('src/platform/noHover.web.ts');
  return context.resolveRequest(context, moduleName, platform);
};

module.exports = config;
