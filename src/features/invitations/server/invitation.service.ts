/*
 * Sends the invitation requests and checks what comes back against the shared schemas, so callers
 * get parsed data or a rejected promise. Both history lists go through getPage, and two predicates
 * recognise particular business errors.
 */
import {
  type InvitationBusinessErrorCode,
  type InvitationHistoryQuery,
  invitationBusinessErrorSchema,
  invitationHistoryNodeIdSchema,
  invitationHistoryQuerySchema,
  invitationHistoryResponseSchema,
  invitationSummarySchema,
} from '@orlavo/shared-types/invitation';
import { isRecord } from '@/core/is-record';
import { apiGet, apiPath, apiPut, buildApiUrl } from '@/services/api';

type PageRequest = Partial<InvitationHistoryQuery>;

/** Gives the user a code if they have none yet. There is no other way to read it. */
export const ensureMyInvitation = async () =>
  invitationSummarySchema.parse(await apiPut(buildApiUrl('/invitations/me')));

async function getPage(path: string, request: PageRequest) {
  const { cursor, limit } = invitationHistoryQuerySchema.parse(request);
  // The first page has no cursor, so its query is just "limit=20"; a later one is
  // "cursor=2&limit=20".
  const query = new URLSearchParams({ ...(cursor && { cursor }), limit: String(limit) });
  return invitationHistoryResponseSchema.parse(await apiGet(buildApiUrl(`${path}?${query}`)));
}

export const getMyInvitationHistory = (request: PageRequest) => getPage('/invitations/me/history', request);

/**
 * Being async turns a node id that fails its schema into a rejection instead of a synchronous
 * throw.
 */
export const getMyInvitationChildren = async (nodeId: string, request: PageRequest) =>
  getPage(apiPath`/invitations/me/history/${invitationHistoryNodeIdSchema.parse(nodeId)}/children`, request);

/**
 * An error of another shape fails safeParse, which leaves data undefined, so the answer is false
 * and nothing is thrown.
 */
const isBusinessError = (code: InvitationBusinessErrorCode) => (error: unknown) =>
  isRecord(error) && invitationBusinessErrorSchema.safeParse(error.data).data?.code === code;

export const hasInvitationPhoneRequiredError = isBusinessError('INVITATION_PHONE_REQUIRED');
export const isInvitationHistoryNodeNotFoundError = isBusinessError('INVITATION_HISTORY_NODE_NOT_FOUND');
