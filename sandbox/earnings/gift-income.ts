import { DAY_MS, MINUTE_MS } from '../clock';
import { mediaUrl } from '../media';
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

const toTenth = (amount: number) => Math.round(amount * 10) / 10;

/** Of what a viewer has paid. */
const HOSTS_SHARE = 0.5;

interface GivenGifts extends Pick<GiftIncome, 'title' | 'coverUrl'> {
  host: Pick<Person, 'id'>;
  /** The gifts of one opening of a room add up to one record. */
  sessionId: string;
  /** What the gifts cost in the catalog, whoever paid for them. */
  coins: number;
}

/** Credits the host, and says with how much. */
export function creditGifts(store: Store, { host, sessionId, coins, title, coverUrl }: GivenGifts): number {
  const amount = toTenth(coins * HOSTS_SHARE);
  const incomes = store.get(giftIncomes);
  const id = `gifts-${sessionId}`;
  const place = incomes.findIndex((income) => income.id === id);
  const earlier = place < 0 ? 0 : (incomes.splice(place, 1)[0]?.amount ?? 0);
  const occurredAt = store.clock.iso();
  incomes.unshift({ id, personId: host.id, title, coverUrl, amount: toTenth(earlier + amount), occurredAt });
  return amount;
}
