/*
 * Asks the server what live rooms can do and which ones there are. Answers go through the shared
 * schemas, so one of the wrong shape rejects. The discovery query is parsed too, before its
 * request is sent.
 */
import {
  type LiveRoomDiscoveryQuery,
  liveRoomBusinessCapabilitiesResponseSchema,
  liveRoomDiscoveryQuerySchema,
  liveRoomDiscoveryResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { apiGet, buildApiUrl } from '@/services/api';
import { LIVE_ROOM_REQUEST } from '../rooms/room-route';

export const getLiveRoomBusinessCapabilities = async () =>
  liveRoomBusinessCapabilitiesResponseSchema.parse(
    await apiGet(buildApiUrl('/live-streaming/business-capabilities'), LIVE_ROOM_REQUEST),
  );

export const discoverLiveRooms = async (query: Partial<LiveRoomDiscoveryQuery>) =>
  liveRoomDiscoveryResponseSchema.parse(
    await apiGet(buildApiUrl('/live-streaming/discovery'), {
      ...LIVE_ROOM_REQUEST,
      params: liveRoomDiscoveryQuerySchema.parse(query),
    }),
  );
