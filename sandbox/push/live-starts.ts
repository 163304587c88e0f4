import type { LiveStartNotice } from '@orlavo/shared-types/live-streaming';
import { followersOf } from '../follows/follows';
import { type Notice, readBy } from '../notifications/words';
import { type Store, shelf } from '../store';
import { sendPush } from './deliveries';

const PRESENCE_MS = 15_000;

/** By access token, so that the farewell of an old one doesn't undo the greeting of its successor. */
export const presences = shelf(() => new Map<string, { personId: string; seenAt: number }>());

export const waitingNotices = shelf(() => new Map<string, LiveStartNotice[]>());

export const isPresent = (store: Store, personId: string) =>
  [...store.get(presences).values()].some(
    (one) => one.personId === personId && store.clock.now() - one.seenAt < PRESENCE_MS,
  );

type LiveStart = Omit<LiveStartNotice, keyof Notice> & { words: Notice };

/** Whoever has the app in front fetches it. Everybody else gets a push. */
export function tellOfLiveStart(store: Store, personId: string, { words, ...room }: LiveStart) {
  const text = readBy(store, personId, words);
  const waiting = store.get(waitingNotices);
  if (isPresent(store, personId))
    waiting.set(personId, [...(waiting.get(personId) ?? []), { ...room, ...text }]);
  else sendPush(store, personId, { ...text, data: { type: 'live_started', ...room } }, 'im');
}

/** To the followers who have switched this host's reminder on. */
export function announceLiveStart(store: Store, hostId: string, start: LiveStart) {
  for (const { followerId, livePush } of followersOf(store, hostId))
    if (livePush) tellOfLiveStart(store, followerId, start);
}
