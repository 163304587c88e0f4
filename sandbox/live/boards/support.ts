/*
 * Keeps the record of likes and coins given to hosts, from which the session totals and the boards
 * are summed. The list starts with seeded support for the cast's rooms, and `addSupport` appends
 * to it and then announces the addition. Nothing is summed in advance: each reader goes through
 * the records, by session here and by host or time elsewhere.
 */
import type { LiveRoomContribution } from '@orlavo/shared-types/live-streaming';
import { DAY_MS, HOUR_MS } from '../../clock';
import { FRIENDS } from '../../people/friends';
import { personById } from '../../people/people';
import type { Person } from '../../people/person';
import { type Store, shelf } from '../../store';
import { topic } from '../../topic';
import { isHostOf, type LiveRoom } from '../room';
import { liveRooms } from '../rooms';

const POINTS_PER_COIN = 10;

/** What a viewer has given a host, and in which session. */
export interface Support {
  /**
   * Seeded support from days ago carries an id ending in '-earlier', which keeps it out of the
   * present session's totals but not off the boards.
   */
  sessionId: string;
  host: Person;
  person: Person;
  /**
   * The clock's milliseconds, compared with the bounds of the boards.
   */
  at: number;
  likes: number;
  coins: number;
}

/**
 * Emitted after the record is stored, so a listener that asks for totals finds the new support in
 * them.
 */
export const supported = topic<{ room: LiveRoom; support: Support }>();

/** The seeded hosts have had their friends for a while. */
const supports = shelf((store): Support[] =>
  store.get(liveRooms).flatMap(({ sessionId, host, isCast, heat }) =>
    FRIENDS.flatMap((friend, index) =>
      [HOUR_MS, 3 * DAY_MS, 31 * DAY_MS].map((agoMs, turn) => ({
        sessionId: turn ? `${sessionId}-earlier` : sessionId,
        host,
        person: personById(store, friend.id) ?? friend,
        at: store.clock.now() - agoMs,
        likes: 7 * (index + 1),
        coins: ((heat / 10 + 31 * index * (turn + 1)) % 90) + 5,
      })),
    ).filter(() => isCast),
  ),
);

/**
 * 3 likes and 2 coins make 3 + 2 * 10 = 23 points.
 */
export const pointsOf = ({ likes, coins }: Pick<Support, 'likes' | 'coins'>) =>
  likes + coins * POINTS_PER_COIN;

export function addSupport(
  store: Store,
  room: LiveRoom,
  person: Person,
  given: { likes?: number; coins?: number },
) {
  const { sessionId, host } = room;
  // Hosts cannot raise their own standing: what they give themselves is dropped without an error
  // or an event.
  if (isHostOf(room, person)) return;
  // `given` comes last, over the zeros, so likes alone leave the coins at 0.
  const support = { sessionId, host, person, at: store.clock.now(), likes: 0, coins: 0, ...given };
  store.get(supports).push(support);
  supported.emit(store, { room, support });
}

/**
 * The list itself and not a copy, hence read-only for callers.
 */
export const allSupport = (store: Store): readonly Support[] => store.get(supports);
const supportIn = (store: Store, { sessionId }: LiveRoom) =>
  store.get(supports).filter((support) => support.sessionId === sessionId);

/**
 * 0 for an empty list.
 */
const sum = (all: Support[], value: (one: Support) => number) =>
  all.reduce((total, one) => total + value(one), 0);

/**
 * The score starts from the room's own heat: 100 with 5 likes and 3 coins gives 135. Senders are
 * counted once each, and those who only liked are not among them.
 */
export const totalsOf = (store: Store, room: LiveRoom) => {
  const given = supportIn(store, room);
  return {
    hotScore: room.heat + sum(given, pointsOf),
    likeCount: sum(given, ({ likes }) => likes),
    giftSenders: new Set(given.filter(({ coins }) => coins > 0).map(({ person }) => person.id)).size,
  };
};

/** Of everybody who has come or given something. */
export function contributionsTo(store: Store, room: LiveRoom): LiveRoomContribution[] {
  const given = supportIn(store, room);
  // Visitors come first, then supporters who have no visit on record; the set keeps anybody who is
  // both from appearing twice.
  const ids = new Set([...room.visits.keys(), ...given.map(({ person }) => person.id)]);
  // A visitor who gave nothing gets zeros, and a supporter without a visit gets null for
  // `firstJoinedAt`.
  return [...ids].map((id) => {
    const own = given.filter(({ person }) => person.id === id);
    return {
      providerUserId: id,
      likeCount: sum(own, ({ likes }) => likes),
      giftCoins: sum(own, ({ coins }) => coins),
      score: sum(own, pointsOf),
      firstJoinedAt: room.visits.get(id)?.firstJoinedAt ?? null,
    };
  });
}
