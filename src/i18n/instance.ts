import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { FALLBACK_LOCALE, SUPPORTED_LOCALES } from './locales';
import { DEFAULT_NAMESPACE, NAMESPACES } from './namespaces';
import { resources } from './resources';
import { getInitialLocale } from './stored-locale';

export const appI18n = createInstance();

appI18n.use(initReactI18next).init({
  resources,
  lng: getInitialLocale(),
  fallbackLng: FALLBACK_LOCALE,
  supportedLngs: [...SUPPORTED_LOCALES],
  load: 'currentOnly',
  ns: [...NAMESPACES],
  defaultNS: DEFAULT_NAMESPACE,
  initAsync: false,
  interpolation: { escapeValue: false },
  react: { useSuspense: false },
  returnNull: false,
});
