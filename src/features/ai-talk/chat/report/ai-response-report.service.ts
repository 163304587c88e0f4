/*
 * Posts a report about an answer to the API, parsing the request before it is sent and the reply
 * after it arrives, so that a mismatch in either rejects the promise.
 */
import {
  type ReportAiResponseRequest,
  type ReportAiResponseResponse,
  reportAiResponseRequestSchema,
  reportAiResponseResponseSchema,
} from '@orlavo/shared-types/safety';
import { apiPost, buildApiUrl } from '@/services/api';

export async function reportAiResponse(request: ReportAiResponseRequest): Promise<ReportAiResponseResponse> {
  const body = reportAiResponseRequestSchema.parse(request);
  return reportAiResponseResponseSchema.parse(
    await apiPost(buildApiUrl('/safety/reports/ai-responses'), body),
  );
}
