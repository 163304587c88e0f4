/*
 * Gives the live rooms their own i18next instance, apart from any other the app uses. English is
 * bundled and ready at once, while the other languages are loaded when first needed. The instance
 * starts in Chinese or English by the device, and setKitLanguage then moves it to the app's
 * language.
 */
import { type BackendModule, createInstance, type i18n } from 'i18next';
import { isolateText } from '@/core/isolate-text';
import { getDeviceLocales } from '@/platform/app-info';
import { type AppLocale, resolveLocale } from '../locales';
import type { TextsOf } from '../text-keys';
import { english } from './catalogs/en';
import type { KitTexts, RegionalKitTexts } from './catalogs/kit-texts';

export type KitTextKey = TextsOf<KitTexts>;

export type KitTranslate = (
  key: KitTextKey | readonly KitTextKey[],
  options?: { [placeholder: string]: unknown; count?: number; lng?: string },
) => string;

type Load = () => Promise<KitTexts | RegionalKitTexts>;

/**
 * The satisfies clause makes a new app locale fail to compile until it has a loader here.
 */
const CATALOGS: Record<string, Load> = {
  zh: async () => (await import('./catalogs/zh')).chinese,
  ms: async () => (await import('./catalogs/ms')).malay,
  th: async () => (await import('./catalogs/th')).thai,
  id: async () => (await import('./catalogs/id')).indonesian,
  vi: async () => (await import('./catalogs/vi')).vietnamese,
  km: async () => (await import('./catalogs/km')).khmer,
} satisfies Record<'zh' | Exclude<AppLocale, 'en' | 'zh-CN'>, Load>;

const TEXTS = 'translation';

/** Loads a language when it is first chosen. The language changes once its texts are there. */
const catalogsOnDemand: BackendModule & { callbackApi: true } = {
  type: 'backend',
  callbackApi: true,
  init: () => {},
  read(language, namespace, done) {
    const load = namespace === TEXTS ? CATALOGS[language] : undefined;
    // An unknown language gets no texts and no error, so its keys fall back to English.
    if (!load) return done(null, {});
    // The second handler sees only a failed load, not an error thrown by done itself.
    load().then(
      (texts) => done(null, texts),
      // True: to be tried again.
      (error) => done(error, true),
    );
  },
};

function languageOfDevice(): 'en' | 'zh' {
  try {
    return getDeviceLocales()[0]?.languageTag.startsWith('zh') ? 'zh' : 'en';
  } catch {
    return 'en';
  }
}

const instance = createInstance();

// With fallbackLng, the sections that RegionalKitTexts leaves out appear in English. The escape
// function takes the place of i18next's HTML escaping.
instance.use(catalogsOnDemand).init({
  resources: { en: { [TEXTS]: english } },
  partialBundledLanguages: true,
  lng: languageOfDevice(),
  fallbackLng: 'en',
  load: 'currentOnly',
  defaultNS: TEXTS,
  initAsync: false,
  interpolation: { escape: isolateText },
  react: { useSuspense: false },
});

/** The texts of the live rooms. Their language is called "zh" where the app says "zh-CN". */
export const kitI18n = instance as Omit<i18n, 't'> & { t: KitTranslate };

/**
 * The latest change asked for, kept so that repeated calls for one language wait for the same
 * promise.
 */
let change: { language: string; done: Promise<unknown> } | undefined;

/** Resolves when the live rooms speak the app's language. */
export async function setKitLanguage(locale: string): Promise<void> {
  const appLocale = resolveLocale(locale);
  const language = appLocale === 'zh-CN' ? 'zh' : appLocale;
  if (change?.language !== language) change = { language, done: kitI18n.changeLanguage(language) };
  await change.done;
}
