/*
 * Posts the three requests of a watch lease, which take it, keep it alive and give it back, below
 * the engagement path of one room. Each body goes through its request schema first, so one that
 * does not fit rejects the promise and nothing is sent. The matching response schema travels with
 * the call.
 */
import {
  type LiveRoomEngagementEnterRequest,
  type LiveRoomEngagementHeartbeatRequest,
  type LiveRoomEngagementReleaseRequest,
  liveRoomEngagementEnterRequestSchema,
  liveRoomEngagementEnterResponseSchema,
  liveRoomEngagementHeartbeatRequestSchema,
  liveRoomEngagementHeartbeatResponseSchema,
  liveRoomEngagementReleaseRequestSchema,
  liveRoomEngagementReleaseResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { apiPath } from '@/services/api';
import { postToLive } from '../../server/live-request';

export const enterLiveRoomEngagement = async (
  roomId: string,
  request: LiveRoomEngagementEnterRequest,
  signal: AbortSignal,
) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/engagement/enter`,
    liveRoomEngagementEnterRequestSchema.parse(request),
    liveRoomEngagementEnterResponseSchema,
    { signal },
  );

export const heartbeatLiveRoomEngagement = async (
  roomId: string,
  request: LiveRoomEngagementHeartbeatRequest,
  signal: AbortSignal,
) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/engagement/heartbeat`,
    liveRoomEngagementHeartbeatRequestSchema.parse(request),
    liveRoomEngagementHeartbeatResponseSchema,
    { signal },
  );

/**
 * Takes no abort signal, unlike the other two. The lease aborts its signal as the first step of
 * its end, so a release bound to that signal would be cancelled before it could give anything
 * back.
 */
export const releaseLiveRoomEngagement = async (roomId: string, request: LiveRoomEngagementReleaseRequest) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/engagement/release`,
    liveRoomEngagementReleaseRequestSchema.parse(request),
    liveRoomEngagementReleaseResponseSchema,
  );
