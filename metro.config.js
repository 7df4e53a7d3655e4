const { getDefaultConfig } = require('expo/metro-config');

const { version } = require('./package.json');

module.exports = (async () => {
  // Every way to bundle the app passes here, so no bundle is built from settings that are wrong.
  const { exposeSettings } = await import('./scripts/settings.mjs');
  const settings = exposeSettings();
  // A phone knows which version is installed, a browser does not.
  process.env.EXPO_PUBLIC_VERSION = version;

  // A crash report then names the bundle that it comes from, and so finds its source map.
  const getConfig = JSON.parse(settings).CRASH_REPORTER_DSN
    ? require('@sentry/react-native/metro').getSentryExpoConfig
    : getDefaultConfig;
  const config = getConfig(__dirname);
  // Both are written into the compiled files: another edition or version must not find those.
  config.cacheVersion = settings + version;
  // The browser's player of vector animations brings its engine as such a file.
  config.resolver.assetExts.push('wasm');
  // The component catalogue is larger than many a feature: only its own builds hold it.
  if (!JSON.parse(settings).CATALOGUE_ENABLED) {
    const { resolveRequest } = config.resolver;
    config.resolver.resolveRequest = (context, name, platform) =>
      name === '@/catalogue'
        ? { type: 'empty' }
        : (resolveRequest ?? context.resolveRequest)(context, name, platform);
  }
  // A module is loaded when it is first used, not when the app starts.
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: false, inlineRequires: true },
  });
  return config;
})();
