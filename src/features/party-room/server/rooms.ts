/*
 * Talks to the voice room endpoints: it creates, lists, reads, enters and closes rooms, and
 * changes seats and chat. Requests carry the capability header, added by get and post or, in
 * goInto, by hand. Answers that let the user into a room or onto a seat go through readEnvelope,
 * which parses them and refuses a chat of another provider. Leaving, muting or locking a seat and
 * hiding the chat give a bare snapshot through postForSnapshot.
 */
import {
  type CreateVoiceRoomRequest,
  closeVoiceRoomResponseSchema,
  createVoiceRoomRequestSchema,
  getVoiceRoomResponseSchema,
  joinVoiceRoomChatResponseSchema,
  leaveVoiceRoomResponseSchema,
  leaveVoiceRoomSeatRequestSchema,
  listVoiceRoomsResponseSchema,
  VOICE_ROOM_CAPABILITY_HEADER,
  VOICE_ROOM_TENCENT_CAPABILITY_VERSION,
  type VoiceRoomByIdsResponse,
  type VoiceRoomChatAccess,
  type VoiceRoomJoinEnvelope,
  videoRoomPreviewConfigResponseSchema,
  voiceRoomAudiencePreviewResponseSchema,
  voiceRoomByIdsResponseSchema,
  voiceRoomJoinEnvelopeSchema,
  voiceRoomSnapshotSchema,
} from '@orlavo/shared-types/voice-room';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { withRoomPasswordVerification } from '../entry/password/room-password';
import { getPartyCaptionRequest } from '../media/captions/caption-request';
import { logVoiceRoomDebug, logVoiceRoomError } from '../runtime/log';

// Every call but those of the management says what this app can deal with.
const CAPABILITY = {
  headers: { [VOICE_ROOM_CAPABILITY_HEADER]: `${VOICE_ROOM_TENCENT_CAPABILITY_VERSION}` },
};

const get = (path: string, params?: Record<string, string | number | undefined>) =>
  apiGet(buildApiUrl(path), { ...CAPABILITY, params });

/**
 * The body may be missing: leaving or closing a room and joining its chat send none.
 */
const post = (path: string, body?: object) => apiPost(buildApiUrl(path), body, CAPABILITY);

// The app has the one chat only.
function requireChat(chat: VoiceRoomChatAccess): VoiceRoomChatAccess {
  // Looks at the answer, so the request has already been made when this throws. Callers get the
  // rejection instead of an envelope.
  if (chat.provider !== 'tencent') throw new Error('TENCENT_VOICE_ROOM_CHAT_UNAVAILABLE');
  return chat;
}

function readEnvelope(answer: unknown): VoiceRoomJoinEnvelope {
  const envelope = voiceRoomJoinEnvelopeSchema.parse(answer);
  requireChat(envelope.chat);
  return envelope;
}

/**
 * The caption request is spread last, so its fields win over fields of the same name in room. The
 * parameter's type keeps captionLanguage out of what callers pass.
 */
export const createVoiceRoom = async (room: Omit<CreateVoiceRoomRequest, 'captionLanguage'>) =>
  readEnvelope(
    await post('/voice-rooms', createVoiceRoomRequestSchema.parse({ ...room, ...getPartyCaptionRequest() })),
  );

export interface VoiceRoomListQuery {
  limit: number;
  cursor?: string | null;
  excludeRoomId?: string | null;
  category?: string | null;
  /** Open rooms, unless it says otherwise. */
  status?: 'open' | 'closed';
}

/**
 * The default limit counts only when no query is given at all. Null or empty cursors, room ids and
 * categories become undefined, and so does the status 'open', which leaves 'closed' as the one
 * status that is sent.
 */
export const listVoiceRooms = async (
  { limit, cursor, excludeRoomId, category, status }: VoiceRoomListQuery = { limit: 20 },
) =>
  lenient(listVoiceRoomsResponseSchema).parse(
    await get('/voice-rooms', {
      limit,
      cursor: cursor || undefined,
      excludeRoomId: excludeRoomId || undefined,
      category: category || undefined,
      status: status === 'open' ? undefined : status,
    }),
  );

const MAX_IDS = 50;

/** With no id left, nobody is asked. */
export async function getVoiceRoomsByIds(roomIds: string[]): Promise<VoiceRoomByIdsResponse> {
  // Blanks go before the cut, so they take none of the 50 places: of 52 ids with two blanks, all
  // 50 others are asked for. Duplicates do take places, and ids beyond the limit are left out
  // without an error.
  const ids = roomIds
    .map((id) => id.trim())
    .filter(Boolean)
    .slice(0, MAX_IDS);
  return ids.length > 0
    ? lenient(voiceRoomByIdsResponseSchema).parse(await get('/voice-rooms/by-ids', { ids: ids.join(',') }))
    : { rooms: [] };
}

export const getVoiceRoom = async (roomId: string) =>
  getVoiceRoomResponseSchema.parse(await get(apiPath`/voice-rooms/${roomId}`));

export const getVoiceRoomAudiencePreview = async (roomId: string) =>
  voiceRoomAudiencePreviewResponseSchema.parse(await get(apiPath`/voice-rooms/${roomId}/audience-preview`));

export const getVideoRoomPreviewConfig = async () =>
  videoRoomPreviewConfigResponseSchema.parse(await get('/voice-rooms/video-preview-config'));

/**
 * Shared by joining and entering, which differ in the last segment of the url and in the names of
 * their log entries.
 */
async function goInto(step: 'join' | 'enter', roomId: string): Promise<VoiceRoomJoinEnvelope> {
  const url = buildApiUrl(apiPath`/voice-rooms/${roomId}/${step}`);
  logVoiceRoomDebug(`${step}:request:start`, { roomId, url });
  try {
    // The password comes from withRoomPasswordVerification, which is given the request as a
    // callback. readEnvelope stands inside the try as well, so an answer that doesn't parse or a
    // chat that is refused is logged as a failure too.
    const envelope = readEnvelope(
      await withRoomPasswordVerification(roomId, (password) =>
        apiPost(url, { ...getPartyCaptionRequest(), password }, CAPABILITY),
      ),
    );
    const { chat, rtcRole, selfRtcUid, snapshot } = envelope;
    // The room id that was asked for and the one in the answer are logged side by side. A pending
    // chat has no chat room id to read, hence the null.
    logVoiceRoomDebug(`${step}:request:success`, {
      roomId,
      responseRoomId: snapshot.room.roomId,
      rtcRole,
      selfRtcUid,
      channelName: snapshot.room.channelName,
      chatRoomId: chat.status === 'pending' ? null : chat.chatRoomId,
      chatStatus: chat.status,
      stateVersion: snapshot.stateVersion,
    });
    return envelope;
  } catch (error) {
    // Logging doesn't settle the failure. It is thrown on, and the caller has to deal with it.
    logVoiceRoomError(`${step}:request:failure`, error, { roomId, url });
    throw error;
  }
}

/** As one of the audience. */
export const joinVoiceRoom = (roomId: string) => goInto('join', roomId);

/** In the role that the server holds for the user: the host and seated people go on speaking. */
export const enterVoiceRoom = (roomId: string) => goInto('enter', roomId);

export const leaveVoiceRoom = async (roomId: string) =>
  leaveVoiceRoomResponseSchema.parse(await post(apiPath`/voice-rooms/${roomId}/leave`));

/**
 * The answer is the chat access alone, without an envelope, so the provider is checked here
 * directly.
 */
export const joinVoiceRoomChat = async (roomId: string) =>
  requireChat(joinVoiceRoomChatResponseSchema.parse(await post(apiPath`/voice-rooms/${roomId}/chat/join`)));

export const reopenVoiceRoom = async (roomId: string) =>
  readEnvelope(await post(apiPath`/voice-rooms/${roomId}/reopen`, getPartyCaptionRequest()));

/** The same again when it is repeated. */
export const closeVoiceRoom = async (roomId: string) =>
  closeVoiceRoomResponseSchema.parse(await post(apiPath`/voice-rooms/${roomId}/close`));

/**
 * For endpoints whose answer is the room's new state and nothing about the user's role or chat.
 */
const postForSnapshot = async (path: string, body: object) =>
  voiceRoomSnapshotSchema.parse(await post(path, body));

export const setVoiceRoomChatVisibility = (roomId: string, hidden: boolean) =>
  postForSnapshot(apiPath`/voice-rooms/${roomId}/chat/visibility`, { hidden });

/**
 * Answers with a whole envelope, as joining does, because a seat can change the user's role. The
 * other seat calls return only a snapshot.
 */
export const takeVoiceRoomSeat = async (roomId: string, seatIndex: number) =>
  readEnvelope(await post(apiPath`/voice-rooms/${roomId}/seats/${seatIndex}/take`, getPartyCaptionRequest()));

/** Without a target, the user leaves their own seat. */
export const leaveVoiceRoomSeat = async (roomId: string, seatIndex: number, targetUserId?: string) =>
  postForSnapshot(
    apiPath`/voice-rooms/${roomId}/seats/${seatIndex}/leave`,
    leaveVoiceRoomSeatRequestSchema.parse({ targetUserId }),
  );

/** The user's own microphone, or for the host that of another seat. */
export const muteVoiceRoomSeat = (roomId: string, seatIndex: number, muted: boolean) =>
  postForSnapshot(apiPath`/voice-rooms/${roomId}/seats/${seatIndex}/mute`, { muted });

export const lockVoiceRoomSeat = (roomId: string, seatIndex: number, locked: boolean) =>
  postForSnapshot(apiPath`/voice-rooms/${roomId}/seats/${seatIndex}/lock`, { locked });
