/*
 * Asks the live server what the user may do and which rooms there are, and reads both answers
 * through shared schemas.
 */
import {
  type LiveRoomDiscoveryQuery,
  liveRoomBusinessCapabilitiesResponseSchema,
  liveRoomDiscoveryQuerySchema,
  liveRoomDiscoveryResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { lenient } from '@/services/api/lenient';
import { getFromLive } from '../../server/live-request';

export const getLiveRoomBusinessCapabilities = async () =>
  getFromLive('/live-streaming/business-capabilities', liveRoomBusinessCapabilitiesResponseSchema);

/**
 * The query is parsed before it is sent. As the function is async, a bad query rejects the
 * promise.
 */
export const discoverLiveRooms = async (query: Partial<LiveRoomDiscoveryQuery>) =>
  getFromLive('/live-streaming/discovery', lenient(liveRoomDiscoveryResponseSchema), {
    params: liveRoomDiscoveryQuerySchema.parse(query),
  });
