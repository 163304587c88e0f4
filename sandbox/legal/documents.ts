import { languageOf } from '@orlavo/shared-types/locales';
import { auth as english } from '../../src/i18n/catalogs/en/auth';
import { auth as khmer } from '../../src/i18n/catalogs/km/auth';
import { auth as malay } from '../../src/i18n/catalogs/ms/auth';
import { auth as thai } from '../../src/i18n/catalogs/th/auth';
import { auth as chinese } from '../../src/i18n/catalogs/zh-CN/auth';
import { readIn } from '../languages';
import { AGREEMENTS, type Agreement, UPDATED_AT } from './agreements';

interface LegalDocument {
  title: string;
  updatedAt: string;
  intro: string;
  sections: readonly { title: string; body: readonly string[] }[];
}

const inLanguage =
  ({ title, intro, sections }: Agreement) =>
  (locale: string): LegalDocument => ({
    title: readIn(title, locale),
    updatedAt: readIn(UPDATED_AT, locale),
    intro: readIn(intro, locale),
    sections: sections.map((section, index) => ({
      title: `${index + 1}. ${readIn(section.title, locale)}`,
      body: [readIn(section.body, locale)],
    })),
  });

// The app has both pages in these languages, and shows the others the English ones.
const CATALOGS = new Map<string | undefined, typeof english>([
  ['zh', chinese],
  ['ms', malay],
  ['th', thai],
  ['km', khmer],
]);
const catalogIn = (locale: string) => CATALOGS.get(languageOf(locale)) ?? english;

/** What the web site publishes, by the name in the page's address, for a reader of "th-th" or another. */
export const LEGAL_DOCUMENTS: Record<string, (locale: string) => LegalDocument> = {
  'user-agreement': (locale) => catalogIn(locale).termsPage,
  'privacy-policy': (locale) => catalogIn(locale).privacyPage,
  ...Object.fromEntries(Object.entries(AGREEMENTS).map(([name, agreement]) => [name, inLanguage(agreement)])),
};
