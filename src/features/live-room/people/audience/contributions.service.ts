/*
 * Reads a live room's contributions and reports likes to the server. Requests are parsed by the
 * shared schemas before they leave, and the response schemas are passed along with the call.
 */
import {
  type LiveRoomLikeRequest,
  liveRoomContributionsQuerySchema,
  liveRoomContributionsResponseSchema,
  liveRoomLikeRequestSchema,
  liveRoomLikeResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { type ApiRequestOptions, apiPath } from '@/services/api';
import { getFromLive, postToLive } from '../../server/live-request';

const OPTIONS: ApiRequestOptions = { headers: { 'X-Live-Room-Capabilities': 'tencent-voice-v1' } };

/**
 * Being async, it turns a query that the schema refuses into a rejected promise, not an exception
 * at the call.
 */
export const getLiveRoomContributions = async (roomId: string, sessionId: string, password?: string) =>
  getFromLive(apiPath`/live-streaming/rooms/${roomId}/contributions`, liveRoomContributionsResponseSchema, {
    ...OPTIONS,
    params: liveRoomContributionsQuerySchema.parse({ sessionId, password }),
  });

/** The server counts a batch once. */
export const reportLiveRoomLikes = async (roomId: string, request: LiveRoomLikeRequest) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/likes`,
    liveRoomLikeRequestSchema.parse(request),
    liveRoomLikeResponseSchema,
    OPTIONS,
  );
