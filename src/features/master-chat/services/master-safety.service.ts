/*
 * Reports, blocks and unblocks masters through the safety endpoints, and picks out the one error
 * that has its own message.
 */
import {
  blockMasterResponseSchema,
  type ReportMasterRequest,
  reportMasterRequestSchema,
  reportMasterResponseSchema,
  unblockMasterResponseSchema,
} from '@orlavo/shared-types/safety';
import { ApiError, apiPath, apiPost, buildApiUrl } from '@/services/api';

/**
 * The masterId goes into the path and the rest into the body. The type demands only reasonCode
 * besides it; the request schema decides about the other fields.
 */
export async function reportMaster({
  masterId,
  ...report
}: Partial<ReportMasterRequest> & Pick<ReportMasterRequest, 'reasonCode'> & { masterId: string }) {
  const url = buildApiUrl(apiPath`/safety/reports/masters/${masterId}`);
  return reportMasterResponseSchema.parse(await apiPost(url, reportMasterRequestSchema.parse(report)));
}

export const blockMaster = async (masterId: string) =>
  blockMasterResponseSchema.parse(await apiPost(buildApiUrl(apiPath`/safety/masters/${masterId}/block`)));

export const unblockMaster = async (masterId: string) =>
  unblockMasterResponseSchema.parse(await apiPost(buildApiUrl(apiPath`/safety/masters/${masterId}/unblock`)));

/**
 * The message is a function, so its text is built only when the code matches. Null leaves the
 * error to the caller.
 */
export const resolveAccountBlockLimitMessage = (error: unknown, message: () => string): string | null =>
  error instanceof ApiError && error.code === 'SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED' ? message() : null;
