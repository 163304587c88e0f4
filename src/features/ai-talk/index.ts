// The home tab loads this door, so the pages aren't exported here.
export { useChatAgentCatalog } from './characters/use-chat-agent-catalog';
export { loadChatAgentCatalog } from './dialogue/services/chat-dialogue.service';
export { type ChatLaunchIntent, setChatLaunchIntent } from './home/launch/chat-launch-intent';
export {
  consumeFortuneInsightChatReturn,
  type FortuneAnalysisLaunch,
  peekFortuneInsightChatReturn,
  setFortuneInsightChatHandoff,
} from './home/launch/fortune-insight-handoff';
export { clearAiTalkState } from './sign-out';
