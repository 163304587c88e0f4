import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

const modules = resolve(import.meta.dirname, '../../node_modules');
const read = (file: string) => readFileSync(resolve(modules, file), 'utf8');

const ANDROID = 'react-native/ReactAndroid/src/main/java/com/facebook/react';
const SCRIPTS = 'react-native/Libraries';
// What every view of Expo's knows besides its own.
const EXPO = 'expo-modules-core/android/src/main/java/expo/modules/kotlin/views/decorators/CSSProps.kt';

/** By their names in the run as a phone: whatever speaks of a property takes notice of it. */
const SOURCES = {
  ActivityIndicator: [
    `${ANDROID}/views/progressbar/ReactProgressBarViewManager.kt`,
    `${SCRIPTS}/Components/ActivityIndicator/ActivityIndicator.js`,
  ],
  Image: [`${ANDROID}/views/image/ReactImageManager.kt`, `${SCRIPTS}/Image/Image.android.js`],
  RCTScrollView: [
    `${ANDROID}/views/scroll/ReactScrollViewManager.kt`,
    `${SCRIPTS}/Components/ScrollView/ScrollView.js`,
  ],
  RNCMaskedView: [
    '@react-native-masked-view/masked-view/android/src/main/java/org/reactnative/maskedview/RNCMaskedViewManager.java',
  ],
  Text: [`${ANDROID}/views/text/ReactTextViewManager.kt`, `${SCRIPTS}/Text/Text.js`],
  TextInput: [
    `${ANDROID}/views/textinput/ReactTextInputManager.kt`,
    `${SCRIPTS}/Components/TextInput/TextInput.js`,
  ],
  ViewManagerAdapter_ExpoBlur: [EXPO],
  ViewManagerAdapter_ExpoImage: [
    EXPO,
    'expo-image/android/src/main/java/expo/modules/image/ExpoImageModule.kt',
  ],
};

const constants = new Map(
  [...read(`${ANDROID}/uimanager/ViewProps.kt`).matchAll(/const val (\w+).*"(\w+)"/g)].map(
    ([, constant, name]) => [constant, name],
  ),
);
const propsIn = (source: string) =>
  [...source.matchAll(/["']([a-z][\w-]*)["']|ViewProps\.(\w+)/g)].map(
    ([, name, constant]) => name ?? constants.get(constant),
  );

// Android blurs a view by it from version 12 on, an iPhone only behind this switch.
const FILTERS_BLUR = /enableSwiftUIBasedFilters\(\) override \{\s*return true/;

/** What a plain View takes notice of, and other native views don't: "Text.pointerEvents". And what none does. */
export function listIgnoredProps(): string[] {
  const setters =
    read(`${ANDROID}/views/view/ReactViewManager.kt`).match(/@ReactProp(?:Group)?\([^)]*\)/g) ?? [];
  const spoken = read(`${SCRIPTS}/Components/View/View.js`).match(/'aria-\w+'/g) ?? [];
  const ofView = new Set(propsIn([...setters, ...spoken].join()));
  const ofOthers = Object.entries(SOURCES).flatMap(([view, files]) => {
    const known = new Set(files.flatMap((file) => propsIn(read(file))));
    return [...ofView].filter((prop) => !known.has(prop)).map((prop) => `${view}.${prop}`);
  });
  const canBlur = FILTERS_BLUR.test(
    read('react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h'),
  );
  return canBlur
    ? ofOthers
    : [...ofOthers, ...['View', ...Object.keys(SOURCES)].map((view) => `${view}.filter`)];
}
