export { appI18n, appI18n as default } from './instance';
export { loadLiveTexts } from './live-texts';
export { type AppLocale, FALLBACK_LOCALE, resolveLocale, SUPPORTED_LOCALES } from './locales';
export { DEFAULT_NAMESPACE, NAMESPACES, type Namespace } from './namespaces';
export { hasCatalogs, loadCatalogs, resources } from './resources';
export { getInitialLocale, getPreferredLocale, getStoredLocale, setStoredLocale } from './stored-locale';
export { codeKey, type LiveTextKey, type TextKey, type Translate } from './text-keys';
export {
  areTranslationTextsEquivalent,
  mapLocaleToTranslationLanguage,
  resolveMessageTranslationSourceLanguage,
} from './translation-language';
export { useCatalogsReady } from './use-catalogs-ready';
export { useTranslation } from './use-translation';
