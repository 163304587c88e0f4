const withGradleValues = require('./gradle-values.cjs');

// A store that takes a single file would give everybody the native code of all processors, emulators' included.
module.exports = (config) =>
  withGradleValues(config, {
    reactNativeArchitectures: 'armeabi-v7a,arm64-v8a',
    'expo.useLegacyPackaging': 'true',
  });
