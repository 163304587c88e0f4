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

export const DEFAULT_BAZI_CHAT_ANALYSIS_MODE = 'birth-cal';
export const DEFAULT_ZODIAC_CHAT_ANALYSIS_MODE = 'natal';
export const DEFAULT_TAROT_CHAT_ANALYSIS_MODE = 'tarot-reading';

const ANALYSIS_MODES: Record<ChatFortuneMode, readonly ChatAnalysisMode[]> = {
  'eastern-fortune-telling': chatBaziAnalysisModes,
  zodiac: chatZodiacAnalysisModes,
  tarot: chatTarotAnalysisModes,
  vedic: chatVedicAnalysisModes,
};

const DEFAULT_MODES: Record<ChatFortuneMode, ChatAnalysisMode> = {
  'eastern-fortune-telling': DEFAULT_BAZI_CHAT_ANALYSIS_MODE,
  zodiac: DEFAULT_ZODIAC_CHAT_ANALYSIS_MODE,
  tarot: DEFAULT_TAROT_CHAT_ANALYSIS_MODE,
  vedic: 'vedic-reading',
};

/** The Islamic calendar has no chart of its own. */
export const normalizeChatFortuneMode = <Mode extends string>(mode: Mode) =>
  (mode === 'islamic-calendar' ? 'zodiac' : mode) as Exclude<Mode, 'islamic-calendar'> | 'zodiac';

const listedOrBazi = (fortuneMode: string) =>
  (Object.hasOwn(ANALYSIS_MODES, fortuneMode) ? fortuneMode : 'eastern-fortune-telling') as ChatFortuneMode;

export const getChatAnalysisModesForFortuneMode = (fortuneMode: string): readonly ChatAnalysisMode[] =>
  ANALYSIS_MODES[listedOrBazi(fortuneMode)];

export const getDefaultChatAnalysisModeForFortuneMode = (fortuneMode: string): ChatAnalysisMode =>
  DEFAULT_MODES[listedOrBazi(fortuneMode)];

export const isChatAnalysisModeAllowedForFortuneMode = (
  mode: ChatAnalysisMode,
  fortuneMode: string | null,
): boolean => fortuneMode !== null && getChatAnalysisModesForFortuneMode(fortuneMode).includes(mode);

export const isPairChatAnalysisMode = (mode: ChatAnalysisMode): boolean =>
  getChatAnalysisProfileCount(mode) === 2;
