/*
 * Narrows the general report content to the sections of each type of report. Five types have
 * exactly five sections in a fixed order, built by one helper from their lists of keys. The wealth
 * report has its own, looser schema: its keys come from a list of eleven, but neither their order
 * nor their number is checked.
 */
import { z } from 'zod';
import { reportContentSchema, reportScoreSchema, reportSectionSchema } from './content';

/**
 * The order is part of the format: the schema expects the sections in this sequence, so moving a
 * key refuses reports that are stored in the old order.
 */
export const LOVE_2026_REPORT_SECTION_KEYS = [
  'emotionalFoundation',
  'relationshipPattern',
  'idealPartner',
  'currentLoveState',
  'relationshipGrowth',
] as const;
export const CAREER_2026_REPORT_SECTION_KEYS = [
  'careerAdvantages',
  'careerShortcomings',
  'careerDirection',
  'careerOpportunities',
  'careerBreakthrough',
] as const;
export const PERSONAL_GROWTH_2026_REPORT_SECTION_KEYS = [
  'growthFoundation',
  'innerDrive',
  'coreAbilities',
  'growthLimits',
  'futureGrowth',
] as const;
export const CURRENT_STATUS_2026_REPORT_SECTION_KEYS = [
  'lifeStage',
  'mindBodyState',
  'nearTermOpportunities',
  'nearTermChallenges',
  'nextActions',
] as const;
export const COMPREHENSIVE_EXPLORATION_2026_REPORT_SECTION_KEYS = [
  'lifeMainline',
  'coreTalents',
  'lifeLessons',
  'lifeDirections',
  'futureTrends',
] as const;
export const WEALTH_2026_REPORT_SECTION_KEYS = [
  'innateFortunePattern',
  'yearlyFortuneStarCategory',
  'yearlyFortuneStarVisibility',
  'majorFortunePeriodVsYearly',
  'bodyStrengthVsWeakness',
  'yearlyVsDestinyBranch',
  'yearlyFortuneTreasuryInfo',
  'yearlyMonthlyFortuneAndInvestmentTips',
  'fortuneLeakageRiskTips',
  'fortuneImprovementSuggestions',
  'masterFortuneSuggestions',
] as const;

/**
 * The fixed length makes a list with four or six keys a compile error; "as const" on the lists is
 * what lets them fit.
 */
type FiveKeys = readonly [string, string, string, string, string];

/** The five sections of a report, in the order of their keys. */
function exactFiveSections([first, second, third, fourth, fifth]: FiveKeys) {
  // Parsing demands the exact key, although the inferred type of the key is just string.
  const section = (key: string) => reportSectionSchema.extend({ key: z.literal(key) });
  // A tuple checks by position: a love report that starts with 'relationshipPattern' fails, and so
  // does one with a section too few or too many.
  return z.tuple([section(first), section(second), section(third), section(fourth), section(fifth)]);
}

/**
 * Only the sections are replaced; the rest of the general content stays as it is.
 */
const contentOfFive = (keys: FiveKeys) => reportContentSchema.extend({ sections: exactFiveSections(keys) });

export const love2026ReportContentSchema = contentOfFive(LOVE_2026_REPORT_SECTION_KEYS);
export const career2026ReportContentSchema = contentOfFive(CAREER_2026_REPORT_SECTION_KEYS);
export const personalGrowth2026ReportContentSchema = contentOfFive(PERSONAL_GROWTH_2026_REPORT_SECTION_KEYS);
export const currentStatus2026ReportContentSchema = contentOfFive(CURRENT_STATUS_2026_REPORT_SECTION_KEYS);
export const comprehensiveExploration2026ReportContentSchema = contentOfFive(
  COMPREHENSIVE_EXPLORATION_2026_REPORT_SECTION_KEYS,
);

export const wealth2026ReportSectionKeySchema = z.enum(WEALTH_2026_REPORT_SECTION_KEYS);
export type Wealth2026ReportSectionKey = z.infer<typeof wealth2026ReportSectionKeySchema>;

export const wealth2026ReportSectionSchema = reportSectionSchema.extend({
  key: wealth2026ReportSectionKeySchema,
});
export type Wealth2026ReportSection = z.infer<typeof wealth2026ReportSectionSchema>;

/**
 * The summary is a plain object schema, so fields other than overallScore are dropped, not
 * refused. The sections may be empty or repeat a key.
 */
export const wealth2026ReportContentSchema = reportContentSchema.extend({
  summary: z.object({ overallScore: reportScoreSchema }),
  sections: z.array(wealth2026ReportSectionSchema),
});
export type Wealth2026ReportContent = z.infer<typeof wealth2026ReportContentSchema>;
