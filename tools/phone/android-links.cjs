const { AndroidConfig, withMainActivity } = require('expo/config-plugins');

const { addImports, appendContentsInsideDeclarationBlock } = AndroidConfig.CodeMod;

// React Native starts with the link that the activity holds. Android keeps the first one there, however often it ends
// the app and restores it, and however many have come since.
const CREATED = '    super.onCreate(null)\n';
const WITHOUT_OLD_LINK = `    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent())
`;
const WITH_NEW_LINK = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

// On Back, Android ends any activity that the icon doesn't start itself. Here it starts BrowserLauncherActivity.
const BACK = /(override fun invokeDefaultOnBackPressed\(\) \{\n)[\s\S]*?(\n {2}\}\n)/;
const TO_THE_BACKGROUND = '    if (!moveTaskToBack(false)) super.invokeDefaultOnBackPressed()';

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents, language } = mod.modResults;
    if (contents.includes(WITHOUT_OLD_LINK)) return mod;
    if (!contents.includes(CREATED) || !BACK.test(contents))
      throw new Error('The main activity starts, or answers to Back, in another way now');
    const changed = contents
      .replace(CREATED, WITHOUT_OLD_LINK + CREATED)
      .replace(BACK, `$1${TO_THE_BACKGROUND}$2`);
    mod.modResults.contents = appendContentsInsideDeclarationBlock(
      addImports(changed, ['android.content.Intent'], language === 'java'),
      'class MainActivity',
      WITH_NEW_LINK,
    );
    return mod;
  });
