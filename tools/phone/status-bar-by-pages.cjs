const { withAppDelegate } = require('expo/config-plugins');

// iOS asks the screen on top, which answers for itself alone. This root asks nobody, and says what pages have set by
// `StatusBar`: otherwise clock and battery stay dark on a dark page.
const ROOT = `class RootViewController: ExpoRootViewController {
  override var childForStatusBarStyle: UIViewController? { nil }
}

`;
const DELEGATE = 'class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {\n';
const CREATION = `  override func createRootViewController() -> UIViewController {
    RootViewController()
  }

`;

module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(ROOT)) return mod;
    if (!contents.includes(DELEGATE))
      throw new Error('The app delegate makes its root controller in another place now');
    mod.modResults.contents = contents.replace(DELEGATE, ROOT + DELEGATE + CREATION);
    return mod;
  });
