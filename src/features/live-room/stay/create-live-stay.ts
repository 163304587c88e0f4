import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import type { LiveStreamingSessionCoordinator } from '@/features/communication/public/live-login';
import {
  type BusinessLiveMediaOwner,
  claimBusinessLiveMedia,
  isLiveInAnotherWindow,
} from '@/features/microphone/public/live-claim';
import {
  clearActiveVoiceRoom,
  isInPartyRoom,
  selectActiveRoom,
  useVoiceRoomRuntimeStore,
} from '@/features/party-room/public/runtime';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import {
  type BusinessLiveTarget,
  requestBusinessLiveExit,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { sayLiveEnded } from '../screen/farewell';
import type { BusinessLiveErrorKey } from './business-live-context';
import { createDeparture, type DeparturePorts } from './create-departure';
import { withLivePreparationTimeout } from './preparation-timeout';
import { createLoginWatch, type LoginEvent } from './watch-login';

/** A failed exit is asked for once more. */
const MOST_EXITS_FOR_CALL = 2;

interface LiveStayPorts extends DeparturePorts {
  clock: Clock;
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
}

interface LiveStayState {
  ready: boolean;
  leaving: boolean;
  error: BusinessLiveErrorKey | null;
}

type StayPhase =
  | 'over'
  /** A party room or a call has the microphone. */
  | 'standing aside'
  /** Until the microphone is free and the last room is gone from the screen. */
  | 'waiting'
  /** Another window is in a live room. Entering here would throw the user out of that one. */
  | 'elsewhere'
  | 'connecting'
  | 'connected'
  | 'unconnected';

/**
 * One stay in a presented live room, from taking the microphone to giving it back. It steps aside for party rooms
 * and calls, and ends when the login is lost.
 */
export function createLiveStay({ accountId, key }: BusinessLiveTarget, ports: LiveStayPorts) {
  const { clock, session } = ports;
  const getPresentation = useBusinessLivePresentation.getState;

  const store = createStore<LiveStayState>(() => ({ ready: false, leaving: false, error: null }));
  /** Another object with each step, by which whoever comes late finds out. */
  let at: { phase: StayPhase } = { phase: 'over' };
  let claim: { owner: BusinessLiveMediaOwner; release(): void } | null = null;
  let calls = { isCallRoomOpen: false, isCallOpen: false };
  let exitsForCall = 0;

  const isOver = () => at.phase === 'over';
  const isOwnAccount = () => getUserId() === accountId;
  const isHost = () => getPresentation().session?.kind === 'anchor';
  const isPrepared = () => at.phase === 'connecting' || at.phase === 'connected';
  const ownsMedia = () => isPrepared() && getPresentation().phase !== 'preparing';

  const departure = createDeparture({
    ...ports,
    key,
    isHost,
    isPresented: () => !isOver() && getPresentation().session?.key === key,
  });
  const { exit, syncEnd, isLeaving, isLost } = departure;
  const isCurrent = () => !isOver() && !isLost() && !isLeaving() && claim !== null && isOwnAccount();

  function findError(): BusinessLiveErrorKey | null {
    const exiting = departure.store.getState().phase;
    if (exiting.name !== 'staying' && exiting.remains) return exiting.remains;
    if (at.phase === 'standing aside' || at.phase === 'elsewhere') return 'busy';
    const { errorCode, accountId: owner } = session.getSnapshot();
    if (errorCode && owner === accountId) {
      if (errorCode === 'CLEANUP_FAILED') return 'cleanup';
      return errorCode === 'DESKTOP_ACTIVE' ? 'desktopActive' : 'unavailable';
    }
    return at.phase === 'unconnected' ? 'unavailable' : null;
  }

  function update() {
    if (isOver()) return;
    const error = findError();
    const { status, accountId: owner } = session.getSnapshot();
    const isLoggedIn = status === 'ready' && owner === accountId;
    const next = { ready: isPrepared() && !error && isLoggedIn, leaving: isLeaving(), error };
    const shown = store.getState();
    const fields = Object.keys(next) as (keyof LiveStayState)[];
    if (fields.some((field) => next[field] !== shown[field])) store.setState(next);
    login.check();
  }

  /** Gives back whether the stay is still there. */
  function go(phase: StayPhase) {
    const own = { phase };
    at = own;
    update();
    return () => at === own;
  }

  async function prepare() {
    let isHere = go('waiting');
    try {
      await ports.viewsGone();
      const isElsewhere = !claim && (await isLiveInAnotherWindow());
      if (!isHere()) return;
      if (isLeaving() || !isOwnAccount()) return void go('unconnected');
      if (isElsewhere) return void go('elsewhere');
      if (!claim) {
        // A party room that has closed would otherwise come back when its host opens it again.
        if (selectActiveRoom(useVoiceRoomRuntimeStore.getState())) clearActiveVoiceRoom();
        const owner: BusinessLiveMediaOwner = { accountId, role: 'preparing' };
        claim = { owner, release: claimBusinessLiveMedia(owner) };
      }
      isHere = go('connecting');
      // Another device has taken the login over. Whoever enters a room here wants it back.
      if (session.isRevoked(accountId)) await session.disconnect('AUTH_REQUIRED');
      await withLivePreparationTimeout(session.connect(accountId));
      if (isHere()) go('connected');
    } catch {
      if (isHere()) go('unconnected');
    }
  }

  function giveBack() {
    claim?.release();
    claim = null;
  }

  /** A party room and a call have the microphone before a live room that is only being entered. */
  function watchOthers() {
    if (isOver()) return;
    const isBusy = isInPartyRoom() || (calls.isCallOpen && !ownsMedia());
    const isAside = at.phase === 'standing aside';
    if (isBusy && !isAside) {
      go('standing aside');
      giveBack();
    }
    if (!isBusy && isAside) void prepare();

    if (!calls.isCallRoomOpen || isHost() || !ownsMedia()) exitsForCall = 0;
    else if (getPresentation().phase === 'active' && exitsForCall < MOST_EXITS_FOR_CALL) {
      exitsForCall++;
      requestBusinessLiveExit(key);
    }
    update();
  }

  const login = createLoginWatch({
    accountId,
    clock,
    session,
    isCurrent,
    isInUse: () => store.getState().ready,
    onLost() {
      if (isLost() || isOver()) return;
      const reason = session.isRevoked(accountId) ? 'openElsewhere' : 'unavailable';
      showErrorToast(appI18n.t(`tencentLive:${reason}`));
      departure.lose();
    },
  });

  return {
    store,

    /** Gives back its own end. */
    start() {
      at = { phase: 'waiting' };
      const stops = [
        session.subscribe(update),
        departure.store.subscribe(update),
        useBusinessLivePresentation.subscribe(watchOthers),
        useVoiceRoomRuntimeStore.subscribe(watchOthers),
        ports.subscribeLoginEvents(login.onEvent),
      ];
      watchOthers();
      if (at.phase === 'waiting') void prepare();
      return () => {
        at = { phase: 'over' };
        login.stop();
        for (const stop of stops) stop();
        giveBack();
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
      if (departure.isReleaseWanted() || !isCurrent()) return;
      sayLiveEnded(appI18n.t('tencentLive:business.ended'));
      void exit(true);
    },

    reconnect() {
      const isSettled = ['elsewhere', 'connected', 'unconnected'].includes(at.phase);
      if (isSettled && !isLeaving() && !isLost() && isOwnAccount()) void prepare();
    },

    setRole(role: BusinessLiveMediaOwner['role']) {
      if (claim) claim.owner.role = role;
    },
  };
}
