/*
 * Names the known reports, how many profiles each needs and which of them count as AI generated. A
 * report type is any trimmed text within the length limit, so the two lists describe known types
 * and don't restrict what parses.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

/** An open set: the catalogue may offer reports that this build doesn't know yet. */
export const reportTypeSchema = trimmedText(1, 64);

export const reportGenerationStatusSchema = z.enum(['pending', 'processing', 'succeeded', 'failed']);
export type ReportGenerationStatus = z.infer<typeof reportGenerationStatusSchema>;

/**
 * The union of literals makes the inferred count 1 or 2 instead of any number.
 */
export const reportTypeDefinitionSchema = z.object({
  reportType: reportTypeSchema,
  requiredProfileCount: z.union([z.literal(1), z.literal(2)]),
});
export type ReportTypeDefinition = z.infer<typeof reportTypeDefinitionSchema>;

export const REPORT_TYPE_DEFINITIONS: readonly ReportTypeDefinition[] = [
  { reportType: 'soulmate_portrait', requiredProfileCount: 1 },
  { reportType: 'wealth_2026', requiredProfileCount: 1 },
  { reportType: 'love_2026', requiredProfileCount: 1 },
  { reportType: 'career_2026', requiredProfileCount: 1 },
  { reportType: 'personal_growth_2026', requiredProfileCount: 1 },
  { reportType: 'current_status_2026', requiredProfileCount: 1 },
  { reportType: 'comprehensive_exploration_2026', requiredProfileCount: 1 },
];

/**
 * Leaves out 'soulmate_portrait' and 'wealth_2026'. Nothing links this list to the definitions
 * above, so each is kept up by hand.
 */
export const AI_GENERATED_REPORT_TYPES = [
  'love_2026',
  'career_2026',
  'personal_growth_2026',
  'current_status_2026',
  'comprehensive_exploration_2026',
] as const;

/**
 * An unknown type such as 'luck_2031' gives false and doesn't throw.
 */
export function isAiGeneratedReportType(reportType: string): boolean {
  // The cast is needed because includes on the literal tuple takes only its own members, not any
  // string.
  return (AI_GENERATED_REPORT_TYPES as readonly string[]).includes(reportType);
}

export const reportPurchaseIntentSchema = z.object({
  reportType: reportTypeSchema,
  reportId: trimmedText().optional(),
});
export type ReportPurchaseIntent = z.infer<typeof reportPurchaseIntentSchema>;
