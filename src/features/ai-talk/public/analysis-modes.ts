export {
  DEFAULT_BAZI_CHAT_ANALYSIS_MODE,
  DEFAULT_TAROT_CHAT_ANALYSIS_MODE,
  DEFAULT_ZODIAC_CHAT_ANALYSIS_MODE,
  getChatAnalysisModesForFortuneMode,
  getDefaultChatAnalysisModeForFortuneMode,
  isChatAnalysisModeAllowedForFortuneMode,
  isPairChatAnalysisMode,
  normalizeChatFortuneMode,
} from '../chat/analysis/analysis-modes';
