const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const atLaunch = require('./at-launch.cjs');

// iOS backs up all of Documents, where the key-value store has its folder, and only native code can except it.
const EXCLUSION = `    var storeFolder = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("mmkv", isDirectory: true)
    var storeValues = URLResourceValues()
    storeValues.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: storeFolder, withIntermediateDirectories: true)
    try? storeFolder.setResourceValues(storeValues)

`;

// `allowBackup` keeps everything out of Android's backups, and still lets it move to a new phone: also what libraries
// keep about the user, such as Google's sign-in. Where the rules name a file, only that one moves, and there is none.
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <device-transfer>
    <include domain="file" path="nothing" />
  </device-transfer>
</data-extraction-rules>
`;

const withRules = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'transfer_rules.xml'), RULES);
      return mod;
    },
  ]);

const withRulesNamed = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:dataExtractionRules'] = '@xml/transfer_rules';
    return mod;
  });

module.exports = (config) => atLaunch(withRulesNamed(withRules(config)), EXCLUSION);
