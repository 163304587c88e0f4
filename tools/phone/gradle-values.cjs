/**
 * Replaces or adds entries of gradle.properties for the plugins that pass in names and values.
 */
const { withGradleProperties } = require('expo/config-plugins');

/** Sets these properties of Android's build. */
module.exports = (config, values) =>
  withGradleProperties(config, (mod) => {
    // Without this, a property already set would appear twice.
    const others = mod.modResults.filter(({ key }) => !(key in values));
    const own = Object.entries(values).map(([key, value]) => ({ type: 'property', key, value }));
    mod.modResults = [...others, ...own];
    return mod;
  });
