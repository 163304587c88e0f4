const { withAppDelegate } = require('expo/config-plugins');

// iOS backs up all of Documents, where the key-value store has its folder, and only native code can except it.
const LAUNCH = /didFinishLaunchingWithOptions launchOptions:[^{]*\{\n/;
const EXCLUSION = `    var storeFolder = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("mmkv", isDirectory: true)
    var storeValues = URLResourceValues()
    storeValues.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: storeFolder, withIntermediateDirectories: true)
    try? storeFolder.setResourceValues(storeValues)

`;

module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(EXCLUSION)) return mod;
    if (!LAUNCH.test(contents))
      throw new Error('The app delegate has no launch to keep the store out of backups in');
    mod.modResults.contents = contents.replace(LAUNCH, (launch) => launch + EXCLUSION);
    return mod;
  });
