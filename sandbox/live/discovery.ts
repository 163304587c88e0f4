/*
 * Builds the list of rooms that one viewer may discover. Live rooms and party rooms are kept in
 * different shapes, so each is first turned into the same discovery item, and only then are they
 * filtered by host and sorted together. Nothing is stored: scores and audiences are read anew on
 * each call.
 */
import type { LiveRoomDiscoveryItem } from '@orlavo/shared-types/live-streaming';
import type { Person } from '../people/person';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';
import { countsOf } from '../voice-rooms/realtime/snapshots';
import type { PartyRoom } from '../voice-rooms/room';
import { partyRooms } from '../voice-rooms/rooms';
import { totalsOf } from './boards/support';
import type { LiveRoom } from './room';
import { roomsOnAir } from './rooms';
import { audienceCountOf } from './viewing/audience';

const cardOf = ({ id, name, avatarUrl }: Person) => ({ userId: id, displayName: name, avatarUrl });

const listLiveRoom = (store: Store, room: LiveRoom): LiveRoomDiscoveryItem => ({
  businessDomain: 'live_streaming',
  roomId: room.roomId,
  sessionId: room.sessionId,
  host: cardOf(room.host),
  title: room.title,
  category: room.category,
  coverUrl: room.coverUrl,
  mediaMode: room.mediaMode,
  accessType: room.accessType,
  metrics: {
    available: true,
    hotScore: totalsOf(store, room).hotScore,
    audienceCount: audienceCountOf(room),
  },
});

/**
 * The session is null because a party room has none; clients tell the kinds apart by
 * businessDomain.
 */
function listPartyRoom(room: PartyRoom): LiveRoomDiscoveryItem {
  const { roomId, host, title, category, coverUrl, mediaMode, accessType } = room;
  const { hotScore, displayAudienceCount } = countsOf(room);
  return {
    businessDomain: 'legacy_voice_room',
    roomId,
    sessionId: null,
    host: cardOf(host),
    title,
    category,
    coverUrl,
    mediaMode,
    accessType,
    metrics: { available: true, hotScore, audienceCount: displayAudienceCount },
  };
}

/** Live and party rooms together, the hottest first, without those of people whom the viewer has nothing to do with. */
export function roomsFor(store: Store, viewer: Person): LiveRoomDiscoveryItem[] {
  // The host filter reads host.userId, which cardOf has set, so it must follow the mapping. A
  // missing score counts as 0. The sort is stable: with equal scores, live rooms stay ahead of
  // party rooms.
  return [
    ...roomsOnAir(store).map((room) => listLiveRoom(store, room)),
    ...store
      .get(partyRooms)
      .filter(({ isOpen }) => isOpen)
      .map(listPartyRoom),
  ]
    .filter(({ host }) => interactionState(store, viewer.id, host.userId) === 'none')
    .sort((one, other) => (other.metrics.hotScore ?? 0) - (one.metrics.hotScore ?? 0));
}
