export { consumeChatLaunchIntent, setChatLaunchIntent } from '../home/launch/chat-launch-intent';
export {
  consumeFortuneInsightChatReturn,
  type FortuneAnalysisLaunch,
  setFortuneInsightChatHandoff,
} from '../home/launch/fortune-insight-handoff';
