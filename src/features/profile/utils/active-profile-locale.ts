import { useTranslation } from 'react-i18next';
import { type AppLocale, resolveLocale } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';

interface KnownLanguages {
  resolvedLanguage?: string | null;
  i18nLanguage?: string | null;
  storeLocale?: string | null;
}

// The language that the texts on the screen are in.
export const getActiveProfileLocale = ({
  resolvedLanguage,
  i18nLanguage,
  storeLocale,
}: KnownLanguages): AppLocale => resolveLocale(resolvedLanguage ?? i18nLanguage ?? storeLocale);

export function useActiveProfileLocale(): AppLocale {
  const { i18n } = useTranslation('profile');
  const storeLocale = useLocaleStore((state) => state.locale);
  return getActiveProfileLocale({
    resolvedLanguage: i18n.resolvedLanguage,
    i18nLanguage: i18n.language,
    storeLocale,
  });
}
