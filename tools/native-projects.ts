/*
 * Generates throwaway Android and iOS projects with Expo's prebuild and compares what has been
 * written into them with one table of expected values. The inputs are copied to a folder under
 * .cache, prebuild runs there, and two readers pull facts out of the manifest, Kotlin, Swift,
 * plist and Gradle files by text search. Each reader returns an object shaped like its half of
 * PROMISES, so one deep comparison covers both systems. The order counts: the readers need files
 * that prebuild has written.
 */
import { deepStrictEqual } from 'node:assert';
import { cpSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import { EXAMPLE_RELEASE } from './android-build';
import { ROOT, runExpo } from './expo';
import permissionTexts from './phone/permission-texts.json';
import { findWebView } from './phone/web-pages-without-camera.cjs';

/**
 * Deleted at the start of each run, so nothing changed here by hand survives.
 */
const PROJECTS = join(ROOT, '.cache/native');
/**
 * Copied to the same relative paths, so that a plugin named as ./tools/phone/... is found in the
 * copy too. A plugin that reads another file below the project root needs it listed here, as
 * fonts-in-build.cjs needs src/assets/fonts.
 */
const SOURCES = [
  'package.json',
  'app.json',
  'app.config.js',
  'tools/phone',
  'src/assets/app',
  'src/assets/fonts',
];

/**
 * Sorted because the keys read from the projects are sorted too, and the comparison minds the
 * order of arrays.
 */
const REASONS = Object.keys(permissionTexts.en.ios).sort();

/** What phones, stores and links rely on, and a plugin or a setting could change unseen. */
const PROMISES = {
  android: {
    // A minus keeps out what a library asks for.
    permissions: [
      '-android.permission.READ_EXTERNAL_STORAGE',
      '-android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      '-android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.CAMERA',
      'android.permission.INTERNET',
      'android.permission.MODIFY_AUDIO_SETTINGS',
      'android.permission.RECORD_AUDIO',
      'android.permission.VIBRATE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'com.android.vending.BILLING',
    ],
    links: ['orlavo', 'https www.orlavo.example /deeplink'],
    opensLinksOnce: true,
    // The store's sheet and the album would close if the icon started the activity beneath them.
    startsByIcon: '.BrowserLauncherActivity',
    staysOpenOnBack: true,
    isBackedUp: 'false',
    // There is no such file.
    movesToNewPhone: ['nothing'],
    keepsTypedWhenLettersGrow: true,
    staysUprightOnTablets: true,
    opensPlainWebPages: true,
    givesWebPagesTheCamera: false,
    processors: 'armeabi-v7a,arm64-v8a',
    compressesNativeCode: true,
    isShrunk: false,
    // What is measured on a page lies at the same place in a modal layer.
    isDrawnUnderBars: true,
    // Otherwise the tray shows a grey disc.
    hasTrayIcon: true,
    // The same as iPhones load.
    fonts: namesOfFonts(readFileSync(join(ROOT, 'src/platform/fonts/app-fonts.ts'), 'utf8')),
  },
  ios: {
    reasons: REASONS,
    saysThemIn: Object.keys(permissionTexts),
    schemes: ['orlavo', 'com.googleusercontent.apps.1-ios'],
    links: ['applinks:www.orlavo.example'],
    keepsStoreOutOfBackups: true,
    keepsAnswers: false,
    // Clock and battery, by `StatusBar`.
    colorsBarByPage: true,
    opensPlainWebPages: true,
  },
};

/** Generates the phones' native projects of a release, holds them to what they promise, and gives their folder. */
export async function generateNativeProjects(): Promise<string> {
  // Output of an earlier run could hide a plugin that no longer does its part. With force, a first
  // run without the folder doesn't throw.
  rmSync(PROJECTS, { recursive: true, force: true });
  for (const source of SOURCES) cpSync(join(ROOT, source), join(PROJECTS, source), { recursive: true });
  // Has to come before prebuild, during which web-pages-without-camera.cjs rewrites this very
  // copy.
  addWebView();
  await runExpo(['prebuild', '--no-install'], { cwd: PROJECTS, env: EXAMPLE_RELEASE });
  // Whole objects are compared, so an extra permission or link fails just as a missing one does.
  deepStrictEqual({ android: readAndroid(), ios: readIos() }, PROMISES);
  return PROJECTS;
}

/** A web view of their own, which still gives away the camera, whatever an earlier build has made of the installed one. */
function addWebView() {
  const library = 'node_modules/react-native-webview';
  cpSync(join(ROOT, library), join(PROJECTS, library), { recursive: true });
  // The search starts at PROJECTS and takes the nearest node_modules, so it finds the copy and
  // leaves the installed library alone.
  const file = findWebView(PROJECTS);
  const sealed = readFileSync(file, 'utf8');
  // Undoes the plugin's answer where the copied file already has it, and changes nothing
  // otherwise. A denial found afterwards is then the work of this run.
  writeFileSync(file, sealed.replace('request.deny();', 'request.grant(request.getResources());'));
}

const read = (file: string) => readFileSync(join(PROJECTS, file), 'utf8');
/**
 * Gives one array of captured groups for each match, without the matched text itself. An optional
 * group that took no part is undefined. The pattern needs its g flag, or matchAll throws.
 */
const allOf = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, ...parts]) => parts);

/**
 * The return type comes from PROMISES, so a promise added there doesn't compile until it is read
 * here.
 */
function readAndroid(): typeof PROMISES.android {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // Runs from the first activity to the end, so schemes declared further up don't count as links.
  const activity = manifest.slice(manifest.indexOf('<activity'));
  const code = read('android/app/src/main/java/com/tirel58/app/MainActivity.kt');
  const rules = /android:dataExtractionRules="@xml\/(\w+)"/.exec(manifest)?.[1];
  // The m flag ties the pattern to a whole line, so a property that is absent, false or commented
  // out counts as not set.
  const isSet = (property: string) =>
    new RegExp(`^${property}=true$`, 'm').test(read('android/gradle.properties'));
  return {
    permissions: allOf(manifest, /<uses-permission android:name="([^"]+)"( tools:node="remove")?/g)
      .map(([name, isKeptOut]) => (isKeptOut ? `-${name}` : `${name}`))
      .sort(),
    links: allOf(
      activity,
      /<data android:scheme="([^"]+)"(?: android:host="([^"]+)" android:pathPrefix="([^"]+)")?/g,
    ).map((parts) => parts.filter(Boolean).join(' ')),
    opensLinksOnce: code.includes('setIntent(intent)') && code.includes('setIntent(Intent())'),
    startsByIcon:
      /<activity android:name="([^"]+)"(?:(?!<activity)[\s\S])*intent\.category\.LAUNCHER/.exec(
        manifest,
      )?.[1] ?? '',
    staysOpenOnBack: /invokeDefaultOnBackPressed\(\) \{\n +if \(!moveTaskToBack\(false\)\)/.test(code),
    isBackedUp: /android:allowBackup="(\w+)"/.exec(manifest)?.[1] ?? 'true',
    movesToNewPhone: allOf(
      read(`android/app/src/main/res/xml/${rules}.xml`),
      /<include domain="file" path="(.+)"/g,
    ).flat(),
    keepsTypedWhenLettersGrow: /android:configChanges="[^"]*fontScale\|fontWeightAdjustment/.test(activity),
    staysUprightOnTablets: /RESTRICTED_RESIZABILITY" android:value="true"/.test(manifest),
    opensPlainWebPages: /android:usesCleartextTraffic="true"/.test(manifest),
    givesWebPagesTheCamera: readFileSync(findWebView(PROJECTS), 'utf8').includes('request.grant('),
    hasTrayIcon: manifest.includes('expo.modules.notifications.default_notification_icon'),
    fonts: namesOfFonts(readdirSync(join(PROJECTS, 'android/app/src/main/assets/fonts')).join(' ')),
    compressesNativeCode: isSet('expo.useLegacyPackaging'),
    isShrunk: isSet('android.enableMinifyInReleaseBuilds'),
    isDrawnUnderBars: isSet('edgeToEdgeEnabled'),
    processors: /^reactNativeArchitectures=(.*)$/m.exec(read('android/gradle.properties'))?.[1] ?? '',
  };
}

function readIos(): typeof PROMISES.ios {
  const delegate = read('ios/ORLAVO/AppDelegate.swift');
  // Takes the names of the keys and leaves their texts unchecked. A key found twice stays twice,
  // and then differs from REASONS.
  const reasonsIn = (file: string) =>
    allOf(read(`ios/ORLAVO/${file}`), /\b(NS\w+UsageDescription)\b/g)
      .flat()
      .sort();
  // A language drops out of saysThemIn when its strings file has other keys than the English
  // texts. If it has no file at all, read throws.
  return {
    reasons: reasonsIn('Info.plist'),
    saysThemIn: Object.keys(permissionTexts).filter((language) =>
      isDeepStrictEqual(reasonsIn(`Supporting/${language}.lproj/InfoPlist.strings`), REASONS),
    ),
    schemes: allOf(read('ios/ORLAVO/Info.plist'), /<string>(orlavo|com\.googleusercontent\.[^<]+)</g).flat(),
    links: allOf(read('ios/ORLAVO/ORLAVO.entitlements'), /<string>(applinks:[^<]+)</g).flat(),
    keepsStoreOutOfBackups: delegate.includes('isExcludedFromBackup = true'),
    keepsAnswers: !delegate.includes('urlCache = nil'),
    colorsBarByPage:
      delegate.includes('var childForStatusBarStyle: UIViewController? { nil }') &&
      /func createRootViewController\(\)[^{]*\{\s+RootViewController\(\)/.test(delegate),
    opensPlainWebPages: /<key>NSAllowsArbitraryLoadsInWebContent<\/key>\s*<true\/>/.test(
      read('ios/ORLAVO/Info.plist'),
    ),
  };
}

/**
 * Finds names such as Poppins_700Bold_Italic in source code as well as in a list of files, where
 * the match ends before '.ttf'. Without duplicates and sorted, both can be compared. Text without
 * such names gives an empty list.
 */
function namesOfFonts(text: string): string[] {
  return [...new Set(text.match(/\b[A-Z]\w+_\d00\w+/g))].sort();
}
