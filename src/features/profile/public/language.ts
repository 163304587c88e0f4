export { getActiveProfileLocale, useActiveProfileLocale } from '../utils/active-profile-locale';
export { getLanguageLabel, LANGUAGE_OPTIONS } from '../utils/language-options';
