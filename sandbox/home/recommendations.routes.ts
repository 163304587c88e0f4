import {
  homeRecommendationListQuerySchema,
  homeRecommendationListResponseSchema,
} from '@orlavo/shared-types/home-recommendation';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { approvedMasters } from '../masters/masters';
import { summaryOf } from '../masters/summary';
import { mediaUrl } from '../media';
import { type Room, rooms } from '../rooms/rooms';

const MASTERS_SHOWN = 8;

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

function recommendRoom({ roomId, title, cover, hostId, hotScore, listeners, sessionId }: Room) {
  const room = {
    id: roomId,
    subjectId: roomId,
    ownerMasterId: hostId,
    title,
    coverUrl: mediaUrl(`home/covers/${cover}.webp`),
    recommendationScore: hotScore,
    hotScore,
    giftUserCount: 0,
    likeCount: 0,
  };
  return sessionId
    ? ({
        ...room,
        type: 'live-room',
        businessDomain: 'live_streaming',
        sessionId,
        viewerCount: listeners,
      } as const)
    : ({
        ...room,
        type: 'voice-room',
        roomUserCount: listeners,
        connectedUserCount: 1,
        locationCountryCode: 'malaysia',
      } as const);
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
        .map(recommendRoom),
      ...masters,
    ];
    return reply(c, homeRecommendationListResponseSchema, { refreshToken: store.clock.iso(), items });
  });
}
