/*
 * Supplies `Intl.PluralRules` where the runtime has none. The locale's language decides whether a
 * count of 1 has a form of its own.
 */
import { type AppLanguage, languageOf } from '@orlavo/shared-types/locales';

const TELLS_ONE: Record<AppLanguage, boolean> = {
  en: true,
  zh: false,
  ms: false,
  id: false,
  th: false,
  vi: false,
  km: false,
};

// Phones have none, and i18next would then look for "one" in every language.
class PhonePluralRules {
  private tellsOne: boolean;
  constructor(locale: string) {
    const language = languageOf(locale);
    // A language that isn't known counts as one without a singular.
    this.tellsOne = language !== undefined && TELLS_ONE[language];
  }
  /**
   * In English 1 gives "one", while 0 and 2 give "other". In Chinese 1 gives "other" too.
   */
  select = (count: number) => (count === 1 && this.tellsOne ? 'one' : 'other');
  resolvedOptions = () => ({ pluralCategories: this.tellsOne ? ['one', 'other'] : ['other'] });
}

(Intl as { PluralRules?: unknown }).PluralRules ??= PhonePluralRules;
