/*
 * Loads the report catalog and puts on each item the client context that its purchase options were
 * made for. When the server refuses the policy field, the request is repeated once without it, and
 * the search parameters then tell which of the two was answered.
 */
import type { AppLocale } from '@orlavo/shared-types/common';
import {
  type ReportCatalogClientContext,
  type ReportCatalogListItem,
  type ReportCatalogListResponse,
  reportCatalogListQuerySchema,
  reportCatalogListResponseSchema,
} from '@orlavo/shared-types/report-catalog';
import { z } from 'zod';
import { ApiError, apiGet, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

export interface ReportCatalogItem extends ReportCatalogListItem {
  /** To be sent with a purchase of this item: what its options were made for. */
  purchaseClientContext?: ReportCatalogClientContext;
}

interface ReportCatalog extends ReportCatalogListResponse {
  items: ReportCatalogItem[];
}

const POLICY_FIELD = 'paymentCapabilityPolicy';

const validationFailureSchema = z.object({
  message: z.literal('Validation failed'),
  errors: z.object({ formErrors: z.array(z.unknown()), fieldErrors: z.object({}) }),
});

/**
 * A message that names the field is enough with either status. The general validation failure
 * doesn't say what was wrong, so it counts only with 400.
 */
function isPolicyRejection(error: unknown): boolean {
  if (!(error instanceof ApiError) || (error.status !== 400 && error.status !== 422)) return false;
  return (
    error.message.includes(POLICY_FIELD) ||
    (error.status === 400 && validationFailureSchema.safeParse(error.data).success)
  );
}

export async function loadReportCatalog(
  locale: AppLocale = 'en',
  context?: ReportCatalogClientContext,
): Promise<ReportCatalog> {
  const query = reportCatalogListQuerySchema.parse({ locale, ...context });
  const search = new URLSearchParams({ locale });
  // Without a context only the locale is sent.
  if ('platform' in query) {
    for (const field of ['appVersion', 'distributionChannel', 'market', 'platform', POLICY_FIELD] as const) {
      if (query[field]) search.set(field, query[field]);
    }
  }
  // The URL is built at each call, so deleting the field below changes the second request.
  const ask = () => apiGet(buildApiUrl(`/reports/catalog?${search}`));
  const answer = await ask().catch((error: unknown) => {
    // A failure of the second request isn't caught here and reaches the caller.
    if (!search.has(POLICY_FIELD) || !isPolicyRejection(error)) throw error;
    search.delete(POLICY_FIELD);
    return ask();
  });
  const catalog = lenient(reportCatalogListResponseSchema).parse(answer);
  if (!context) return catalog;

  const { paymentCapabilityPolicy: _, ...withoutPolicy } = context;
  // The policy is kept only if the answered request carried it and the answer names one, so a
  // server that ignores the field yields a context without it.
  const purchaseClientContext =
    search.has(POLICY_FIELD) && catalog.paymentCapabilityPolicy ? context : withoutPolicy;
  return { ...catalog, items: catalog.items.map((item) => ({ ...item, purchaseClientContext })) };
}
