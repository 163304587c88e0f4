const atLaunch = require('./at-launch.cjs');

// iOS backs up all of Documents, where the key-value store has its folder, and only native code can except it.
const EXCLUSION = `    var storeFolder = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("mmkv", isDirectory: true)
    var storeValues = URLResourceValues()
    storeValues.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: storeFolder, withIntermediateDirectories: true)
    try? storeFolder.setResourceValues(storeValues)

`;

module.exports = (config) => atLaunch(config, EXCLUSION);
