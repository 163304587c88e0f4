export {
  getChatAnalysisModesForFortuneMode,
  getDefaultChatAnalysisModeForFortuneMode,
  isChatAnalysisModeAllowedForFortuneMode,
  isPairChatAnalysisMode,
} from '../chat/analysis/analysis-modes';
