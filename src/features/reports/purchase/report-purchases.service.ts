import {
  type CancelReportPurchaseRequest,
  type ConfirmReportPurchaseRequest,
  type CreateReportPurchaseRequest,
  cancelReportPurchaseRequestSchema,
  cancelReportPurchaseResponseSchema,
  confirmReportPurchaseRequestSchema,
  createReportPurchaseRequestSchema,
  type ReportPurchaseHistoryQuery,
  reportPurchaseHistoryClientResponseSchema,
  reportPurchaseHistoryQuerySchema,
  reportPurchaseStatusResponseSchema,
  wantsReportPurchaseHistoryAllStatuses,
  wantsReportPurchaseHistoryBenefitOrders,
  wantsReportPurchaseHistoryProfileSummaries,
} from '@orlavo/shared-types/report-purchase';
import { getErrorStatus } from '@/core/failure';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

export async function createReportPurchase(request: CreateReportPurchaseRequest) {
  const body = createReportPurchaseRequestSchema.parse(request);
  return reportPurchaseStatusResponseSchema.parse(await apiPost(buildApiUrl('/report-purchases'), body));
}

export async function confirmReportPurchase(purchaseId: string, confirmation: ConfirmReportPurchaseRequest) {
  const body = confirmReportPurchaseRequestSchema.parse(confirmation);
  const url = buildApiUrl(apiPath`/report-purchases/${purchaseId}/confirm`);
  return reportPurchaseStatusResponseSchema.parse(await apiPost(url, body));
}

export async function getReportPurchase(purchaseId: string) {
  const url = buildApiUrl(apiPath`/report-purchases/${purchaseId}`);
  return reportPurchaseStatusResponseSchema.parse(await apiGet(url));
}

export async function getReportPurchaseByIdempotencyKey(idempotencyKey: string) {
  const url = buildApiUrl(apiPath`/report-purchases/by-idempotency/${idempotencyKey}`);
  return reportPurchaseStatusResponseSchema.parse(await apiGet(url));
}

export async function cancelReportPurchase(request: CancelReportPurchaseRequest) {
  const body = cancelReportPurchaseRequestSchema.parse(request);
  return cancelReportPurchaseResponseSchema.parse(
    await apiPost(buildApiUrl('/report-purchases/cancel'), body),
  );
}

function buildReportPurchaseHistorySearchParams(query: ReportPurchaseHistoryQuery): string {
  const search = new URLSearchParams({ limit: String(query.limit) });
  if (query.cursor) search.set('cursor', query.cursor);
  if (wantsReportPurchaseHistoryProfileSummaries(query)) search.set('includeProfileSummaries', 'true');
  if (wantsReportPurchaseHistoryBenefitOrders(query)) search.set('includeBenefitOrders', 'true');
  if (wantsReportPurchaseHistoryAllStatuses(query)) search.set('includeAllStatuses', 'true');
  return search.toString();
}

export async function listReportPurchaseHistory(wish: Partial<ReportPurchaseHistoryQuery> = {}) {
  const query = reportPurchaseHistoryQuerySchema.parse({
    ...wish,
    includeProfileSummaries: wish.includeProfileSummaries ?? true,
    includeBenefitOrders: wish.includeBenefitOrders ?? true,
  });
  const full = buildReportPurchaseHistorySearchParams(query);
  const plain = buildReportPurchaseHistorySearchParams({ limit: query.limit, cursor: query.cursor });
  const ask = (search: string) => apiGet(buildApiUrl(`/report-purchases?${search}`));
  const answer = await ask(full).catch((error: unknown) => {
    // An older server knows none of the flags.
    const status = getErrorStatus(error);
    if ((status === 400 || status === 422) && full !== plain) return ask(plain);
    throw error;
  });
  return lenient(reportPurchaseHistoryClientResponseSchema).parse(answer);
}
