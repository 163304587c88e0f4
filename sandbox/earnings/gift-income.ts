import { DAY_MS, MINUTE_MS } from '../clock';
import { mediaUrl } from '../media';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { CHEN, LIN } from '../people/seed';
import { type Store, shelf } from '../store';

/** What the gifts of one room brought its host. */
export interface GiftIncome {
  id: string;
  personId: string;
  title: string;
  coverUrl: string | null;
  /** Coins, to a tenth. */
  amount: number;
  occurredAt: string;
}

const ROOMS = [
  { title: 'Moonlight readings', coverUrl: mediaUrl('home/covers/moonlight.webp') },
  { title: 'Tea and the week ahead', coverUrl: mediaUrl('home/covers/tea.webp') },
  { title: 'Ask me anything', coverUrl: null },
];

const evenings = ({ id }: Person, count: number, daysApart: number) =>
  Array.from({ length: count }, (_, index) => ({
    ...(ROOMS[index % ROOMS.length] ?? { title: 'Live', coverUrl: null }),
    id: `gifts-${id.slice(-6)}-${index}`,
    personId: id,
    amount: 18.5 + ((index * 23) % 40),
    agoMs: MINUTE_MS + index * daysApart * DAY_MS,
  }));

/** Each person's newest first. */
const giftIncomes = shelf((store): GiftIncome[] =>
  [...evenings(LIN, 10, 4), ...evenings(CHEN, 40, 1)].map(({ agoMs, ...income }) => ({
    ...income,
    occurredAt: store.clock.iso(-agoMs),
  })),
);

export const giftIncomesOf = (store: Store, id: string) =>
  store.get(giftIncomes).filter(({ personId }) => personId === id);

export function recordGiftIncome(store: Store, income: Omit<GiftIncome, 'id' | 'occurredAt'>) {
  store.get(giftIncomes).unshift({ ...income, id: newId(), occurredAt: store.clock.iso() });
}
