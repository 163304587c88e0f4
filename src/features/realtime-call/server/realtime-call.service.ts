/*
 * Wraps the server's call endpoints: bodies with content are checked by a schema before they go
 * out, and each answer is parsed before it is returned, so a caller gets either a typed result or
 * a rejection. Most functions stand alone. Ending, billing sync and summary work together: the
 * first two share running requests by user and session, and the summary waits for those before it
 * asks.
 */
import {
  type ConsultationEndResponse,
  type ConsultationStateResponse,
  consultationStateResponseSchema,
} from '@orlavo/shared-types/billing';
import {
  acceptRealtimeCallInvitationRequestSchema,
  acceptRealtimeCallInvitationResponseSchema,
  type CreateRealtimeCallInvitationRequest,
  type CreateRealtimeCallSessionRequest,
  cancelRealtimeCallInvitationResponseSchema,
  claimRealtimeCallCallerJoinResponseSchema,
  createRealtimeCallChatAuthResponseSchema,
  createRealtimeCallInvitationRequestSchema,
  createRealtimeCallInvitationResponseSchema,
  createRealtimeCallSessionRequestSchema,
  createRealtimeCallSessionResponseSchema,
  endRealtimeCallSessionResponseSchema,
  enterRealtimeCallRoomResponseSchema,
  getCurrentRealtimeCallInvitationResponseSchema,
  getRealtimeCallSessionResponseSchema,
  getRealtimeCallSessionSummaryResponseSchema,
  heartbeatRealtimeCallSessionResponseSchema,
  joinRealtimeCallSessionRequestSchema,
  joinRealtimeCallSessionResponseSchema,
  listRealtimeCallSessionsResponseSchema,
  refreshRealtimeCallRtcTokenResponseSchema,
  rejectRealtimeCallInvitationResponseSchema,
  type UpdateRealtimeCallSessionCaptionsRequest,
  updateRealtimeCallSessionCaptionsRequestSchema,
  updateRealtimeCallSessionCaptionsResponseSchema,
} from '@orlavo/shared-types/realtime-call';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { captureAuthGeneration } from '@/services/auth';
import { getUserId } from '@/store/auth.store';
import { createSharedRequests } from './shared-requests';

/**
 * Bounds the cancel that is sent during sign-out, which should not be held up by a slow network.
 */
const PARTING_TIMEOUT_MS = 2000;

/**
 * The template escapes what is put into it, so an id with a slash stays one path segment: `a/b`
 * becomes `a%2Fb`.
 */
const invitationUrl = (id: string, action: string) =>
  buildApiUrl(apiPath`/realtime-call/invitations/${id}/${action}`);
/**
 * The action is added outside the template because its leading slash must stay a separator.
 * Without an action this is the address of the session itself.
 */
const sessionUrl = (id: string, action = '') => buildApiUrl(apiPath`/realtime-call/sessions/${id}` + action);

/**
 * The parsed envelope is returned whole; its invitation may be null when there is none.
 */
export const getCurrentRealtimeCallInvitation = async () =>
  getCurrentRealtimeCallInvitationResponseSchema.parse(
    await apiGet(buildApiUrl('/realtime-call/invitations/current')),
  );

export async function createRealtimeCallInvitation(request: CreateRealtimeCallInvitationRequest) {
  // A request that does not fit the schema rejects here, before anything is sent. The other
  // functions that parse a body keep the same order.
  const body = createRealtimeCallInvitationRequestSchema.parse(request);
  return createRealtimeCallInvitationResponseSchema.parse(
    await apiPost(buildApiUrl('/realtime-call/invitations'), body),
  );
}

export const cancelRealtimeCallInvitation = async (invitationId: string) =>
  cancelRealtimeCallInvitationResponseSchema.parse(await apiPost(invitationUrl(invitationId, 'cancel')));

/** For a caller who is signing out: the token is theirs. */
export const abandonRealtimeCallInvitation = async (invitationId: string, accessToken: string) =>
  cancelRealtimeCallInvitationResponseSchema.parse(
    await apiPost(invitationUrl(invitationId, 'cancel'), undefined, {
      headers: { Authorization: `Bearer ${accessToken}` },
      timeout: PARTING_TIMEOUT_MS,
      skipAuthRefresh: true,
      skipGlobalErrorToast: true,
    }),
  );

export const rejectRealtimeCallInvitation = async (invitationId: string) =>
  rejectRealtimeCallInvitationResponseSchema.parse(await apiPost(invitationUrl(invitationId, 'reject')));

export async function acceptRealtimeCallInvitation(
  invitationId: string,
  request?: CreateRealtimeCallSessionRequest,
) {
  // An omitted request reaches the schema as undefined, so the schema decides what body is posted
  // or whether the call is refused.
  const body = acceptRealtimeCallInvitationRequestSchema.parse(request);
  return acceptRealtimeCallInvitationResponseSchema.parse(
    await apiPost(invitationUrl(invitationId, 'accept'), body),
  );
}

export const claimRealtimeCallCallerJoin = async (invitationId: string) =>
  claimRealtimeCallCallerJoinResponseSchema.parse(
    await apiPost(invitationUrl(invitationId, 'claim-caller-join')),
  );

export async function createRealtimeCallSession(request?: CreateRealtimeCallSessionRequest) {
  const body = createRealtimeCallSessionRequestSchema.parse(request);
  return createRealtimeCallSessionResponseSchema.parse(
    await apiPost(buildApiUrl('/realtime-call/sessions'), body),
  );
}

export const listRealtimeCallSessions = async () =>
  listRealtimeCallSessionsResponseSchema.parse(await apiGet(buildApiUrl('/realtime-call/sessions')));

export const getRealtimeCallSession = async (sessionId: string) =>
  getRealtimeCallSessionResponseSchema.parse(await apiGet(sessionUrl(sessionId)));

export async function joinRealtimeCallSession(sessionId: string, request?: CreateRealtimeCallSessionRequest) {
  // Takes the same request type as creating a session, but checks it against the join schema.
  const body = joinRealtimeCallSessionRequestSchema.parse(request);
  return joinRealtimeCallSessionResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/join'), body));
}

export const enterRealtimeCallRoom = async (sessionId: string) =>
  enterRealtimeCallRoomResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/enter-room')));

export const heartbeatRealtimeCallSession = async (sessionId: string) =>
  heartbeatRealtimeCallSessionResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/heartbeat')));

export const refreshRealtimeCallRtcToken = async (sessionId: string) =>
  refreshRealtimeCallRtcTokenResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/rtc-token')));

export const createRealtimeCallChatAuth = async (sessionId: string) =>
  createRealtimeCallChatAuthResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/chat-auth')));

export async function updateRealtimeCallSessionCaptions(
  sessionId: string,
  request: UpdateRealtimeCallSessionCaptionsRequest,
) {
  const body = updateRealtimeCallSessionCaptionsRequestSchema.parse(request);
  return updateRealtimeCallSessionCaptionsResponseSchema.parse(
    await apiPost(sessionUrl(sessionId, '/captions'), body),
  );
}

/**
 * These maps belong to the module, so callers in different places join the same running request.
 * An entry goes away when its request settles, whether it succeeded or failed; nothing is cached
 * after that.
 */
const endings = createSharedRequests<ConsultationEndResponse>();
const billingSyncs = createSharedRequests<ConsultationStateResponse>();
/**
 * The user is part of the key so that a request begun under one account is not shared with the
 * next one on the device. JSON keeps the two parts apart whatever characters they hold, as in
 * `["lin","a/b"]`.
 */
const requestKey = (sessionId: string) => JSON.stringify([getUserId(), sessionId]);

/**
 * A second call while the first is running gets the same promise, and so the same failure. A call
 * after it has settled sends a new request, which makes a retry possible.
 */
export const endRealtimeCallSession = (sessionId: string) =>
  endings.run(requestKey(sessionId), async () =>
    endRealtimeCallSessionResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/end'))),
  );

/**
 * Shares running syncs just as ending does, but in a map of its own, so a sync and an end of the
 * same session can run side by side.
 */
export const syncRealtimeCallBilling = (sessionId: string) =>
  billingSyncs.run(requestKey(sessionId), async () =>
    consultationStateResponseSchema.parse(
      await apiPost(buildApiUrl(apiPath`/billing/voice/sessions/${sessionId}/sync`), {}),
    ),
  );

/** Never overtakes an end or a billing sync that is under way, so it tells what they have settled. */
export async function getRealtimeCallSessionSummary(sessionId: string) {
  // Taken before the wait: if the sign-in changes meanwhile, the check below throws instead of
  // asking for the summary in another user's name.
  const signIn = captureAuthGeneration();
  const key = requestKey(sessionId);
  // With nothing running, peek gives undefined and the wait is over at once. A failed end or sync
  // does not stop the summary, since only settling counts. Work that starts after this line is not
  // waited for.
  await Promise.allSettled([endings.peek(key), billingSyncs.peek(key)]);
  if (!signIn.isCurrent()) throw new Error('The realtime call request is no longer active.');
  return getRealtimeCallSessionSummaryResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/summary')));
}
