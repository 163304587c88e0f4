/*
 * Defines the query and the pages of a user's purchase history. Query flags arrive as booleans or
 * as text and are read through the "wants" functions. The items share the shape of a purchase plus
 * its visible localized content, and come in three forms that differ in whether profile summaries
 * are forbidden, required or optional. Each form has its own page schema.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { visibleReportCatalogLocalizedContentSchema } from '../report-catalog/copy';
import { reportPurchaseShape, reportPurchaseStatusSchema } from './purchase';
import { requireFreeSettlementEvidence } from './settlement';

/** The statuses of an order that has been paid for. */
export const reportPurchaseHistoryStatusSchema = reportPurchaseStatusSchema.extract([
  'paid',
  'generating',
  'completed',
  'generation_failed',
  'refund_pending',
  'refunded',
]);

/**
 * The value is checked but not converted, so 'false' stays a text, which is truthy. Test a flag
 * with its "wants" function, not directly.
 */
const flagSchema = z.literal([true, false, 'true', 'false']).optional();
export const reportPurchaseHistoryIncludeProfileSummariesQuerySchema = flagSchema;
export const reportPurchaseHistoryIncludeBenefitOrdersQuerySchema = flagSchema;
export const reportPurchaseHistoryIncludeAllStatusesQuerySchema = flagSchema;

/**
 * The limit may come as text: '30' becomes 30 and a missing one 20, but an empty text becomes 0
 * and is refused.
 */
export const reportPurchaseHistoryQuerySchema = z.strictObject({
  limit: z.coerce.number().int().min(1).max(50).default(20),
  cursor: trimmedText(1, 500).optional(),
  includeProfileSummaries: reportPurchaseHistoryIncludeProfileSummariesQuerySchema,
  includeBenefitOrders: reportPurchaseHistoryIncludeBenefitOrdersQuerySchema,
  includeAllStatuses: reportPurchaseHistoryIncludeAllStatusesQuerySchema,
});
export type ReportPurchaseHistoryQuery = z.infer<typeof reportPurchaseHistoryQuerySchema>;

type Flags = Omit<ReportPurchaseHistoryQuery, 'limit' | 'cursor'>;
/**
 * Builds the reader of one flag; a missing flag reads as false.
 */
const wants = (flag: keyof Flags) => (query: Flags) => query[flag] === true || query[flag] === 'true';
export const wantsReportPurchaseHistoryProfileSummaries = wants('includeProfileSummaries');
export const wantsReportPurchaseHistoryBenefitOrders = wants('includeBenefitOrders');
export const wantsReportPurchaseHistoryAllStatuses = wants('includeAllStatuses');

export const reportPurchaseHistoryProfileSummarySchema = z.strictObject({
  id: trimmedText(1, 80),
  name: trimmedText(1, 80),
  localizedName: trimmedText().optional(),
  relationship: trimmedText(1, 20).nullable(),
  isSelf: z.boolean(),
  avatarUrl: z.url().nullable(),
});
export type ReportPurchaseHistoryProfileSummary = z.infer<typeof reportPurchaseHistoryProfileSummarySchema>;

/**
 * A plain object rather than a schema, so that each form can spread it. Refinements do not travel
 * with a shape, which is why every form adds the settlement check again.
 */
const itemShape = { ...reportPurchaseShape, localizedContent: visibleReportCatalogLocalizedContentSchema };
/**
 * Two is also the most profiles that a purchase can be created for.
 */
const summariesSchema = z.array(reportPurchaseHistoryProfileSummarySchema).max(2);

/**
 * Being strict, this form refuses an item that carries profileSummaries.
 */
export const reportPurchaseHistoryItemSchema = z
  .strictObject(itemShape)
  .superRefine(requireFreeSettlementEvidence);
export const reportPurchaseHistoryItemWithProfileSummariesSchema = z
  .strictObject({ ...itemShape, profileSummaries: summariesSchema })
  .superRefine(requireFreeSettlementEvidence);
/**
 * Accepts the items of both forms above, so a client can read either answer with one schema.
 */
export const reportPurchaseHistoryClientItemSchema = z
  .strictObject({ ...itemShape, profileSummaries: summariesSchema.optional() })
  .superRefine(requireFreeSettlementEvidence);
export type ReportPurchaseHistoryClientItem = z.infer<typeof reportPurchaseHistoryClientItemSchema>;

/**
 * One invalid item fails the whole page. The cursor must be present even when there is none to
 * give, and is then null.
 */
const pageOf = <Item extends z.ZodType>(item: Item) =>
  z.strictObject({ items: z.array(item), nextCursor: trimmedText(1, 500).nullable(), hasMore: z.boolean() });

export const reportPurchaseHistoryResponseSchema = pageOf(reportPurchaseHistoryItemSchema);
export const reportPurchaseHistoryResponseWithProfileSummariesSchema = pageOf(
  reportPurchaseHistoryItemWithProfileSummariesSchema,
);
export const reportPurchaseHistoryClientResponseSchema = pageOf(reportPurchaseHistoryClientItemSchema);
export type ReportPurchaseHistoryClientResponse = z.infer<typeof reportPurchaseHistoryClientResponseSchema>;
