import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { MINUTE_MS } from '../clock';
import { admitToGroup } from '../im/admission';
import { addPastMessage } from '../im/messages';
import { mediaUrl } from '../media';
import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { listener } from '../people/listeners';
import { AISYAH, MINH } from '../people/masters';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { lineIn, messageOf } from './lines';
import { channelOf, newRoom, type PartyRoom, type RoomTerms, type Visitor } from './room';
import { HOST_UID } from './snapshots';
import { WRITTEN } from './words';

/** So many lines stand in a room's chat already. */
export const WRITTEN_BEFORE = 3;

type Seed = RoomTerms & {
  roomId: string;
  openForMinutes: number;
  /** Everybody here speaks it. */
  language: NonNullable<Person['language']>;
  /** On the seats beside the host, by name. */
  guests: string[];
};

const cover = (name: string) => mediaUrl(`voice-rooms/${name}.webp`);

/** The newest first. */
const SEEDS: Seed[] = [
  {
    roomId: 'tea-and-stars',
    host: AISYAH,
    title: 'Tea and stars',
    category: 'chill',
    coverUrl: mediaUrl('home/covers/tea.webp'),
    language: 'en',
    guests: ['Grace Lim', 'Amirah'],
    crowd: 22,
    heat: 640,
    openForMinutes: 12,
  },
  {
    roomId: 'one-card',
    host: MEI,
    title: 'One card before coffee',
    category: 'fortune',
    mediaMode: 'video',
    coverUrl: cover('one-card'),
    language: 'en',
    guests: [],
    crowd: 148,
    heat: 2310,
    openForMinutes: 18,
  },
  {
    roomId: 'night-sky',
    host: listener('Yu Ting'),
    title: '星空下的树洞',
    category: 'mood',
    coverUrl: cover('night-sky'),
    language: 'zh-CN',
    guests: ['Jia Hui', 'Haoran', 'Wen'],
    crowd: 96,
    heat: 1840,
    openForMinutes: 25,
  },
  {
    roomId: 'lucky-colours',
    host: PLOY,
    title: 'สีมงคลของวันนี้',
    category: 'voiceChat',
    coverUrl: cover('lucky-colours'),
    language: 'th',
    guests: ['Kwan', 'Fah'],
    crowd: 41,
    heat: 770,
    openForMinutes: 31,
  },
  {
    roomId: 'full-house',
    host: listener('Joshua'),
    title: 'Full house: what is your number?',
    category: 'life',
    coverUrl: cover('full-house'),
    language: 'en',
    guests: ['Daniel Ong', 'Kevin', 'Nok', 'Hafiz', 'Beam', 'Siti Aminah', 'Rizky', 'Quốc Bảo', 'Vuthy'],
    crowd: 205,
    heat: 3120,
    openForMinutes: 44,
  },
  {
    roomId: 'good-days',
    host: MINH,
    title: 'Chọn ngày lành cho việc lớn',
    category: 'fortune',
    coverUrl: cover('good-days'),
    language: 'vi',
    guests: ['Minh Anh'],
    crowd: 57,
    heat: 910,
    openForMinutes: 52,
  },
  {
    roomId: 'dream-diary',
    host: PUTRI,
    title: 'Buku mimpi kami',
    category: 'love',
    coverUrl: cover('dream-diary'),
    accessType: 'private',
    password: '202628',
    language: 'id',
    guests: ['Dewi'],
    crowd: 0,
    heat: 120,
    openForMinutes: 63,
  },
  {
    roomId: 'night-market',
    host: ARIF,
    title: 'Borak pasar malam',
    category: 'life',
    mediaMode: 'video',
    coverUrl: cover('night-market'),
    language: 'ms',
    guests: [],
    crowd: 64,
    heat: 1180,
    openForMinutes: 75,
  },
  {
    roomId: 'evening-breeze',
    host: DARA,
    title: 'ជជែកលេងពេលល្ងាច',
    category: 'voiceChat',
    coverUrl: cover('evening-breeze'),
    language: 'km',
    guests: ['Sreyneang', 'Chanthy'],
    crowd: 18,
    heat: 260,
    openForMinutes: 88,
  },
  {
    roomId: 'two-pillars',
    host: LINH,
    title: 'Hợp tuổi hay hợp lòng?',
    category: 'love',
    coverUrl: cover('two-pillars'),
    language: 'vi',
    guests: ['Thu Hà'],
    crowd: 73,
    heat: 1420,
    openForMinutes: 97,
  },
  {
    roomId: 'dreams-by-lamplight',
    host: listener('Gilang'),
    title: 'Cerita mimpi semalam',
    category: 'mood',
    coverUrl: cover('dreams-by-lamplight'),
    language: 'id',
    guests: ['Bayu'],
    crowd: 35,
    heat: 580,
    openForMinutes: 120,
  },
];

/** Rooms in which people sit already, and have written. Nobody is told of it. */
export function seedRooms(store: Store): PartyRoom[] {
  return SEEDS.map(({ roomId, openForMinutes, language, guests, ...terms }) => {
    const createdAt = store.clock.iso(-openForMinutes * MINUTE_MS);
    const seated = [terms.host, ...guests.map(listener)];
    const people = seated.map((person) => personById(store, person.id) ?? person);
    const room = newRoom(roomId, createdAt, { ...terms, host: people[0] ?? terms.host });
    for (const [index, person] of people.entries()) {
      const seat = room.seats[index];
      if (seat) seat.person = person;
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
      const text = lineIn(WRITTEN[index % WRITTEN.length], language);
      const timestamp = store.clock.now() - (people.length - index) * MINUTE_MS;
      if (index < WRITTEN_BEFORE)
        addPastMessage(store, person.id, messageOf(room, person, text), { timestamp });
    }
    return room;
  });
}
