/*
 * Builds the rooms that a store starts with. For each entry of SEEDS, seedRooms creates a room
 * dated some minutes back, seats the host and the named guests, fills up with listeners, lets them
 * all into the chat group and adds a few past messages. The listeners come from one crowd that the
 * entries share: takeListeners removes whomever it hands out, so the order of SEEDS also decides
 * who turns up where.
 */
import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { MINUTE_MS } from '../clock';
import { admitToGroup } from '../im/admission';
import { addPastMessage } from '../im/messages';
import { readIn } from '../languages';
import { mediaUrl } from '../media';
import { CROWD } from '../people/crowd';
import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { listener } from '../people/listeners';
import { AISYAH, MINH } from '../people/masters';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { learnPhrase } from '../translation/phrase-book';
import { conversationIn, messageOf, writerIn } from './cast/conversations';
import { HOST_UID } from './realtime/snapshots';
import { channelOf, newRoom, type PartyRoom, type RoomTerms, type Visitor } from './room';
import { ROOMS } from './seeded-rooms';

type Seed = RoomTerms & {
  roomId: string;
  openForMinutes: number;
  /** Everybody here speaks it. */
  language: NonNullable<Person['language']>;
  /** On the seats beside the host, by name. */
  guests: string[];
  /** So many more have come to listen. */
  listeners: number;
};

const cover = (name: string) => mediaUrl(`voice-rooms/${name}.webp`);

/** The newest first. */
const SEEDS: Seed[] = [
  {
    roomId: ROOMS.teaAndStars,
    host: AISYAH,
    title: 'Tea and stars',
    category: 'chill',
    coverUrl: mediaUrl('home/covers/tea.webp'),
    language: 'en',
    guests: ['Grace Lim', 'Amirah'],
    listeners: 12,
    heat: 640,
    openForMinutes: 12,
  },
  {
    roomId: ROOMS.oneCard,
    host: MEI,
    title: 'One card before coffee',
    category: 'fortune',
    mediaMode: 'video',
    coverUrl: cover('one-card'),
    language: 'en',
    guests: [],
    listeners: 23,
    heat: 2310,
    openForMinutes: 18,
  },
  {
    roomId: ROOMS.nightSky,
    host: listener('Yu Ting'),
    title: '星空下的树洞',
    category: 'mood',
    coverUrl: cover('night-sky'),
    language: 'zh-CN',
    guests: ['Jia Hui', 'Haoran', 'Wen'],
    listeners: 16,
    heat: 1840,
    openForMinutes: 25,
  },
  {
    roomId: ROOMS.luckyColours,
    host: PLOY,
    title: 'สีมงคลของวันนี้',
    category: 'voiceChat',
    coverUrl: cover('lucky-colours'),
    language: 'th',
    guests: ['Kwan', 'Fah'],
    listeners: 11,
    heat: 770,
    openForMinutes: 31,
  },
  {
    roomId: ROOMS.fullHouse,
    host: listener('Joshua'),
    title: 'Full house: what is your number?',
    category: 'life',
    coverUrl: cover('full-house'),
    language: 'en',
    guests: ['Daniel Ong', 'Kevin', 'Nok', 'Hafiz', 'Beam', 'Siti Aminah', 'Rizky', 'Quốc Bảo', 'Vuthy'],
    listeners: 19,
    heat: 3120,
    openForMinutes: 44,
  },
  {
    roomId: ROOMS.goodDays,
    host: MINH,
    title: 'Chọn ngày lành cho việc lớn',
    category: 'fortune',
    coverUrl: cover('good-days'),
    language: 'vi',
    guests: ['Minh Anh'],
    listeners: 13,
    heat: 910,
    openForMinutes: 52,
  },
  {
    roomId: ROOMS.dreamDiary,
    host: PUTRI,
    title: 'Buku mimpi kami',
    category: 'love',
    coverUrl: cover('dream-diary'),
    accessType: 'private',
    password: '202628',
    language: 'id',
    guests: ['Dewi'],
    listeners: 2,
    heat: 120,
    openForMinutes: 63,
  },
  {
    roomId: ROOMS.nightMarket,
    host: ARIF,
    title: 'Borak pasar malam',
    category: 'life',
    mediaMode: 'video',
    coverUrl: cover('night-market'),
    language: 'ms',
    guests: [],
    listeners: 18,
    heat: 1180,
    openForMinutes: 75,
  },
  {
    roomId: ROOMS.eveningBreeze,
    host: DARA,
    title: 'ជជែកលេងពេលល្ងាច',
    category: 'voiceChat',
    coverUrl: cover('evening-breeze'),
    language: 'km',
    guests: ['Sreyneang', 'Chanthy'],
    listeners: 8,
    heat: 260,
    openForMinutes: 88,
  },
  {
    roomId: ROOMS.twoPillars,
    host: LINH,
    title: 'Hợp tuổi hay hợp lòng?',
    category: 'love',
    coverUrl: cover('two-pillars'),
    language: 'vi',
    guests: ['Thu Hà'],
    listeners: 14,
    heat: 1420,
    openForMinutes: 97,
  },
  {
    roomId: ROOMS.dreamsByLamplight,
    host: listener('Gilang'),
    title: 'Cerita mimpi semalam',
    category: 'mood',
    coverUrl: cover('dreams-by-lamplight'),
    language: 'id',
    guests: ['Bayu'],
    listeners: 9,
    heat: 580,
    openForMinutes: 120,
  },
];

/** So many lines stand in a room's chat already. */
const WRITTEN_BEFORE = 3;

/** The next of the crowd, but for those whose face is in the room already. */
function takeListeners(crowd: Person[], count: number, present: Person[]): Person[] {
  // Faces are compared by avatarUrl and not by id, so no listener looks like somebody seated or
  // like another listener.
  const faces = new Set(present.map(({ avatarUrl }) => avatarUrl));
  // The filter also notes each face it lets through; Set.add returns the set, which is truthy.
  // With count 2 and the faces A, A, B, the first A and the B are taken. If the crowd runs short,
  // fewer than count come back.
  const taken = crowd
    .filter(({ avatarUrl }) => !faces.has(avatarUrl) && faces.add(avatarUrl))
    .slice(0, count);
  // Shortens the caller's array in place, which is how the next room gets other people.
  for (const person of taken) crowd.splice(crowd.indexOf(person), 1);
  return taken;
}

/** Rooms in which people sit already, and have written. Nobody is told of it. */
export function seedRooms(store: Store): PartyRoom[] {
  // A copy, because takeListeners removes people from it, and CROWD has to be whole when another
  // store is seeded.
  const crowd = [...CROWD];
  return SEEDS.map(({ roomId, openForMinutes, language, guests, listeners, ...terms }) => {
    // The offset is negative, so a room with openForMinutes 12 was created twelve minutes before
    // the store's present time.
    const createdAt = store.clock.iso(-openForMinutes * MINUTE_MS);
    const seated = [terms.host, ...guests.map(listener)];
    // The store's own record of a person is preferred, and the constant serves where the store has
    // none. Those seated stay in front of the listeners, which the indexes below rely on.
    const people = [...seated, ...takeListeners(crowd, listeners, seated)].map(
      (person) => personById(store, person.id) ?? person,
    );
    // The first of the people is the host, so the room is given the same object that is put on
    // seat 0.
    const room = newRoom(roomId, createdAt, { ...terms, host: people[0] ?? terms.host });
    for (const [index, person] of people.entries()) {
      // The host gets seat 0 and the guests the seats from 1 on. With two guests, seats 0 to 2 are
      // filled and the listeners, from index 3 on, get none.
      const seat = index < seated.length ? room.seats[index] : undefined;
      if (seat) seat.person = person;
      // Counting up from HOST_UID gives the host exactly that number and nobody else in the room
      // the same one. The likes only need to look uneven: index 1 gives 37, index 2 gives 74, and
      // index 3 gives 111 % 90 = 21.
      room.visitors.set(person.id, {
        person,
        rtcUid: HOST_UID + index,
        captionLanguage: mapLocaleToLiveCaptionLanguage(language),
        enteredAt: createdAt,
        presence: 'here',
        heardAtMs: 0,
        isCast: true,
        likes: (index * 37) % 90,
        giftValue: 0,
      } satisfies Visitor);
      admitToGroup(store, channelOf(room), person.id);
    }
    // The counter is also the age in minutes: 3, 2, 1, so the oldest line is added first.
    for (let left = WRITTEN_BEFORE; left > 0; left--) {
      const { line, writer } = conversationIn(store, room).inChat();
      const person = writerIn(room, writer)?.person;
      // A turn without a line or a writer is skipped, so a room may start with fewer messages than
      // WRITTEN_BEFORE.
      if (!line || !person) continue;
      learnPhrase(store, line);
      const draft = messageOf(room, person, readIn(line, language));
      addPastMessage(store, person.id, draft, { timestamp: store.clock.now() - left * MINUTE_MS });
    }
    return room;
  });
}
