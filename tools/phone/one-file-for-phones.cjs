const { withGradleProperties } = require('expo/config-plugins');

// A store that takes a single file would give everybody the native code of all processors, emulators' included.
const FOR_PHONES = {
  reactNativeArchitectures: 'armeabi-v7a,arm64-v8a',
  'expo.useLegacyPackaging': 'true',
};

module.exports = (config) =>
  withGradleProperties(config, (mod) => {
    const others = mod.modResults.filter(({ key }) => !(key in FOR_PHONES));
    const own = Object.entries(FOR_PHONES).map(([key, value]) => ({ type: 'property', key, value }));
    mod.modResults = [...others, ...own];
    return mod;
  });
