import {
  homeRecommendationListQuerySchema,
  homeRecommendationListResponseSchema,
} from '@orlavo/shared-types/home-recommendation';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { mediaUrl } from '../media';
import { CHEN } from '../people/seed';
import { type Room, rooms } from '../rooms/rooms';

const MASTERS = [
  {
    id: CHEN.id,
    cover: 'chen',
    title: CHEN.name,
    specialties: ['Bazi', 'Feng Shui'],
    ratingAvg: 4.9,
    ordersCount: 2318,
    onlineStatus: 'online',
  },
  {
    id: 'mali',
    cover: 'mali',
    title: 'Ajarn Mali',
    specialties: ['Tarot'],
    ratingAvg: 4.8,
    ordersCount: 964,
    onlineStatus: 'connecting',
  },
  {
    id: 'aisyah',
    cover: 'aisyah',
    title: 'Aisyah',
    specialties: ['Horoscope'],
    ratingAvg: 4.7,
    ordersCount: 512,
    onlineStatus: 'online',
  },
  {
    id: 'minh',
    cover: 'minh',
    title: 'Thầy Minh',
    specialties: ['Bazi'],
    ratingAvg: 4.8,
    ordersCount: 1207,
    onlineStatus: 'offline',
  },
] as const;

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
    const masters = MASTERS.map(({ cover, ...master }) => ({
      ...master,
      type: 'master' as const,
      subjectId: master.id,
      ownerMasterId: master.id,
      specialties: [...master.specialties],
      coverUrl: mediaUrl(`home/covers/${cover}.webp`),
      recommendationScore: master.ratingAvg,
      experienceLabel: null,
    }));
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
