export { useChatAgentCatalog } from '../characters/use-chat-agent-catalog';
