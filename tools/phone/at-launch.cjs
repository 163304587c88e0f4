/**
 * Puts Swift code that other plugins pass in at the top of the app delegate's launch method.
 */
const { withAppDelegate } = require('expo/config-plugins');

const LAUNCH = /didFinishLaunchingWithOptions launchOptions:[^{]*\{\n/;

// Has an iPhone run this code before all else.
module.exports = (config, code) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(code)) return mod;
    if (!LAUNCH.test(contents)) throw new Error(`The app delegate has no launch to put this into:\n${code}`);
    // With a function as the replacement, a $ in the code stays as it is.
    mod.modResults.contents = contents.replace(LAUNCH, (launch) => launch + code);
    return mod;
  });
