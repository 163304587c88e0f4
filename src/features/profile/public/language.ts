export { useActiveProfileLocale } from '../utils/active-profile-locale';
export { getLanguageLabel } from '../utils/language-options';
