import {
  homeRecommendationListQuerySchema,
  homeRecommendationListResponseSchema,
} from '@orlavo/shared-types/home-recommendation';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { approvedMasters, masterOfPerson } from '../masters/masters';
import { summaryOf } from '../masters/summary';
import { mediaUrl } from '../media';
import { type Room, rooms } from '../rooms/rooms';
import type { Store } from '../store';
import type { PartyRoom } from '../voice-rooms/room';
import { partyRooms } from '../voice-rooms/rooms';
import { countsOf } from '../voice-rooms/snapshots';

const MASTERS_SHOWN = 8;
const PARTY_ROOMS_SHOWN = 3;

function recommendMaster(master: ReturnType<typeof summaryOf>) {
  const { id, availabilityStatus, ratingAvg, ordersCount, specialties } = master;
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

const NO_METRICS = { giftUserCount: 0, likeCount: 0 };

function recommendLiveRoom({ roomId, title, cover, hostId, hotScore, listeners, sessionId }: Room) {
  return {
    ...NO_METRICS,
    type: 'live-room',
    businessDomain: 'live_streaming',
    id: roomId,
    subjectId: roomId,
    ownerMasterId: hostId,
    title,
    coverUrl: mediaUrl(`home/covers/${cover}.webp`),
    recommendationScore: hotScore,
    hotScore,
    sessionId,
    viewerCount: listeners,
  } as const;
}

function recommendPartyRoom(store: Store, room: PartyRoom) {
  const { roomId, title, coverUrl, host, likes, seats } = room;
  const { hotScore, displayAudienceCount } = countsOf(room);
  return {
    ...NO_METRICS,
    type: 'voice-room',
    id: roomId,
    subjectId: roomId,
    ownerMasterId: masterOfPerson(store, host.id)?.id ?? host.id,
    title,
    coverUrl,
    recommendationScore: hotScore,
    hotScore,
    likeCount: likes,
    displayAudienceCount,
    roomUserCount: displayAudienceCount,
    connectedUserCount: seats.filter(({ person }) => person).length,
    locationCountryCode: 'malaysia',
  } as const;
}

export default function recommendations({ api, store }: Sandbox) {
  api.get('/home/recommendations', (c) => {
    readQuery(c, homeRecommendationListQuerySchema);
    const masters = approvedMasters(store)
      .slice(0, MASTERS_SHOWN)
      .map((master) => recommendMaster(summaryOf(store, master)));
    const items = [
      ...store
        .get(rooms)
        .filter(({ isOpen }) => isOpen)
        .map(recommendLiveRoom),
      ...store
        .get(partyRooms)
        .filter(({ isOpen, accessType }) => isOpen && accessType === 'public')
        .slice(0, PARTY_ROOMS_SHOWN)
        .map((room) => recommendPartyRoom(store, room)),
      ...masters,
    ];
    return reply(c, homeRecommendationListResponseSchema, { refreshToken: store.clock.iso(), items });
  });
}
