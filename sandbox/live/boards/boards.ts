/*
 * Ranks people by the support on record: the supporters of one host over the last day or over all
 * time, and the hosts against each other by calendar month. Each board picks the records that
 * count, sums their points for each person and hands both to `rank`. The scope returned beside the
 * lines tells which span was counted, and is made from the same bounds as the filter.
 */
import {
  type LiveRoomCharmRankingPeriod,
  type LiveRoomCharmRankingScope,
  type LiveRoomRankingItem,
  type LiveRoomRankingSelf,
  startOfShanghaiMonth,
} from '@orlavo/shared-types/live-streaming';
import { DAY_MS, HOUR_MS } from '../../clock';
import type { Person } from '../../people/person';
import type { Store } from '../../store';
import type { LiveRoom } from '../room';
import { liveRooms } from '../rooms';
import { allSupport, pointsOf, type Support } from './support';

export interface Board {
  /**
   * The highest value first.
   */
  items: LiveRoomRankingItem[];
  /**
   * The asker's line, with a null rank if they are not among those ranked.
   */
  self: LiveRoomRankingSelf;
}

const lineOf = ({ id, name, avatarUrl }: Person, value: number) => ({
  userId: id,
  providerUserId: id,
  displayName: name,
  avatarUrl,
  value,
});

/** Whoever has as much as another shares their rank. */
function rank(asker: Person, people: Person[], worthOf: (person: Person) => number): Board {
  // `map` makes a new array, so sorting leaves `people` alone. Equal values keep the order they
  // came in.
  const lines = people
    .map((person) => lineOf(person, worthOf(person)))
    .sort((one, other) => other.value - one.value);
  // One more than the number of people with a higher value: 30, 20, 20, 10 get the ranks 1, 2, 2,
  // 4.
  const items = lines.map((line) => ({
    ...line,
    rank: 1 + lines.filter(({ value }) => value > line.value).length,
  }));
  const own = items.find(({ userId }) => userId === asker.id);
  // Somebody who is not ranked still gets their value, which is 0 for a viewer who gave nothing.
  return { items, self: own ?? { ...lineOf(asker, worthOf(asker)), rank: null } };
}

/** Of those who have given the host something. */
function rankSupporters(store: Store, { host }: LiveRoom, asker: Person, counts: (one: Support) => boolean) {
  // Support counts for the host across all their sessions, not just the one being watched.
  const given = allSupport(store).filter((one) => one.host === host && counts(one));
  const worthOf = ({ id }: Person) =>
    given.reduce((total, one) => total + (one.person.id === id ? pointsOf(one) : 0), 0);
  // The set leaves one line for a person with many records.
  const board = rank(asker, [...new Set(given.map(({ person }) => person))], worthOf);
  // Cut after ranking, so an asker in 51st place keeps that rank in `self` though the list ends
  // before them.
  return { ...board, items: board.items.slice(0, 50) };
}

export function contributionBoard(store: Store, room: LiveRoom, asker: Person) {
  // Read once, so that the filter and the scope speak of the same span.
  const endsAt = store.clock.now();
  const startsAt = endsAt - DAY_MS;
  // A gift exactly 24 hours old is out, one given this very moment is in, as the scope says.
  return {
    ...rankSupporters(store, room, asker, ({ at }) => at > startsAt && at <= endsAt),
    scope: {
      kind: 'rolling_24h' as const,
      startsAt: new Date(startsAt).toISOString(),
      endsAt: new Date(endsAt).toISOString(),
      excludesStart: true as const,
      includesEnd: true as const,
    },
  };
}

export const fansBoard = (store: Store, room: LiveRoom, asker: Person) => ({
  ...rankSupporters(store, room, asker, () => true),
  scope: { kind: 'lifetime' as const },
});

function charmScope(store: Store, period: LiveRoomCharmRankingPeriod): LiveRoomCharmRankingScope {
  // Moved by eight hours so that the UTC fields read as Shanghai's: 17:00 UTC on 31 May becomes
  // 01:00 on 1 June, and the month is June.
  const shanghai = new Date(store.clock.now() + 8 * HOUR_MS);
  // Day 0 is the last day of the month before, and January goes back to December of the previous
  // year.
  if (period === 'last_month') shanghai.setUTCDate(0);
  const month = shanghai.toISOString().slice(0, 7);
  // The end is the start of the following month. A month still running is provisional, as its sums
  // can grow.
  return {
    kind: 'calendar_month',
    month,
    period,
    timezone: 'Asia/Shanghai',
    startsAt: new Date(startOfShanghaiMonth(month)).toISOString(),
    endsAt: new Date(startOfShanghaiMonth(month, 1)).toISOString(),
    status: period === 'this_month' ? 'provisional' : 'finalized',
  };
}

/** All hosts, by what they were given in a month. */
export function charmBoard(store: Store, asker: Person, period: LiveRoomCharmRankingPeriod) {
  const scope = charmScope(store, period);
  // Read back from the scope, so what is counted cannot differ from what is announced.
  const [startsAt, endsAt] = [Date.parse(scope.startsAt), Date.parse(scope.endsAt)];
  // With the end left out, a gift at midnight between two months counts for the new one alone.
  const given = allSupport(store).filter(({ at }) => at >= startsAt && at < endsAt);
  // A host with several rooms appears once, and hosts who were given nothing stay on the board
  // with 0.
  const hosts = [...new Set(store.get(liveRooms).map(({ host }) => host))];
  const worthOf = (person: Person) =>
    given.reduce((total, one) => total + (one.host === person ? pointsOf(one) : 0), 0);
  return { ...rank(asker, hosts, worthOf), scope };
}
