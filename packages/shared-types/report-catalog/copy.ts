/*
 * Shapes the titles and summaries of catalog reports in their languages, and the exchange that has
 * them translated. Drafts may lack languages or single fields, while the visible form demands the
 * complete text in all seven. A translation request carries one complete source and a list of
 * target locales, and the answer reports success or failure for each locale by itself.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { TRANSLATED_LOCALES, WRITTEN_LOCALES } from '../locales';

export const REPORT_CATALOG_LOCALES = WRITTEN_LOCALES;
export const REPORT_CATALOG_TRANSLATION_TARGET_LOCALES = TRANSLATED_LOCALES;

/**
 * The enum is built from the shared locale list, so a locale added there is accepted here at once.
 * The two localized content objects below spell out their keys and must be extended by hand.
 */
export const reportCatalogTranslationTargetLocaleSchema = z.enum(REPORT_CATALOG_TRANSLATION_TARGET_LOCALES);
export type ReportCatalogTranslationTargetLocale = z.infer<typeof reportCatalogTranslationTargetLocaleSchema>;

export const reportCatalogStatusSchema = z.enum(['visible', 'hidden']);
export type ReportCatalogStatus = z.infer<typeof reportCatalogStatusSchema>;

export const reportCatalogLocaleContentSchema = z.object({
  title: trimmedText(1, 80),
  summary: trimmedText(1, 240),
});
export type ReportCatalogLocaleContent = z.infer<typeof reportCatalogLocaleContentSchema>;

/**
 * Partial lets a field be missing but does not loosen it: a title that is given must still keep to
 * 1 to 80 characters.
 */
export const reportCatalogDraftLocaleContentSchema = reportCatalogLocaleContentSchema.partial();
export type ReportCatalogDraftLocaleContent = z.infer<typeof reportCatalogDraftLocaleContentSchema>;

/**
 * A language outside these seven keys is dropped without an error when parsed, so its text would
 * be lost on saving.
 */
export const reportCatalogLocalizedContentSchema = z.object({
  'zh-CN': reportCatalogDraftLocaleContentSchema.optional(),
  en: reportCatalogDraftLocaleContentSchema.optional(),
  ms: reportCatalogDraftLocaleContentSchema.optional(),
  th: reportCatalogDraftLocaleContentSchema.optional(),
  id: reportCatalogDraftLocaleContentSchema.optional(),
  vi: reportCatalogDraftLocaleContentSchema.optional(),
  km: reportCatalogDraftLocaleContentSchema.optional(),
});
export type ReportCatalogLocalizedContent = z.infer<typeof reportCatalogLocalizedContentSchema>;

/** A report that users see speaks all languages. */
export const visibleReportCatalogLocalizedContentSchema = z.object({
  'zh-CN': reportCatalogLocaleContentSchema,
  en: reportCatalogLocaleContentSchema,
  ms: reportCatalogLocaleContentSchema,
  th: reportCatalogLocaleContentSchema,
  id: reportCatalogLocaleContentSchema,
  vi: reportCatalogLocaleContentSchema,
  km: reportCatalogLocaleContentSchema,
});
export type VisibleReportCatalogLocalizedContent = z.infer<typeof visibleReportCatalogLocalizedContentSchema>;

/**
 * At least one target is needed. A locale named twice is refused, as the set then has size 1
 * against a list length of 2.
 */
export const reportCatalogTranslationRequestSchema = z.object({
  source: reportCatalogLocaleContentSchema,
  targetLocales: z
    .array(reportCatalogTranslationTargetLocaleSchema)
    .min(1)
    .max(REPORT_CATALOG_TRANSLATION_TARGET_LOCALES.length)
    .refine((locales) => new Set(locales).size === locales.length, 'Target locales must be unique'),
});
export type ReportCatalogTranslationRequest = z.infer<typeof reportCatalogTranslationRequestSchema>;

/**
 * The success flag decides which field exists: copy when true, message when false. One language
 * can thus fail while the others still deliver their text.
 */
export const reportCatalogTranslationResultSchema = z.discriminatedUnion('success', [
  z.object({
    locale: reportCatalogTranslationTargetLocaleSchema,
    success: z.literal(true),
    copy: reportCatalogLocaleContentSchema,
  }),
  z.object({
    locale: reportCatalogTranslationTargetLocaleSchema,
    success: z.literal(false),
    message: trimmedText(1, 500),
  }),
]);
export type ReportCatalogTranslationResult = z.infer<typeof reportCatalogTranslationResultSchema>;

/**
 * Match results by their locale, not by position. Nothing here promises the order of the request
 * or an answer for each target.
 */
export const reportCatalogTranslationResponseSchema = z.object({
  results: z.array(reportCatalogTranslationResultSchema),
});
export type ReportCatalogTranslationResponse = z.infer<typeof reportCatalogTranslationResponseSchema>;
