/*
 * Creates the i18next instance that the app shares, sets it up with the bundled resources and
 * exports it with a stricter t. Inserted values pass through writeValue on their way into a text.
 * Setup runs while the module loads, so importers can look up texts at once.
 */
import { createInstance, type i18n } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { formatNumber } from '@/core/text/format-number';
import { isolateText } from '@/core/text/isolate-text';
import { setPageLanguage } from '@/platform/page-language';
import { FALLBACK_LOCALE, SUPPORTED_LOCALES } from './locales';
import { DEFAULT_NAMESPACE, NAMESPACES } from './namespaces';
import { resources } from './resources';
import { getInitialLocale } from './stored-locale';
import type { Translate } from './text-keys';
import './plural-rules';

const instance = createInstance();

/**
 * Numbers get grouped, so 12840 becomes "12,840"; null and undefined become empty text. This
 * depends on useRawValueToEscape below, without which numbers would arrive here as strings.
 */
const writeValue = (value: unknown) =>
  typeof value === 'number' ? formatNumber(value) : isolateText(String(value ?? ''));

// Registered before init, because init already emits this event for the first language.
instance.on('languageChanged', setPageLanguage);
// initAsync: false finishes setup before the export. With currentOnly, zh-CN is looked up as it
// is, without trying zh before the fallback.
instance.use(initReactI18next).init({
  resources,
  lng: getInitialLocale(),
  fallbackLng: FALLBACK_LOCALE,
  supportedLngs: [...SUPPORTED_LOCALES],
  load: 'currentOnly',
  ns: [...NAMESPACES],
  defaultNS: DEFAULT_NAMESPACE,
  initAsync: false,
  interpolation: { escape: writeValue, useRawValueToEscape: true },
  react: { useSuspense: false },
  returnNull: false,
});

/**
 * The cast changes types alone: Translate makes an unknown key a compile error.
 */
export const appI18n = instance as Omit<i18n, 't'> & { t: Translate };
