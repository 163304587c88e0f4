/*
 * Checks the app's texts in every supported language and exits with code 1 if anything is amiss.
 * Each language is compared with English, first by its loaded catalogs and then by the files in
 * which its texts are written, and is looked up in the lists that the phone builds use. All
 * findings go into one shared list that is printed at the end, so that one run shows them
 * together.
 */
import { existsSync, readdirSync } from 'node:fs';
import appConfig from '../../app.json';
import { gather } from '../../src/i18n/catalogs/gather';
import { type AppLocale, SUPPORTED_LOCALES } from '../../src/i18n/locales';
import { type Catalog, NAMESPACES } from '../../src/i18n/namespaces';
import { resources } from '../../src/i18n/resources';
import permissionTexts from '../phone/permission-texts.json';
import { compareCatalogs, compareFiles, textsOf } from './compare';
import { LACKING, SAME_AS_ENGLISH } from './expected';

const CATALOGS = new URL('../../src/i18n/catalogs/', import.meta.url);

const problems: string[] = [];

for (const locale of SUPPORTED_LOCALES) {
  checkPhones(locale);
  if (!existsSync(new URL(locale, CATALOGS))) {
    problems.push(`src/i18n/catalogs/${locale}: no such folder`);
    // Without the folder, checkFragments would throw on reading it, and the problems found so far
    // would not be printed.
    continue;
  }
  // A language without an entry gives undefined, which makes an empty set: no exceptions.
  const sameAsEnglish = new Set(SAME_AS_ENGLISH[locale]);
  for (const namespace of NAMESPACES) {
    const [english, catalog] = [resources.en?.[namespace], resources[locale]?.[namespace]];
    if (!english || !catalog) problems.push(`${locale}/${namespace}: no catalog`);
    else if (locale !== 'en') {
      const mayLack = new Set(LACKING[locale]?.[namespace]);
      const found = compareCatalogs(english, catalog, { mayLack, sameAsEnglish });
      problems.push(...found.map((problem) => `${locale}/${namespace}: ${problem}`));
    }
  }
  await checkFragments(locale);
}

// A namespace that several features write is a folder: each file must be gathered, no text written twice, and every
// text stand in the same file as in English.
async function checkFragments(locale: string) {
  // A namespace that is a single file has no fragments, so only folders are looked at.
  const folders = readdirSync(new URL(`${locale}/`, CATALOGS), { withFileTypes: true }).filter((entry) =>
    entry.isDirectory(),
  );
  for (const { name } of folders) {
    const index: Record<string, Catalog> = await import(new URL(`${locale}/${name}/index.ts`, CATALOGS).href);
    const gathered = textsOf(gather(index));
    const writtenIn = new Map<string, string>();
    for (const [file, key] of await readFragments(locale, name)) {
      const place = `${locale}/${name}/${file}: ${key}`;
      if (!gathered.has(key)) problems.push(`${place} isn't gathered by index.ts`);
      if (writtenIn.has(key)) problems.push(`${place} is also written by ${writtenIn.get(key)}`);
      // If a.ts is read first and b.ts writes the same key, the problem names b.ts as the place
      // and a.ts as the other writer. The map then keeps b.ts for the comparison with English.
      writtenIn.set(key, file);
    }
    // Turned round from file and key to key and file, as compareFiles looks texts up by key. A
    // folder that English lacks gives an empty map, and then nothing counts as misplaced.
    const english = new Map((await readFragments('en', name)).map(([file, key]) => [key, file]));
    problems.push(...compareFiles(english, writtenIn).map((problem) => `${locale}/${name}/${problem}`));
  }
}

async function readFragments(locale: string, folderName: string): Promise<[file: string, key: string][]> {
  const folder = new URL(`${locale}/${folderName}/`, CATALOGS);
  if (!existsSync(folder)) return [];
  const texts: [string, string][] = [];
  for (const file of readdirSync(folder).filter((entry) => entry !== 'index.ts')) {
    const fragments: Record<string, Catalog> = await import(new URL(file, folder).href);
    // All exports of a file count, whatever their names. The index is left out above because it
    // would repeat the texts of the others.
    for (const fragment of Object.values(fragments)) {
      texts.push(...[...textsOf(fragment).keys()].map((key): [string, string] => [file, key]));
    }
  }
  return texts;
}

// A phone offers the app in the languages that the build names, and asks for permissions in them.
function checkPhones(locale: AppLocale) {
  // The iOS list and the permission texts name simplified Chinese by its script, the Android list
  // by the app's own locale.
  const nameOnIPhones = locale === 'zh-CN' ? 'zh-Hans' : locale;
  const { android, ios } = phoneLocales();
  if (!android.includes(locale)) problems.push(`app.json: supportedLocales.android lacks ${locale}`);
  if (!ios.includes(nameOnIPhones)) problems.push(`app.json: supportedLocales.ios lacks ${nameOnIPhones}`);
  if (!(nameOnIPhones in permissionTexts))
    problems.push(`tools/phone/permission-texts.json lacks ${nameOnIPhones}`);
}

function phoneLocales(): Record<'android' | 'ios', string[]> {
  for (const plugin of appConfig.expo.plugins) {
    // A plugin may be a plain string. Its second character then lands in options, and the type
    // test passes over it.
    const [, options] = plugin;
    if (typeof options === 'object' && 'supportedLocales' in options) return options.supportedLocales;
  }
  // With no such plugin, each language is reported as lacking on both systems.
  return { android: [], ios: [] };
}

for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exit(1);
