export {
  getChatAnalysisModesForFortuneMode,
  getDefaultChatAnalysisModeForFortuneMode,
  isPairChatAnalysisMode,
  normalizeChatFortuneMode,
} from '../chat/analysis/analysis-modes';
