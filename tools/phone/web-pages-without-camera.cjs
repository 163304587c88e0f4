const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

// Any page would get the camera and the microphone unasked as soon as the app itself may use them, and the library
// has no switch for it. So its answer is written anew before the project is built.
const ANSWER =
  /(public void onPermissionRequest\(final PermissionRequest request\) \{\n)[\s\S]*?(\n {4}\}\n)/;

function findWebView(projectRoot) {
  const library = require.resolve('react-native-webview/package.json', { paths: [projectRoot] });
  return join(library, '../android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java');
}

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const file = findWebView(mod.modRequest.projectRoot);
      const source = readFileSync(file, 'utf8');
      if (!ANSWER.test(source)) throw new Error('The web view asks for the camera in another place now');
      const sealed = source.replace(ANSWER, '$1        request.deny();$2');
      if (sealed !== source) writeFileSync(file, sealed);
      return mod;
    },
  ]);

module.exports.findWebView = findWebView;
