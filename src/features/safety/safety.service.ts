/*
 * Sends blocks, unblocks and reports to the server. Each call checks its input against a shared
 * schema, posts it, and parses the answer before handing it back, so a caller gets either data of
 * the agreed shape or a rejected promise.
 */
import {
  blockMasterParamsSchema,
  blockMasterResponseSchema,
  type MasterUserReportReason,
  type ReportAiResponseRequest,
  reportAiResponseRequestSchema,
  reportAiResponseResponseSchema,
  reportAndBlockUserRequestSchema,
  reportAndBlockUserResponseSchema,
  reportMasterRequestSchema,
  reportMasterResponseSchema,
  type UserMasterReportReason,
  unblockMasterResponseSchema,
  unblockUserParamsSchema,
  unblockUserResponseSchema,
} from '@orlavo/shared-types/safety';
import { ApiError, apiPath, apiPost, buildApiUrl } from '@/services/api';

/**
 * Throws on an ID that doesn't fit. The calls below use it while they build the address, so
 * nothing has been sent by then.
 */
const master = (masterId: string) => blockMasterParamsSchema.parse({ masterId }).masterId;
const user = (userId: string) => unblockUserParamsSchema.parse({ userId }).userId;

export async function blockMaster(masterId: string) {
  const url = buildApiUrl(apiPath`/safety/masters/${master(masterId)}/block`);
  return blockMasterResponseSchema.parse(await apiPost(url));
}

export async function unblockMaster(masterId: string) {
  const url = buildApiUrl(apiPath`/safety/masters/${master(masterId)}/unblock`);
  return unblockMasterResponseSchema.parse(await apiPost(url));
}

export async function unblockUser(userId: string) {
  const url = buildApiUrl(apiPath`/safety/users/${user(userId)}/unblock`);
  return unblockUserResponseSchema.parse(await apiPost(url));
}

/**
 * `masterId` goes into the path and the rest into the body.
 */
interface MasterReport {
  masterId: string;
  reasonCode: UserMasterReportReason;
  details?: string | null;
}

export async function reportMaster({ masterId, ...report }: MasterReport) {
  const url = buildApiUrl(apiPath`/safety/reports/masters/${master(masterId)}`);
  // The argument is parsed before `apiPost` runs, so a report that doesn't fit is never posted.
  return reportMasterResponseSchema.parse(await apiPost(url, reportMasterRequestSchema.parse(report)));
}

/** A master's report of a customer. */
export async function reportAndBlockUser(
  userId: string,
  reasonCode: MasterUserReportReason = 'spam',
  details?: string | null,
) {
  const url = buildApiUrl(apiPath`/safety/users/${user(userId)}/report-and-block`);
  // A missing reason has become "spam" by now, as the default stands in for undefined.
  const body = reportAndBlockUserRequestSchema.parse({ reasonCode, details });
  return reportAndBlockUserResponseSchema.parse(await apiPost(url, body));
}

export async function reportAiResponse(request: ReportAiResponseRequest) {
  // Posts the parsed copy, not the object that was passed in.
  const body = reportAiResponseRequestSchema.parse(request);
  return reportAiResponseResponseSchema.parse(
    await apiPost(buildApiUrl('/safety/reports/ai-responses'), body),
  );
}

/**
 * Null for every other error, so the caller can fall back to a message of its own. The text comes
 * as a function and is made only when the limit is the cause.
 */
export const resolveAccountBlockLimitMessage = (error: unknown, message: () => string): string | null =>
  error instanceof ApiError && error.code === 'SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED' ? message() : null;
