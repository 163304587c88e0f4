export { useChatAgentCatalog } from '../characters/use-chat-agent-catalog';
export { loadChatAgentCatalog } from '../dialogue/services/chat-dialogue.service';
