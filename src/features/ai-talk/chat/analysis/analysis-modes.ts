import {
  type ChatAnalysisMode,
  type ChatFortuneMode,
  type ChatRoleId,
  chatBaziAnalysisModes,
  chatTarotAnalysisModes,
  chatVedicAnalysisModes,
  chatZodiacAnalysisModes,
  getChatAnalysisProfileCount,
} from '@orlavo/shared-types/chat';

/** What a character reads. The house character talks without any chart. */
export const FORTUNE_MODES: Record<ChatRoleId, ChatFortuneMode | null> = {
  orlavo: null,
  tarot: 'tarot',
  vedic: 'vedic',
  zodiac: 'zodiac',
  bazi: 'eastern-fortune-telling',
};

const ANALYSIS_MODES: Record<ChatFortuneMode, readonly ChatAnalysisMode[]> = {
  'eastern-fortune-telling': chatBaziAnalysisModes,
  zodiac: chatZodiacAnalysisModes,
  tarot: chatTarotAnalysisModes,
  vedic: chatVedicAnalysisModes,
};

export const getChatAnalysisModesForFortuneMode = (
  fortuneMode: ChatFortuneMode,
): readonly ChatAnalysisMode[] => ANALYSIS_MODES[fortuneMode];

export const getDefaultChatAnalysisModeForFortuneMode = (fortuneMode: ChatFortuneMode): ChatAnalysisMode =>
  ANALYSIS_MODES[fortuneMode][0] as ChatAnalysisMode;

export const isChatAnalysisModeAllowedForFortuneMode = (
  mode: ChatAnalysisMode,
  fortuneMode: ChatFortuneMode | null,
): boolean => fortuneMode !== null && ANALYSIS_MODES[fortuneMode].includes(mode);

export const isPairChatAnalysisMode = (mode: ChatAnalysisMode): boolean =>
  getChatAnalysisProfileCount(mode) === 2;
