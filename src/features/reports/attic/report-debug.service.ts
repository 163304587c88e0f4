/*
 * Requests a debug report and maps the error codes of a failure to translation keys. The request
 * is checked before it is sent and the answer when it arrives, so a caller can meet a schema error
 * as well as one from the API.
 */
import {
  type ReportDocumentDebugCreateRequest,
  reportDocumentCreateResponseSchema,
  reportDocumentDebugCreateRequestSchema,
} from '@orlavo/shared-types/report';
import { getErrorCode } from '@/core/failure';
import { apiPost, buildApiUrl } from '@/services/api';

/** Has a report written without a purchase, where the server allows that. */
export async function createDebugReportDocument(request: ReportDocumentDebugCreateRequest) {
  const body = reportDocumentDebugCreateRequestSchema.parse(request);
  // The global toast is skipped, so the caller has to show the failure.
  const answer = await apiPost(buildApiUrl('/report-documents/debug'), body, { skipGlobalErrorToast: true });
  return reportDocumentCreateResponseSchema.parse(answer);
}

const ERROR_KEYS = [
  ['REPORT_DEBUG_UNAVAILABLE', 'unavailable'],
  ['REPORT_CATALOG_NOT_FOUND', 'catalogNotFound'],
  ['REPORT_GENERATION_CONFIGURATION_MISSING', 'configurationMissing'],
  ['REPORT_TYPE_UNSUPPORTED', 'configurationMissing'],
  ['REPORT_PROFILE_NOT_FOUND', 'profileNotFound'],
] as const;

/** Its text stands under `debug.errors`. */
export function getReportDebugErrorKey(error: unknown) {
  const code = getErrorCode(error);
  // A code that isn't listed gives 'unknown'.
  return ERROR_KEYS.find(([known]) => known === code)?.[1] ?? 'unknown';
}
