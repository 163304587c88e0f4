import { existsSync, readdirSync } from 'node:fs';
import { gather } from '../../src/i18n/catalogs/gather';
import { SUPPORTED_LOCALES } from '../../src/i18n/locales';
import { type Catalog, NAMESPACES } from '../../src/i18n/namespaces';
import { resources } from '../../src/i18n/resources';
import { compareCatalogs, textsOf } from './compare';
import { LACKING, SAME_AS_ENGLISH } from './expected';

const CATALOGS = new URL('../../src/i18n/catalogs/', import.meta.url);

const problems: string[] = [];

for (const locale of SUPPORTED_LOCALES) {
  if (!existsSync(new URL(locale, CATALOGS))) {
    problems.push(`src/i18n/catalogs/${locale}: no such folder`);
    continue;
  }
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

// A namespace that several features write is a folder: each file must be gathered, and no text written twice.
async function checkFragments(locale: string) {
  const folders = readdirSync(new URL(`${locale}/`, CATALOGS), { withFileTypes: true }).filter((entry) =>
    entry.isDirectory(),
  );
  for (const { name } of folders) {
    const folder = new URL(`${locale}/${name}/`, CATALOGS);
    const load = (file: string): Promise<Record<string, Catalog>> => import(new URL(file, folder).href);
    const gathered = textsOf(gather(await load('index.ts')));
    const writtenBy = new Map<string, string>();
    for (const file of readdirSync(folder).filter((entry) => entry !== 'index.ts')) {
      for (const fragment of Object.values(await load(file))) {
        for (const key of textsOf(fragment).keys()) {
          const place = `${locale}/${name}/${file}: ${key}`;
          if (!gathered.has(key)) problems.push(`${place} isn't gathered by index.ts`);
          if (writtenBy.has(key)) problems.push(`${place} is also written by ${writtenBy.get(key)}`);
          writtenBy.set(key, file);
        }
      }
    }
  }
}

for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exit(1);
