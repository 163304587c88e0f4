import { HOUR_MS, MINUTE_MS } from '../clock';
import { mediaUrl } from '../media';
import { AISYAH, MINH } from '../people/masters';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { newRoom, type PartyRoom, type RoomTerms } from './room';

type Seed = Omit<RoomTerms, 'host'> & { roomId: string; host: Person; openForMs: number };

const SEEDS: Seed[] = [
  {
    roomId: 'tea-and-stars',
    host: AISYAH,
    title: 'Tea and stars',
    category: 'chill',
    coverUrl: mediaUrl('home/covers/tea.webp'),
    crowd: 22,
    heat: 640,
    openForMs: 40 * MINUTE_MS,
  },
  {
    roomId: 'good-days',
    host: MINH,
    title: 'Chọn ngày lành cuối năm',
    category: 'fortune',
    coverUrl: mediaUrl('home/covers/moonlight.webp'),
    crowd: 57,
    heat: 910,
    openForMs: 2 * HOUR_MS,
  },
];

export const seedRooms = (store: Store): PartyRoom[] =>
  SEEDS.map(({ roomId, openForMs, ...terms }) => {
    const host = personById(store, terms.host.id) ?? terms.host;
    return newRoom(roomId, store.clock.iso(-openForMs), { ...terms, host });
  });
