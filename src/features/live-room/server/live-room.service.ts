/*
 * Holds the server calls for a live room's life: finding it, starting, confirming, keeping alive
 * and ending it, admitting viewers, and handling messages, blocks and removals. Request bodies
 * pass a schema before they leave and answers pass one on return, so callers get either a checked
 * value or a rejected promise. Nothing is kept or repeated here; the order of the calls and any
 * second try are up to the caller.
 */
import {
  type LiveRoomBlockRequest,
  type LiveRoomEndRequest,
  type LiveRoomMemberRemovalRequest,
  type LiveRoomMessageBatch,
  type LiveRoomMessageVisibilityRequest,
  type LiveRoomStartConfirmationRequest,
  type LiveRoomStartIntentRequest,
  type LiveRoomStatisticsEventRequest,
  liveAudienceDisplayResponseSchema,
  liveRoomAdmissionRequestSchema,
  liveRoomAdmissionResponseSchema,
  liveRoomBlockRequestSchema,
  liveRoomBlockResponseSchema,
  liveRoomCaptionsResponseSchema,
  liveRoomEndRequestSchema,
  liveRoomHeartbeatRequestSchema,
  liveRoomHeartbeatResponseSchema,
  liveRoomMemberRemovalRequestSchema,
  liveRoomMemberRemovalResponseSchema,
  liveRoomMessageBatchResponseSchema,
  liveRoomMessageBatchSchema,
  liveRoomMessageVisibilityRequestSchema,
  liveRoomMessageVisibilityResponseSchema,
  liveRoomOperationResponseSchema,
  liveRoomRouteResponseSchema,
  liveRoomSnapshotSchema,
  liveRoomStartConfirmationRequestSchema,
  liveRoomStartIntentRequestSchema,
  liveRoomStartIntentResponseSchema,
  liveRoomStatisticsEventRequestSchema,
  liveRoomStatisticsEventResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { apiPath } from '@/services/api';
import { getFromLive, postToLive } from './live-request';

/**
 * Takes the place of the 8 seconds that other live requests get, for these events alone.
 */
const STATISTICS_TIMEOUT_MS = 3000;

export const resolveLiveRoomRoute = async (roomId: string) =>
  getFromLive(apiPath`/live-streaming/room-routes/${roomId}`, liveRoomRouteResponseSchema);

/** Its status is "live" while the room is. */
export const getLiveRoom = async (roomId: string) =>
  getFromLive(apiPath`/live-streaming/rooms/${roomId}`, liveRoomSnapshotSchema);

/**
 * Asks by the ID of an operation, not of a room, so it can be used where only the operation is
 * known.
 */
export const getLiveRoomOperation = async (operationId: string) =>
  getFromLive(apiPath`/live-streaming/operations/${operationId}`, liveRoomOperationResponseSchema);

/** The same key always gets the same room. */
export const createLiveRoomStartIntent = async (request: LiveRoomStartIntentRequest) =>
  postToLive(
    '/live-streaming/start-intents',
    liveRoomStartIntentRequestSchema.parse(request),
    liveRoomStartIntentResponseSchema,
  );

/**
 * Being `async` matters in these functions: a body that fails its schema then gives a rejected
 * promise, not an error thrown at the call, so one `catch` covers both checks and the network.
 */
export const confirmLiveRoomStart = async (roomId: string, result: LiveRoomStartConfirmationRequest) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/start-confirmation`,
    liveRoomStartConfirmationRequestSchema.parse(result),
    liveRoomSnapshotSchema,
  );

/**
 * Names the session beside the room, as one room ID alone doesn't say which session is alive. The
 * `signal` lets the caller drop a beat that is still under way.
 */
export const heartbeatLiveRoom = async (roomId: string, sessionId: string, signal: AbortSignal) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/heartbeat`,
    liveRoomHeartbeatRequestSchema.parse({ sessionId }),
    liveRoomHeartbeatResponseSchema,
    { signal },
  );

/**
 * Answers with a snapshot of the same shape as `getLiveRoom` and `confirmLiveRoomStart`, so the
 * three can be handled alike.
 */
export const endLiveRoom = async (roomId: string, request: LiveRoomEndRequest) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/end`,
    liveRoomEndRequestSchema.parse(request),
    liveRoomSnapshotSchema,
  );

/**
 * The `signal` may be left out; the short timeout holds either way.
 */
export const sendLiveRoomStatisticsEvent = async (
  roomId: string,
  event: LiveRoomStatisticsEventRequest,
  signal?: AbortSignal,
) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/statistics-events`,
    liveRoomStatisticsEventRequestSchema.parse(event),
    liveRoomStatisticsEventResponseSchema,
    { signal, timeout: STATISTICS_TIMEOUT_MS },
  );

/** What a private room wants to be asked with. */
const admission = (sessionId: string, password?: string) =>
  liveRoomAdmissionRequestSchema.parse(password ? { sessionId, password } : { sessionId });

/**
 * An empty password counts as none: `admission` then leaves the field out of the body altogether,
 * so the schema never sees an empty string.
 */
export const requestLiveRoomAdmission = async (roomId: string, sessionId: string, password?: string) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/admissions`,
    admission(sessionId, password),
    liveRoomAdmissionResponseSchema,
  );

/**
 * Reads only, yet it is a POST: the session and the password travel in the body and so stay out of
 * the URL.
 */
export const getLiveAudienceDisplay = async (roomId: string, sessionId: string, password?: string) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/audience-display`,
    admission(sessionId, password),
    liveAudienceDisplayResponseSchema,
  );

/**
 * Takes the password again because each of these requests carries its own proof of admission; none
 * is remembered here from `requestLiveRoomAdmission`.
 */
export const getLiveRoomCaptions = async (roomId: string, sessionId: string, password?: string) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/captions`,
    admission(sessionId, password),
    liveRoomCaptionsResponseSchema,
  );

/**
 * The whole batch is checked as one, so a single malformed message keeps all of it from being
 * sent.
 */
export const sendLiveRoomMessages = async (roomId: string, batch: LiveRoomMessageBatch) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/messages`,
    liveRoomMessageBatchSchema.parse(batch),
    liveRoomMessageBatchResponseSchema,
  );

/** Which of these messages moderation has hidden. */
export async function readLiveRoomMessageVisibility(
  roomId: string,
  request: LiveRoomMessageVisibilityRequest,
  signal: AbortSignal,
) {
  // Kept from the request, to hold the answer against what was asked.
  const { sessionId, messageIds } = request;
  const answer = await postToLive(
    apiPath`/live-streaming/rooms/${roomId}/messages/visibility`,
    liveRoomMessageVisibilityRequestSchema.parse(request),
    liveRoomMessageVisibilityResponseSchema,
    { signal },
  );
  // An empty list passes, as nothing is hidden then. Asked about 'm1' and 'm2', an answer that
  // hides 'm3' fails, and so does one for another room or session: the whole answer is thrown away
  // rather than used in part.
  const isAboutThese = answer.hiddenMessageIds.every((id) => messageIds.includes(id));
  if (answer.roomId !== roomId || answer.sessionId !== sessionId || !isAboutThese)
    throw new Error('LIVE_ROOM_VISIBILITY_SCOPE_INVALID');
  // Lists the hidden ones only. A message that was asked about and isn't in the list was not
  // reported as hidden.
  return answer;
}

/**
 * Separate from the removal below: neither function calls the other, so a caller who wants both
 * has to send both.
 */
export const blockLiveRoomUser = async (roomId: string, request: LiveRoomBlockRequest) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/management/blacklist/block`,
    liveRoomBlockRequestSchema.parse(request),
    liveRoomBlockResponseSchema,
  );

/**
 * Resolves with the server's answer to the request, which the caller has to read; nothing here
 * changes the list of members on the device.
 */
export const requestLiveRoomMemberRemoval = async (roomId: string, request: LiveRoomMemberRemovalRequest) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/management/member-removals`,
    liveRoomMemberRemovalRequestSchema.parse(request),
    liveRoomMemberRemovalResponseSchema,
  );
