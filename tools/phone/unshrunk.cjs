const withGradleValues = require('./gradle-values.cjs');

// R8 takes out or renames what it sees nobody call, and what is called by name then fails in releases alone. How the
// store's library fares with it can only be tried (docs/phones.md).
module.exports = (config) => withGradleValues(config, { 'android.enableMinifyInReleaseBuilds': 'false' });
