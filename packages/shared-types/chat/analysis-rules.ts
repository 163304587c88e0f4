/*
 * Holds the rules that tie the fields of an analysis choice together, for use as a refinement on a
 * schema that has those fields. The function looks up the analyses of the fortune mode and the
 * number of people of the analysis, and adds an issue for each rule broken. It does not stop at
 * the first, so a caller can receive several at once. The `zod` import is for types only.
 */
import type { z } from 'zod';
import {
  type ChatAnalysisMode,
  type ChatFortuneMode,
  chatBaziAnalysisModes,
  chatTarotAnalysisModes,
  chatVedicAnalysisModes,
  chatZodiacAnalysisModes,
  getChatAnalysisProfileCount,
} from './analysis-modes';

type AnalysisChoice = {
  fortuneMode: ChatFortuneMode;
  mode: ChatAnalysisMode;
  profileIds: string[];
  /**
   * Left unknown because only presence is tested here; the shape of the selection is up to the
   * calling schema. Null counts as present.
   */
  tarot?: unknown;
  tarotUsageOperationId?: unknown;
};

/**
 * The record type demands an entry for each fortune mode, so a new mode does not compile until its
 * analyses are listed.
 */
const MODES_OF_FORTUNE: Record<ChatFortuneMode, { modes: readonly ChatAnalysisMode[]; refusal: string }> = {
  'eastern-fortune-telling': {
    modes: chatBaziAnalysisModes,
    refusal: 'eastern-fortune-telling mode only supports birth-cal, paipan, liupan, and hepan',
  },
  zodiac: { modes: chatZodiacAnalysisModes, refusal: 'zodiac mode only supports astrology chart modes' },
  tarot: { modes: chatTarotAnalysisModes, refusal: 'tarot mode only supports tarot-reading' },
  vedic: { modes: chatVedicAnalysisModes, refusal: 'vedic mode only supports vedic-reading' },
};

/**
 * Indexed by the profile count itself, so the order must stay 0, 1, 2.
 */
const PROFILE_COUNT_REFUSALS = [
  'requires no profiles',
  'requires exactly 1 profile',
  'requires exactly 2 profiles',
];

/** Ties a fortune mode to its analyses, to the tarot selection and to the number of people. */
export function validateFortuneModeAndProfileCardinality(
  choice: AnalysisChoice,
  context: z.RefinementCtx,
): void {
  const { fortuneMode, mode, profileIds, tarot, tarotUsageOperationId } = choice;
  const refuse = (field: keyof AnalysisChoice, message: string) =>
    context.addIssue({ code: 'custom', path: [field], message });

  // The count alone would let ['a', 'a'] through as a pair: the length is 2, but the set holds 1.
  if (new Set(profileIds).size < profileIds.length) {
    refuse('profileIds', 'profileIds must not contain duplicates');
  }
  const { modes, refusal } = MODES_OF_FORTUNE[fortuneMode];
  if (!modes.includes(mode)) refuse('mode', refusal);
  if (fortuneMode === 'tarot') {
    if (tarot === undefined) refuse('tarot', 'tarot mode requires a Tarot selection');
  } else {
    if (tarot !== undefined) refuse('tarot', 'tarot selection is only valid for tarot mode');
    if (tarotUsageOperationId !== undefined) {
      refuse('tarotUsageOperationId', 'Tarot usage operation is only valid for tarot mode');
    }
  }
  // The count follows the analysis, not the fortune mode, so it is checked even when the two do
  // not fit each other.
  const profileCount = getChatAnalysisProfileCount(mode);
  if (profileIds.length !== profileCount) {
    refuse('profileIds', `${mode} mode ${PROFILE_COUNT_REFUSALS[profileCount]}`);
  }
}
