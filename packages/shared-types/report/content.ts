/*
 * Describes the written body of a report as zod schemas, with each static type inferred from its
 * schema so that the two can't drift apart. reportContentSchema is the root and nests the others:
 * keywords, a summary with its score, sections with their items, and a closing with its questions.
 * Lists that have a default come out as empty arrays when the input leaves them out.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const reportKeywordSchema = z.object({ label: trimmedText(), value: trimmedText() });
export type ReportKeyword = z.infer<typeof reportKeywordSchema>;

export const reportSectionItemSchema = z.object({ label: trimmedText(), value: trimmedText() });
export type ReportSectionItem = z.infer<typeof reportSectionItemSchema>;

export const reportSectionSchema = z.object({
  key: trimmedText(),
  number: trimmedText(),
  title: trimmedText(),
  subtitle: trimmedText().nullish(),
  items: z.array(reportSectionItemSchema).default([]),
  content: trimmedText().nullish(),
});
export type ReportSection = z.infer<typeof reportSectionSchema>;

export const reportQuestionSchema = z.object({ id: trimmedText(), text: trimmedText() });
export type ReportQuestion = z.infer<typeof reportQuestionSchema>;

export const reportClosingSchema = z.object({
  title: trimmedText(),
  body: trimmedText(),
  questions: z.array(reportQuestionSchema).default([]),
});
export type ReportClosing = z.infer<typeof reportClosingSchema>;

/**
 * Both ends count and fractions pass: 0, 99.5 and 100 are accepted, 100.1 is refused.
 */
export const reportScoreSchema = z.number().min(0).max(100);

export const reportSummarySchema = z.object({ overallScore: reportScoreSchema.optional() });
export type ReportSummary = z.infer<typeof reportSummarySchema>;

/**
 * Unlike intro and keywords, sections has no default, so a content without that key is refused,
 * though an empty array passes. A nullish field may be absent or null; summary may be absent but
 * not null.
 */
export const reportContentSchema = z.object({
  title: trimmedText(),
  subtitle: trimmedText(),
  intro: z.array(trimmedText()).default([]),
  keywords: z.array(reportKeywordSchema).default([]),
  quote: trimmedText().nullish(),
  summary: reportSummarySchema.optional(),
  sections: z.array(reportSectionSchema),
  closing: reportClosingSchema.nullish(),
  disclaimer: trimmedText().nullish(),
});
export type ReportContent = z.infer<typeof reportContentSchema>;
