export { consumeChatLaunchIntent, setChatLaunchIntent } from '../home/launch/chat-launch-intent';
export {
  consumeFortuneInsightChatReturn,
  type FortuneAnalysisLaunch,
  peekFortuneInsightChatReturn,
  setFortuneInsightChatHandoff,
} from '../home/launch/fortune-insight-handoff';
