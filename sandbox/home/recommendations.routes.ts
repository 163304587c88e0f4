/*
 * Builds the recommendations of the home page from live rooms, party rooms and approved masters,
 * in that order. Each source is filtered where needed, cut to its limit and turned into a card by
 * its own function, so a full list has 14 items. Within a source the order is the one it came in:
 * nothing here sorts by `recommendationScore`.
 */
import {
  homeRecommendationListQuerySchema,
  homeRecommendationListResponseSchema,
} from '@orlavo/shared-types/home-recommendation';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { totalsOf } from '../live/boards/support';
import type { LiveRoom } from '../live/room';
import { roomsOnAir } from '../live/rooms';
import { audienceCountOf } from '../live/viewing/audience';
import { approvedMasters, masterOfPerson } from '../masters/masters';
import { summaryOf } from '../masters/summary';
import type { Store } from '../store';
import { countsOf } from '../voice-rooms/realtime/snapshots';
import type { PartyRoom } from '../voice-rooms/room';
import { partyRooms } from '../voice-rooms/rooms';

/**
 * The cut comes before the summaries, so at most eight of them are made for a request.
 */
const MASTERS_SHOWN = 8;
/**
 * Counted after the filter, so a private room or one without video does not use up a place.
 */
const LIVE_ROOMS_SHOWN = 3;
const PARTY_ROOMS_SHOWN = 3;

/**
 * Works from the summary of a master. "busy" becomes "connecting" and other states pass unchanged.
 * A master without a rating scores 0, while `ratingAvg` itself keeps the missing value, so a card
 * can still tell unrated from zero.
 */
function recommendMaster(master: ReturnType<typeof summaryOf>) {
  const { id, availabilityStatus, ratingAvg, ordersCount, specialties } = master;
  // A master is both the subject and the owner of the card, hence one id in three fields. `as
  // const` keeps `type` a literal, by which the kinds of card can be told apart.
  return {
    type: 'master',
    id,
    subjectId: id,
    ownerMasterId: id,
    title: master.displayName,
    coverUrl: master.avatarUrl,
    onlineStatus: availabilityStatus === 'busy' ? 'connecting' : availabilityStatus,
    recommendationScore: ratingAvg ?? 0,
    experienceLabel: master.professionalExperience,
    ratingAvg,
    ordersCount,
    specialties,
  } as const;
}

/**
 * The owner is the host's master record if there is one, otherwise the host as a person, so
 * `ownerMasterId` can hold a person's id. A room without a cover shows the host's avatar.
 */
function recommendLiveRoom(store: Store, room: LiveRoom) {
  const { hotScore, likeCount, giftSenders } = totalsOf(store, room);
  // The score of a room is its hot score, that of a master an average rating. Sorting the mixed
  // list by it would compare different units.
  return {
    type: 'live-room',
    businessDomain: 'live_streaming',
    id: room.roomId,
    subjectId: room.roomId,
    sessionId: room.sessionId,
    ownerMasterId: masterOfPerson(store, room.host.id)?.id ?? room.host.id,
    title: room.title,
    coverUrl: room.coverUrl ?? room.host.avatarUrl,
    recommendationScore: hotScore,
    hotScore,
    likeCount,
    giftUserCount: giftSenders,
    viewerCount: audienceCountOf(room),
  } as const;
}

/**
 * Follows the same rule for the owner as a live room, but the cover has no fallback here. Only
 * seats with somebody in them count as connected: eight seats with three people give 3.
 */
function recommendPartyRoom(store: Store, room: PartyRoom) {
  const { roomId, title, coverUrl, host, likes, seats } = room;
  const { hotScore, displayAudienceCount } = countsOf(room);
  return {
    type: 'voice-room',
    id: roomId,
    subjectId: roomId,
    ownerMasterId: masterOfPerson(store, host.id)?.id ?? host.id,
    title,
    coverUrl,
    recommendationScore: hotScore,
    hotScore,
    likeCount: likes,
    giftUserCount: 0,
    displayAudienceCount,
    roomUserCount: displayAudienceCount,
    connectedUserCount: seats.filter(({ person }) => person).length,
    locationCountryCode: 'malaysia',
  } as const;
}

export default function recommendations({ api, store }: Sandbox) {
  api.get('/home/recommendations', (c) => {
    readQuery(c, homeRecommendationListQuerySchema);
    // Prepared first but placed last in the list, after both kinds of room.
    const masters = approvedMasters(store)
      .slice(0, MASTERS_SHOWN)
      .map((master) => recommendMaster(summaryOf(store, master)));
    // Their cards call a live room "Live" and a party room "Chat", which has to be true in the room as well.
    const items = [
      ...roomsOnAir(store)
        .filter(({ accessType, mediaMode }) => accessType === 'public' && mediaMode === 'video')
        .slice(0, LIVE_ROOMS_SHOWN)
        .map((room) => recommendLiveRoom(store, room)),
      ...store
        .get(partyRooms)
        .filter(
          ({ isOpen, accessType, mediaMode }) => isOpen && accessType === 'public' && mediaMode === 'voice',
        )
        .slice(0, PARTY_ROOMS_SHOWN)
        .map((room) => recommendPartyRoom(store, room)),
      ...masters,
    ];
    return reply(c, homeRecommendationListResponseSchema, { refreshToken: store.clock.iso(), items });
  });
}
