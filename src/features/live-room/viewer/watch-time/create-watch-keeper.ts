import type { LiveMediaObservationSnapshot } from '@/features/live-kit/media-observation/snapshot';
import type { WatchedSession, WatchLease, WatchReport } from './create-watch-lease';

const OLDEST_EVIDENCE_MS = 6000;

/** One viewer of one live, on the server and in the SDK. */
interface WatchedRoom extends WatchedSession {
  accountId: string;
  providerRoomId: string;
  providerUserId: string;
  hostProviderUserId: string;
}

type Snapshot = LiveMediaObservationSnapshot;

interface WatchKeeperPorts {
  openLease(room: WatchedRoom, readReport: () => Promise<WatchReport>): WatchLease;
  isAppActive: () => boolean;
}

const SCOPE = [
  'accountId',
  'sessionId',
  'providerRoomId',
  'providerUserId',
  'hostProviderUserId',
] as const satisfies (keyof WatchedRoom & keyof Snapshot['scope'])[];

const isPlaying = (room: WatchedRoom, snapshot: Snapshot) => {
  const { scope, video, connection, transport, source, evidenceAgeMs } = snapshot;
  return (
    room.mediaMode === 'video' &&
    video === 'playing' &&
    SCOPE.every((member) => scope[member] === room[member]) &&
    connection === 'connected' &&
    transport === 'trtc' &&
    source.kind === 'user' &&
    source.userId === room.hostProviderUserId &&
    snapshot.firstRemoteVideoRendered &&
    evidenceAgeMs >= 0 &&
    evidenceAgeMs <= OLDEST_EVIDENCE_MS
  );
};

/** Keeps the server informed of what the viewer really watches. The next live waits until the last is given back. */
export function createWatchKeeper({ openLease, isAppActive }: WatchKeeperPorts) {
  let watched: { room: WatchedRoom; lease: WatchLease; seen: WatchReport | null } | null = null;
  let givenBack: Promise<unknown> = Promise.resolve();
  let stay = { isJoined: false, isPresented: false };
  let readSnapshot: (() => Promise<Snapshot>) | null = null;

  const isInFront = () => stay.isPresented && isAppActive();

  function describe(room: WatchedRoom, snapshot?: Snapshot): WatchReport {
    const isWatched = snapshot && isInFront() && isPlaying(room, snapshot);
    return {
      state: isWatched ? 'playing' : 'inactive',
      isForeground: isInFront(),
      continuityKey: snapshot?.continuityKey ?? '',
    };
  }

  function resume() {
    if (stay.isJoined && isInFront()) watched?.lease.resume();
  }

  /** Until the next snapshot, nothing is known to play. */
  function noticeBreak() {
    if (watched) {
      watched.seen = null;
      watched.lease.report(describe(watched.room));
    }
    resume();
  }

  function start() {
    const own = watched;
    void givenBack.then(() => {
      if (own === watched && stay.isJoined) own?.lease.start();
    });
  }

  return {
    /** Gives back its own end. */
    watch(room: WatchedRoom) {
      const lease = openLease(room, async () => describe(room, await readSnapshot?.()));
      const own = { room, lease, seen: null };
      watched = own;
      start();
      return () => {
        if (watched === own) watched = null;
        givenBack = Promise.all([givenBack, lease.end()]);
      };
    },

    /** Follows how the room stands on the screen. */
    follow(next: typeof stay) {
      const before = stay;
      stay = next;
      if (next.isJoined && !before.isJoined) start();
      if (next.isPresented !== before.isPresented) noticeBreak();
    },

    noticeActivity: noticeBreak,

    noticeNetworkBack: resume,

    /** From where each heartbeat learns what plays. Gives back its own end. */
    attach(read: () => Promise<Snapshot>) {
      readSnapshot = read;
      return () => {
        if (readSnapshot === read) readSnapshot = null;
      };
    },

    /** A playback that begins, or begins anew, is told at once. */
    observe(snapshot: Snapshot) {
      if (!watched) return;
      const { room, lease, seen: before } = watched;
      const seen = describe(room, snapshot);
      watched.seen = seen;
      lease.report(seen);
      const isNew = before?.state !== 'playing' || before.continuityKey !== seen.continuityKey;
      if (stay.isJoined && seen.state === 'playing' && isNew) lease.resume();
    },
  };
}

export type WatchKeeper = ReturnType<typeof createWatchKeeper>;
