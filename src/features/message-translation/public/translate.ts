export { mapLocaleToChatTranslationLanguage, translateChatMessage } from '../translate-chat-message';
export { useMessageTranslations } from '../use-message-translations';
