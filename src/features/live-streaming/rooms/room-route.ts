/*
 * Asks the server which domain a room belongs to and what its status is, and parses both answers,
 * so that one of another shape rejects instead of reaching the caller.
 */
import { z } from 'zod';
import { apiGet, apiPath, buildApiUrl } from '@/services/api';

const routeSchema = z.object({
  roomId: z.string(),
  businessDomain: z.enum(['legacy_voice_room', 'live_streaming']),
  joinable: z.boolean(),
  sessionId: z.string().nullish(),
  mediaMode: z.string().optional(),
});

/**
 * The parse drops all other fields of the answer, so callers get the status alone.
 */
const snapshotSchema = z.object({ status: z.string() });

/** Says which live rooms this app can show. */
export const LIVE_ROOM_REQUEST = {
  timeout: 8000,
  headers: { 'X-Live-Room-Capabilities': 'tencent-voice-v1,tencent-room-password-v1' },
};

export const resolveLiveRoomRoute = async (roomId: string) =>
  routeSchema.parse(
    await apiGet(buildApiUrl(apiPath`/live-streaming/room-routes/${roomId}`), LIVE_ROOM_REQUEST),
  );

/** Its status is "live" while the room is. */
export const getLiveRoom = async (roomId: string) =>
  snapshotSchema.parse(
    await apiGet(buildApiUrl(apiPath`/live-streaming/rooms/${roomId}`), LIVE_ROOM_REQUEST),
  );
