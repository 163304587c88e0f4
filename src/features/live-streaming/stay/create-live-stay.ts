import type { Clock } from '@/core/clock';
import {
  clearActiveVoiceRoom,
  selectActiveRoom,
  useVoiceRoomRuntimeStore,
} from '@/features/voice-live/public/runtime';
import { appI18n, type TextKey } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import type { LiveRoomCoordinator } from '../hosting/LiveRoomCoordinator';
import {
  type BusinessLiveTarget,
  businessLiveExitFailed,
  clearBusinessLive,
  requestBusinessLiveExit,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { isInPartyRoom } from '../rooms/media-owner';
import type { LiveStreamingSessionCoordinator } from '../session/LiveStreamingSessionCoordinator';
import {
  type BusinessLiveMediaOwner,
  claimBusinessLiveMedia,
  isLiveInAnotherWindow,
} from '../session/media-claim';
import type { BusinessLiveErrorKey } from './business-live-context';
import { withLivePreparationTimeout } from './preparation-timeout';
import { createLoginWatch, type LoginEvent } from './watch-login';

/** A failed exit is asked for once more. */
const MOST_EXITS_FOR_CALL = 2;

interface LiveStayPorts {
  clock: Clock;
  coordinator: Pick<LiveRoomCoordinator, 'getPending' | 'end'>;
  session: Pick<
    LiveStreamingSessionCoordinator,
    | 'getSnapshot'
    | 'subscribe'
    | 'connect'
    | 'renew'
    | 'isRevoked'
    | 'revokeLogin'
    | 'disconnect'
    | 'releaseRoom'
  >;
  subscribeLoginEvents(listener: (event: LoginEvent) => void): () => void;
  /** The room that the SDK is in. */
  getKitRoom(): string | null;
  /** Resolves when a room that was drawn before is gone from the screen. */
  viewsGone(): Promise<void>;
  goToParty(): void;
}

interface LiveStaySnapshot {
  ready: boolean;
  leaving: boolean;
  error: BusinessLiveErrorKey | null;
}

const sayWhy = (key: TextKey) => showErrorToast(appI18n.t(key));

/**
 * One stay in a presented live room, from taking the microphone to giving it back. It steps aside for party rooms
 * and calls, and ends when the login is lost.
 */
export function createLiveStay({ accountId, key }: BusinessLiveTarget, ports: LiveStayPorts) {
  const { clock, session, coordinator } = ports;
  const getPresentation = useBusinessLivePresentation.getState;

  let snapshot: LiveStaySnapshot = { ready: false, leaving: false, error: null };
  const listeners = new Set<() => void>();

  let isStopped = true;
  let claim: { owner: BusinessLiveMediaOwner; release(): void } | null = null;
  /** Replaced when the stay steps aside. */
  let preparation: object | null = null;
  let isPrepared = false;
  let hasConnectFailed = false;
  /** Entering here would throw the user out of the room there. */
  let isLiveElsewhere = false;
  let exitError: 'business.exitFailed' | 'cleanup' | null = null;

  let leaving: Promise<void> | null = null;
  let isReleaseWanted = false;
  let isDisconnected = false;
  let isLost = false;

  let calls = { isCallRoomOpen: false, isCallOpen: false };
  let exitsForCall = 0;
  let isBusy = false;

  const isOwnAccount = () => getUserId() === accountId;
  const isPresented = () => !isStopped && getPresentation().session?.key === key;
  const isHost = () => getPresentation().session?.kind === 'anchor';
  const isCurrent = () => !isStopped && !isLost && !leaving && claim !== null && isOwnAccount();
  const ownsMedia = () => isPrepared && getPresentation().phase !== 'preparing';
  const isLoggedIn = () => {
    const { status, accountId: owner } = session.getSnapshot();
    return status === 'ready' && owner === accountId;
  };

  function findError(): BusinessLiveErrorKey | null {
    const { errorCode, accountId: owner } = session.getSnapshot();
    if (exitError) return exitError;
    if (isBusy || isLiveElsewhere) return 'busy';
    if (errorCode && owner === accountId) {
      if (errorCode === 'CLEANUP_FAILED') return 'cleanup';
      return errorCode === 'DESKTOP_ACTIVE' ? 'desktopActive' : 'unavailable';
    }
    return hasConnectFailed ? 'unavailable' : null;
  }

  function update() {
    const error = findError();
    const next = { ready: isPrepared && !error && isLoggedIn(), leaving: leaving !== null, error };
    const fields = Object.keys(next) as (keyof LiveStaySnapshot)[];
    if (fields.some((field) => next[field] !== snapshot[field])) {
      snapshot = next;
      for (const listener of listeners) listener();
    }
    login.check();
  }

  async function prepare() {
    const run = {};
    preparation = run;
    hasConnectFailed = false;
    update();
    const isValid = () => preparation === run && !leaving && isOwnAccount();
    try {
      await ports.viewsGone();
      isLiveElsewhere = !claim && (await isLiveInAnotherWindow());
      if (!isValid()) return;
      if (isLiveElsewhere) {
        preparation = null;
        return update();
      }
      if (!claim) {
        // A party room that has closed would otherwise come back when its host opens it again.
        if (selectActiveRoom(useVoiceRoomRuntimeStore.getState())) clearActiveVoiceRoom();
        const owner: BusinessLiveMediaOwner = { accountId, role: 'preparing' };
        claim = { owner, release: claimBusinessLiveMedia(owner) };
      }
      isPrepared = true;
      // Another device has taken the login over. Whoever enters a room here wants it back.
      if (session.isRevoked(accountId)) await session.disconnect('AUTH_REQUIRED');
      await withLivePreparationTimeout(session.connect(accountId));
    } catch {
      if (isValid()) {
        isPrepared = false;
        hasConnectFailed = true;
      }
    }
    if (preparation === run) preparation = null;
    if (!isStopped) update();
  }

  function stepAside() {
    preparation = null;
    isPrepared = false;
    claim?.release();
    claim = null;
  }

  /** A party room and a call have the microphone before a live room that is only being entered. */
  function watchOthers() {
    if (isStopped) return;
    const wasBusy = isBusy;
    isBusy = isInPartyRoom() || (calls.isCallOpen && !ownsMedia());
    if (isBusy && !wasBusy) stepAside();
    if (!isBusy && wasBusy) void prepare();

    if (!calls.isCallRoomOpen || isHost() || !ownsMedia()) exitsForCall = 0;
    else if (getPresentation().phase === 'active' && exitsForCall < MOST_EXITS_FOR_CALL) {
      exitsForCall++;
      requestBusinessLiveExit(key);
    }
    update();
  }

  function lose() {
    if (isLost || isStopped) return;
    isLost = true;
    sayWhy('tencentLive:unavailable');
    void exit();
  }

  const login = createLoginWatch({
    accountId,
    clock,
    session,
    isCurrent,
    isInUse: () => snapshot.ready,
    onLost: lose,
  });

  async function syncEnd() {
    if (coordinator.getPending()) await coordinator.end();
  }

  /** Answers what couldn't be given back. */
  async function letGo(): Promise<typeof exitError> {
    const isStillInRoom = !isDisconnected && ports.getKitRoom() !== null;
    if (!isLost && !isReleaseWanted && !isStillInRoom) {
      if (!isHost()) return null;
      // The SDK has left the room, and may still hold the devices.
      const isFree = await session.releaseRoom('').then(
        () => true,
        () => false,
      );
      return isFree ? null : 'cleanup';
    }
    const [disconnection, end] = await Promise.allSettled([
      isDisconnected ? undefined : session.disconnect(isLost ? 'SESSION_EXPIRED' : undefined),
      isHost() ? syncEnd() : undefined,
    ]);
    isDisconnected ||= disconnection.status === 'fulfilled';
    if (disconnection.status === 'rejected') return 'cleanup';
    return end.status === 'rejected' ? 'business.exitFailed' : null;
  }

  async function leave() {
    await ports.viewsGone();
    if (!isPresented()) return;
    const failure = await letGo();
    if (!isPresented()) return;
    // Nobody is kept here by a server that can't be reached: it ends a silent room itself, and the next one begins
    // with ending this.
    const isLeftToServer = failure === 'business.exitFailed' && exitError === failure;
    exitError = isLeftToServer ? null : failure;
    if (exitError) {
      isReleaseWanted = true;
      sayWhy(`tencentLive:${exitError === 'cleanup' ? 'business.cleanupFailed' : exitError}`);
      businessLiveExitFailed(key);
      return;
    }
    if (getPresentation().presentation === 'expanded') ports.goToParty();
    clearBusinessLive(key);
  }

  function exit(release = false): Promise<void> {
    if (leaving) return leaving;
    isReleaseWanted ||= release;
    leaving = leave().finally(() => {
      leaving = null;
      if (!isStopped) update();
    });
    update();
    return leaving;
  }

  return {
    getSnapshot: () => snapshot,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Gives back its own end. */
    start() {
      isStopped = false;
      const stops = [
        session.subscribe(update),
        useBusinessLivePresentation.subscribe(watchOthers),
        useVoiceRoomRuntimeStore.subscribe(watchOthers),
        ports.subscribeLoginEvents(login.onEvent),
      ];
      watchOthers();
      if (!isBusy) void prepare();
      return () => {
        isStopped = true;
        login.stop();
        for (const stop of stops) stop();
        stepAside();
      };
    },

    /** Which pages of a call are open. */
    noticeCalls(open: typeof calls) {
      calls = open;
      watchOthers();
    },

    /** What the SDK says about the login. */
    noticeLogin: login.notice,

    isCurrent,
    exit,
    syncEnd,

    terminateRoom() {
      if (isReleaseWanted || !isCurrent()) return;
      sayWhy('tencentLive:business.ended');
      void exit(true);
    },

    reconnect() {
      if (!preparation && !isBusy && !leaving && !isLost && isOwnAccount()) void prepare();
    },

    setRole(role: BusinessLiveMediaOwner['role']) {
      if (claim) claim.owner.role = role;
    },
  };
}
