/*
 * Keeps the battles between live rooms, from the invitation to the result. createPk puts an
 * 'inviting' battle at the front of the shelf, battleBegan makes it 'active', and closePk ends it
 * as expired, cancelled, completed or aborted. Each change of status or battleId goes through
 * changePk, which counts the revision up. Scores are not stored: snapshots and contributions add
 * them up from allSupport whenever they are asked for.
 */
import type {
  LivePkCandidate,
  LivePkContributions,
  LivePkErrorCode,
  LivePkIntent,
  LivePkSnapshot,
  LivePkStatus,
} from '@orlavo/shared-types/live-streaming';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { allSupport } from './boards/support';
import { type LiveRoom, liveIdOf } from './room';
import { findLiveRoom, roomsOnAir } from './rooms';

/** A battle is asked for, and then fought in the SDK, which numbers it itself. */
export interface Pk {
  pkSessionId: string;
  /**
   * Null until the host's app or the SDK's own event gives the number.
   */
  battleId: string | null;
  /**
   * Gifts raise a score without raising this.
   */
  revision: number;
  status: LivePkStatus;
  durationSeconds: number;
  createdAt: string;
  startedAt: string | null;
  endedAt: string | null;
  /** Who asked comes first. */
  rooms: LiveRoom[];
  /** Those who didn't accept, or whose live has ended. */
  withdrawn: Set<LiveRoom>;
}

/** The invited hosts have 30 seconds in the SDK. */
const ANSWER_WITHIN_MS = 45_000;
/**
 * Limits the contributors listed for each room; the score still counts everybody's gifts.
 */
const SUPPORTERS_SHOWN = 3;

/** The newest first. */
const battles = shelf((): Pk[] => []);

export const refusePk = (code: LivePkErrorCode, status: 404 | 409 = 409) => new Refusal(status, code);

/**
 * An open battle keeps its rooms out of any other. The remaining statuses are final, since closePk
 * and battleBegan leave such battles alone.
 */
const isOpen = ({ status }: Pk) => status === 'inviting' || status === 'active';

/**
 * Compares LiveRoom objects, not ids: a new session of the same room is another object and starts
 * without a battle. The newest match wins, and as createPk refuses busy rooms, a battle still open
 * is that match.
 */
export const pkOf = (store: Store, room: LiveRoom) =>
  store.get(battles).find(({ rooms }) => rooms.includes(room));

export function knownPk(store: Store, pkSessionId: string | undefined): Pk {
  const pk = store.get(battles).find((one) => one.pkSessionId === pkSessionId);
  if (!pk) throw refusePk('PK_NOT_FOUND', 404);
  return pk;
}

const isFree = (store: Store, room: LiveRoom) =>
  !store.get(battles).some((pk) => isOpen(pk) && pk.rooms.includes(room));

/** The public video rooms of other hosts. */
export const rivalsOf = (store: Store, room: LiveRoom) =>
  roomsOnAir(store).filter(
    (other) => other !== room && other.mediaMode === 'video' && other.accessType === 'public',
  );

export const freeRivalsOf = (store: Store, room: LiveRoom) =>
  rivalsOf(store, room).filter((rival) => isFree(store, rival));

function changePk(pk: Pk, change: Partial<Pk>) {
  // The revision is merged last, so nothing in change can override it. A battle asked for, begun
  // and completed, without nameBattle in between, goes through 1, 2 and 3.
  Object.assign(pk, change, { revision: pk.revision + 1 });
}

/**
 * Nothing is stored until both checks have passed. Because rivalsOf leaves out the asking room,
 * inviting oneself counts as not eligible. The timer looks at the status when it fires, so a
 * battle that has begun by then goes on.
 */
export function createPk(
  store: Store,
  room: LiveRoom,
  { participantRoomIds, durationSeconds }: LivePkIntent,
): Pk {
  const rivals = participantRoomIds.map((roomId) => findLiveRoom(store, roomId));
  // Unknown rooms are dropped here, but the check below still refuses the whole request if there
  // was one.
  const rooms = [room, ...rivals.filter((rival) => rival !== undefined)];
  const eligible = rivalsOf(store, room);
  if (room.mediaMode !== 'video' || rivals.some((rival) => !rival || !eligible.includes(rival)))
    throw refusePk('PK_NOT_ELIGIBLE');
  if (!rooms.every((one) => isFree(store, one))) throw refusePk('PK_ROOM_BUSY');
  const pk: Pk = {
    pkSessionId: newId(),
    battleId: null,
    revision: 1,
    status: 'inviting',
    durationSeconds,
    createdAt: store.clock.iso(),
    startedAt: null,
    endedAt: null,
    rooms,
    withdrawn: new Set(),
  };
  store.get(battles).unshift(pk);
  store.clock.after(ANSWER_WITHIN_MS, () => pk.status === 'inviting' && closePk(store, pk, 'expired'));
  return pk;
}

/** The host tells which battle of the SDK this is. Another number later is a mistake. */
export function nameBattle(pk: Pk, battleId: string) {
  if (pk.battleId && pk.battleId !== battleId) throw refusePk('PK_REVISION_CONFLICT');
  // Hearing the same number again leaves the revision as it is.
  if (!pk.battleId) changePk(pk, { battleId });
}

function closePk(store: Store, pk: Pk, status: 'completed' | 'cancelled' | 'expired' | 'aborted') {
  // The app's report and the SDK's event may both announce an end: the second one finds the battle
  // closed and leaves status and endedAt alone.
  if (isOpen(pk)) changePk(pk, { status, endedAt: store.clock.iso() });
}

/** The SDK has begun a battle, which the first of these rooms asked for. */
export function battleBegan(store: Store, battleId: string, liveIDs: string[]) {
  const isIn = (room: LiveRoom | undefined) => room !== undefined && liveIDs.includes(liveIdOf(room));
  // Only the asker's room, rooms[0], has to match. If A invited B and C, and liveIDs holds just A
  // and B, then C is marked as withdrawn and the battle starts without it.
  const pk = store.get(battles).find(({ status, rooms }) => status === 'inviting' && isIn(rooms[0]));
  if (!pk) return;
  for (const room of pk.rooms) if (!isIn(room)) pk.withdrawn.add(room);
  changePk(pk, { status: 'active', battleId, startedAt: store.clock.iso() });
}

export function battleIsOver(store: Store, battleId: string) {
  const pk = store.get(battles).find((one) => one.battleId === battleId);
  if (pk) closePk(store, pk, pk.status === 'active' ? 'completed' : 'cancelled');
}

/** A live has ended, and its battle with it. */
export function leavePk(store: Store, room: LiveRoom) {
  const pk = pkOf(store, room);
  if (!pk || !isOpen(pk)) return;
  pk.withdrawn.add(room);
  // One room leaving ends the battle for all of them, even if more than one is left.
  closePk(store, pk, 'aborted');
}

export const candidateOf = (room: LiveRoom): LivePkCandidate => ({
  roomId: room.roomId,
  sessionId: room.sessionId,
  providerRoomId: liveIdOf(room),
  providerUserId: room.host.id,
  hostUserId: room.host.id,
  title: room.title,
});

/** What each viewer gave this host while the battle lasted, the largest sum first. */
function giftsTo(store: Store, { startedAt, endedAt }: Pk, { sessionId }: LiveRoom) {
  // Before the start no gift can reach infinity, so the score is 0; while the battle runs there is
  // no upper limit. Gifts exactly at the start or the end count.
  const from = startedAt ? Date.parse(startedAt) : Number.POSITIVE_INFINITY;
  const until = endedAt ? Date.parse(endedAt) : Number.POSITIVE_INFINITY;
  const sums = new Map<Person, number>();
  for (const { person, coins, at, ...gift } of allSupport(store)) {
    if (gift.sessionId === sessionId && coins > 0 && at >= from && at <= until)
      sums.set(person, (sums.get(person) ?? 0) + coins);
  }
  // Gifts of 30 and 20 from one viewer and 40 from another give 50, then 40, and a score of 90.
  return [...sums].sort(([, one], [, other]) => other - one);
}

export const pkSnapshotOf = (store: Store, pk: Pk): LivePkSnapshot => ({
  ...pk,
  participants: pk.rooms.map((room) => ({
    ...candidateOf(room),
    score: giftsTo(store, pk, room).reduce((total, [, coins]) => total + coins, 0),
    withdrawn: pk.withdrawn.has(room),
  })),
});

export const pkContributionsOf = (store: Store, pk: Pk, battleId: string): LivePkContributions => ({
  pkSessionId: pk.pkSessionId,
  battleId,
  participants: pk.rooms.map((room) => ({
    roomId: room.roomId,
    providerUserId: room.host.id,
    contributors: giftsTo(store, pk, room)
      .slice(0, SUPPORTERS_SHOWN)
      .map(([{ id, name, avatarUrl }, giftCoins]) => ({
        providerUserId: id,
        nickname: name,
        avatarUrl,
        giftCoins,
      })),
  })),
});
