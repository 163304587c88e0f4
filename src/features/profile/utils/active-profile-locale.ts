import { type AppLocale, resolveLocale, useTranslation } from '@/i18n';

// The language of the texts on the screen, for what is written in it without a catalog: names and numbers.
export function useActiveProfileLocale(): AppLocale {
  const { i18n } = useTranslation('profile');
  return resolveLocale(i18n.language);
}
