import { z } from 'zod';

/** A fortune mode frames a chat: it decides which analyses are offered. */
export const chatFortuneModeSchema = z.enum(['eastern-fortune-telling', 'zodiac', 'tarot', 'vedic']);
export type ChatFortuneMode = z.infer<typeof chatFortuneModeSchema>;

// Menus show each list in its order.
export const chatBaziAnalysisModes = ['birth-cal', 'paipan', 'liupan', 'hepan'] as const;
export const chatZodiacAnalysisModes = [
  'natal',
  'synastry',
  'composite',
  'transit',
  'progressed',
  'solar-arc',
  'solar-return',
  'lunar-return',
] as const;
export const chatTarotAnalysisModes = ['tarot-reading'] as const;
export const chatVedicAnalysisModes = ['vedic-reading'] as const;

export const chatAnalysisModeSchema = z.enum([
  ...chatBaziAnalysisModes,
  ...chatZodiacAnalysisModes,
  ...chatTarotAnalysisModes,
  ...chatVedicAnalysisModes,
]);
export type ChatAnalysisMode = z.infer<typeof chatAnalysisModeSchema>;

/** The analyses that compare two people. */
export const chatPairAnalysisModes = ['hepan', 'synastry', 'composite'] as const;

export function getChatAnalysisProfileCount(mode: ChatAnalysisMode): 0 | 1 | 2 {
  if (mode === 'tarot-reading') return 0;
  return (chatPairAnalysisModes as readonly ChatAnalysisMode[]).includes(mode) ? 2 : 1;
}
