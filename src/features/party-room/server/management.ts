/*
 * Calls the management endpoints of voice rooms, for the audience, invitations, restrictions,
 * records and the blacklist. Requests go through the local get and post, which build the url, and
 * request bodies are parsed by a shared schema before they are sent. Answers are parsed too before
 * callers see them, except that of setVoiceRoomManagementAction, which is handed on as it comes.
 */
import {
  type VoiceRoomManagementRecordListQuery,
  voiceRoomManagementActionRequestSchema,
  voiceRoomManagementAudienceListResponseSchema,
  voiceRoomManagementBlacklistResponseSchema,
  voiceRoomManagementGlobalBlockResponseSchema,
  voiceRoomManagementInviteDecisionRequestSchema,
  voiceRoomManagementInviteListResponseSchema,
  voiceRoomManagementInviteRequestSchema,
  voiceRoomManagementInviteSchema,
  voiceRoomManagementMessageVisibilityResponseSchema,
  voiceRoomManagementRecordListQuerySchema,
  voiceRoomManagementRecordListResponseSchema,
  voiceRoomManagementSelfStateSchema,
  voiceRoomManagementUserStateSchema,
} from '@orlavo/shared-types/voice-room-management';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

const get = (path: string, params?: Record<string, string | number | undefined>) =>
  apiGet(buildApiUrl(path), { params });

/**
 * Unlike the helpers of the same name in rooms.ts, this one and get send no capability header.
 */
const post = (path: string, body: object) => apiPost(buildApiUrl(path), body);

export const getVoiceRoomManagementAudience = async (roomId: string) =>
  voiceRoomManagementAudienceListResponseSchema.parse(
    await get(apiPath`/voice-rooms/${roomId}/management/audience`),
  );

export const getVoiceRoomManagementInvites = async (roomId: string) =>
  lenient(voiceRoomManagementInviteListResponseSchema).parse(
    await get(apiPath`/voice-rooms/${roomId}/management/invites`),
  );

/** What the host has taken from the user in this room. */
export const getVoiceRoomManagementSelfState = async (roomId: string) =>
  voiceRoomManagementSelfStateSchema.parse(
    await get(apiPath`/voice-rooms/${roomId}/management/restrictions/me`),
  );

export const getVoiceRoomManagementUserState = async (roomId: string, userId: string) =>
  voiceRoomManagementUserStateSchema.parse(
    await get(apiPath`/voice-rooms/${roomId}/management/users/${userId}`),
  );

export const getVoiceRoomManagementMessageVisibility = async (roomId: string) =>
  voiceRoomManagementMessageVisibilityResponseSchema.parse(
    await get(apiPath`/voice-rooms/${roomId}/management/restrictions/message-hidden`),
  );

/**
 * The body is parsed while the arguments of post are worked out, so a target or seat index that
 * the schema refuses rejects with nothing sent.
 */
export const inviteVoiceRoomAudience = async (roomId: string, targetUserId: string, seatIndex: number) =>
  voiceRoomManagementInviteSchema.parse(
    await post(
      apiPath`/voice-rooms/${roomId}/management/invites`,
      voiceRoomManagementInviteRequestSchema.parse({ targetUserId, seatIndex }),
    ),
  );

export async function listLiveRoomManagementRecords(query: VoiceRoomManagementRecordListQuery = {}) {
  // Works on the parsed query, not on the caller's object, and passes on just these three fields.
  // Calling it without an argument parses an empty query.
  const { limit, cursor, action } = voiceRoomManagementRecordListQuerySchema.parse(query);
  return lenient(voiceRoomManagementRecordListResponseSchema).parse(
    await get('/voice-rooms/management/records', { limit, cursor, action }),
  );
}

export const getLiveRoomManagementBlacklist = async () =>
  voiceRoomManagementBlacklistResponseSchema.parse(await get('/voice-rooms/management/blacklist'));

/**
 * Each value becomes the last segment of the url in setVoiceRoomManagementAction, so changing one
 * changes the endpoint that is called.
 */
export type VoiceRoomManagementStep =
  | 'seat-remove'
  | 'remove'
  | 'mic-ban'
  | 'mic-unban'
  | 'chat-mute'
  | 'chat-unmute'
  | 'message-hide'
  | 'message-unhide';

/**
 * Sets confirm for the callers: whoever calls an action or a global block sends it as confirmed
 * already, so any question to the user has to come before.
 */
const confirmed = (targetUserId: string) =>
  voiceRoomManagementActionRequestSchema.parse({ targetUserId, confirm: true });

/**
 * Being async, it turns a target id that the schema refuses into a rejection instead of a throw at
 * the call.
 */
export const setVoiceRoomManagementAction = async (
  roomId: string,
  step: VoiceRoomManagementStep,
  targetUserId: string,
) => post(apiPath`/voice-rooms/${roomId}/management/${step}`, confirmed(targetUserId));

/** Keeps somebody out of all the user's rooms. */
export async function setLiveRoomGlobalBlock(roomId: string | null, targetUserId: string, blocked: boolean) {
  // Null drops the segment: it gives /voice-rooms/management/blacklist/block, while room-1 gives
  // /voice-rooms/room-1/management/blacklist/block.
  const room = roomId === null ? '' : apiPath`/${roomId}`;
  const path = `/voice-rooms${room}/management/blacklist/${blocked ? 'block' : 'unblock'}`;
  return voiceRoomManagementGlobalBlockResponseSchema.parse(await post(path, confirmed(targetUserId)));
}

export async function listPendingVoiceRoomInvites() {
  const answer = await get('/voice-rooms/management/invites/pending');
  // Anything but an array counts as no invitations. Within an array each invitation is parsed on
  // its own, and one that the schema refuses fails the whole call.
  return Array.isArray(answer) ? answer.map((invite) => voiceRoomManagementInviteSchema.parse(invite)) : [];
}

export const respondToVoiceRoomInvite = async (inviteId: string, decision: 'accept' | 'reject') =>
  voiceRoomManagementInviteSchema.parse(
    await post(
      apiPath`/voice-rooms/management/invites/${inviteId}/respond`,
      voiceRoomManagementInviteDecisionRequestSchema.parse({ decision }),
    ),
  );
