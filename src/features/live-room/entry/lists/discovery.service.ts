import {
  type LiveRoomDiscoveryQuery,
  liveRoomBusinessCapabilitiesResponseSchema,
  liveRoomDiscoveryQuerySchema,
  liveRoomDiscoveryResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { getFromLive } from '../../server/live-request';

export const getLiveRoomBusinessCapabilities = async () =>
  getFromLive('/live-streaming/business-capabilities', liveRoomBusinessCapabilitiesResponseSchema);

export const discoverLiveRooms = async (query: Partial<LiveRoomDiscoveryQuery>) =>
  getFromLive('/live-streaming/discovery', liveRoomDiscoveryResponseSchema, {
    params: liveRoomDiscoveryQuerySchema.parse(query),
  });
