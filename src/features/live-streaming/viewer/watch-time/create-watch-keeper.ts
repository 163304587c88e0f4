import type { LiveMediaObservationSnapshot } from '@/features/live-kit/public/media-observation';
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
  let room: WatchedRoom | null = null;
  let lease: WatchLease | null = null;
  let givenBack: Promise<unknown> = Promise.resolve();
  let isJoined = false;
  let isPresented = false;
  let isOnline = true;
  let lastSeen: WatchReport | null = null;
  let readSnapshot: (() => Promise<Snapshot>) | null = null;

  const isInFront = () => isPresented && isAppActive();

  function describe(snapshot?: Snapshot): WatchReport {
    const isWatched = snapshot && room && isInFront() && isPlaying(room, snapshot);
    return {
      state: isWatched ? 'playing' : 'inactive',
      isForeground: isInFront(),
      continuityKey: snapshot?.continuityKey ?? '',
    };
  }

  /** Until the next snapshot, nothing is known to play. */
  function noticeBreak() {
    lastSeen = null;
    lease?.report(describe());
  }

  function resume() {
    if (isJoined && isInFront()) lease?.resume();
  }

  function start() {
    const own = lease;
    void givenBack.then(() => {
      if (own === lease && isJoined) own?.start();
    });
  }

  return {
    /** Gives back its own end. */
    watch(next: WatchedRoom) {
      const own = openLease(next, async () => describe(await readSnapshot?.()));
      room = next;
      lease = own;
      lastSeen = null;
      start();
      return () => {
        if (lease === own) lease = null;
        givenBack = Promise.all([givenBack, own.end()]);
      };
    },

    /** Follows how the room stands on the screen. */
    follow(next: { isJoined: boolean; isPresented: boolean }) {
      const hasJoined = next.isJoined && !isJoined;
      const hasMoved = next.isPresented !== isPresented;
      ({ isJoined, isPresented } = next);
      if (hasJoined) start();
      if (!hasMoved) return;
      noticeBreak();
      resume();
    },

    noticeActivity() {
      noticeBreak();
      resume();
    },

    noticeNetwork(isReachable: boolean) {
      if (isReachable && !isOnline) resume();
      isOnline = isReachable;
    },

    /** From where each heartbeat learns what plays. Gives back its own end. */
    attach(read: () => Promise<Snapshot>) {
      readSnapshot = read;
      return () => {
        if (readSnapshot === read) readSnapshot = null;
      };
    },

    /** A playback that begins, or begins anew, is told at once. */
    observe(snapshot: Snapshot) {
      const before = lastSeen;
      const seen = describe(snapshot);
      lastSeen = seen;
      lease?.report(seen);
      const isNew = before?.state !== 'playing' || before.continuityKey !== seen.continuityKey;
      if (isJoined && seen.state === 'playing' && isNew) lease?.resume();
    },
  };
}

export type WatchKeeper = ReturnType<typeof createWatchKeeper>;
