/*
 * Sets up the rooms that are on air from the beginning, three public ones and a private one with a
 * password. seedLiveRooms turns each entry of SEEDS into a LiveRoom through newLiveRoom, whose
 * defaults fill in what the entry leaves out. The liveRooms shelf starts with the result.
 */
import { HOUR_MS, MINUTE_MS } from '../clock';
import { mediaUrl } from '../media';
import { CROWD } from '../people/crowd';
import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { MALI, RAVI, SU, WULAN } from '../people/masters';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { type LiveRoom, newLiveRoom, type RoomTerms } from './room';

/** Opens Su Qing's room. */
export const PRIVATE_ROOM_PASSWORD = '246810';

/** The party rooms fill themselves from its beginning. */
const crowd = (from: number, to: number) => CROWD.toReversed().slice(from, to);

/**
 * The crowd ranges meet without overlapping, since slice leaves out its end: 0 to 25, 25 to 41, 41
 * to 52 and 52 to 57. A new room should take its robots from 57 on to keep it so.
 */
const SEEDS: (RoomTerms & Partial<LiveRoom> & { roomId: string; forMs: number })[] = [
  {
    roomId: 'moonlight-tarot',
    host: MALI,
    title: 'Moonlight tarot',
    category: 'love',
    coverUrl: mediaUrl('home/covers/moonlight.webp'),
    mediaMode: 'video',
    accessType: 'public',
    robots: [MEI, PLOY, LINH, ...crowd(0, 25)],
    heat: 1280,
    forMs: 35 * MINUTE_MS,
  },
  {
    roomId: 'numbers-of-the-week',
    host: RAVI,
    title: 'Your number for the week',
    category: 'fortune',
    coverUrl: mediaUrl('live/covers/numbers.webp'),
    mediaMode: 'video',
    accessType: 'public',
    hasCaptions: true,
    robots: [ARIF, DARA, ...crowd(25, 41)],
    heat: 720,
    forMs: 70 * MINUTE_MS,
  },
  {
    roomId: 'cerita-mimpi',
    host: WULAN,
    title: 'Ceritakan mimpimu semalam',
    category: 'mood',
    coverUrl: mediaUrl('live/covers/dreams.webp'),
    mediaMode: 'voice',
    accessType: 'public',
    robots: [PUTRI, MEI, ...crowd(41, 52)],
    heat: 530,
    forMs: 2 * HOUR_MS,
  },
  {
    roomId: 'twelve-palaces',
    host: SU,
    title: '紫微夜谈：十二宫里的自己',
    category: 'life',
    coverUrl: mediaUrl('live/covers/palaces.webp'),
    mediaMode: 'video',
    accessType: 'private',
    password: PRIVATE_ROOM_PASSWORD,
    robots: [LINH, ...crowd(52, 57)],
    heat: 310,
    forMs: 20 * MINUTE_MS,
  },
];

export function seedLiveRooms(store: Store): LiveRoom[] {
  // Prefers the store's own Person over the imported constant, because hosts are also compared as
  // objects, as livesOf does.
  const known = (person: Person) => personById(store, person.id) ?? person;
  // forMs is taken out here so that it doesn't end up in the room; 35 minutes of it put startedAt
  // 35 minutes before the store's present time. The sessionId is predictable, such as
  // moonlight-tarot-1, where newLiveRoom would make up a new one.
  return SEEDS.map(({ forMs, host, robots = [], ...terms }) =>
    newLiveRoom(store, {
      ...terms,
      host: known(host),
      robots: robots.map(known),
      sessionId: `${terms.roomId}-1`,
      status: 'live',
      sdkResult: 'started',
      startedAt: store.clock.iso(-forMs),
      isCast: true,
    }),
  );
}
