import { type AppLocale, FALLBACK_LOCALE, SUPPORTED_LOCALES, useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';

interface LocaleSources {
  resolvedLanguage?: string | null;
  i18nLanguage?: string | null;
  storeLocale?: string | null;
}

export function getActiveProfileLocale({
  resolvedLanguage,
  i18nLanguage,
  storeLocale,
}: LocaleSources): AppLocale {
  const [language] = (resolvedLanguage ?? i18nLanguage ?? storeLocale ?? '').toLowerCase().split('-');
  if (!language) return FALLBACK_LOCALE;
  return SUPPORTED_LOCALES.find((locale) => locale.startsWith(language)) ?? FALLBACK_LOCALE;
}

// The language of the texts on the screen, for what is written in it without a catalog: names and numbers.
export function useActiveProfileLocale(): AppLocale {
  const { i18n } = useTranslation('profile');
  const storeLocale = useLocaleStore((state) => state.locale);
  return getActiveProfileLocale({
    resolvedLanguage: i18n.resolvedLanguage,
    i18nLanguage: i18n.language,
    storeLocale,
  });
}
