const atLaunch = require('./at-launch.cjs');

// iOS keeps a server's answers in a file, by their address alone: birth data outlives its user's sign-out there, and the
// next one is shown it.
const WITHOUT_CACHE = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }

`;

module.exports = (config) => atLaunch(config, WITHOUT_CACHE);
