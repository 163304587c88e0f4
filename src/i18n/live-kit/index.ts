export { type KitTextKey, type KitTranslate, kitI18n, setKitLanguage } from './instance';
export { useKitTranslation } from './use-kit-translation';
