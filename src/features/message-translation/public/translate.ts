export { useMessageTranslations } from '../use-message-translations';
