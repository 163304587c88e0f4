import { createStore } from 'zustand/vanilla';
import type { currentRoomMembershipGeneration } from '@/features/live-kit/calls/call-native-api';
import type { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import type { getLiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import type { CoGuest } from '../guest/create-co-guest';

export type VisitPhase = 'joining' | 'active' | 'exiting' | 'ended' | 'failed';

export type VisitNotice = 'exitFailed' | 'ended' | 'removed';

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

interface RoomVisitPorts {
  /** In the SDK. */
  liveID: string;
  kit: Pick<ReturnType<typeof useLiveListState>, 'joinLive' | 'leaveLive'>;
  getSession: typeof getLiveSessionSnapshot;
  /** Another one once the device has begun to enter or leave a room. */
  getMembership: typeof currentRoomMembershipGeneration;
  /** The viewer's seat beside the host, in a room that has one. It is given back before the room is left. */
  guest?: Pick<CoGuest, 'activate' | 'end'>;
  tell(notice: VisitNotice): void;
  onReady(): void;
  /** The user is in the room no more, whoever wanted it. */
  onExited(): void;
  onJoinFailed(): void;
  onExitFailed(): void;
}

const answered = (run: (callbacks: Callbacks) => unknown) =>
  new Promise<void>((onSuccess, onError) => void run({ onSuccess, onError }));

/** A viewer's or a listener's time in a live room. */
export function createRoomVisit(ports: RoomVisitPorts) {
  const { liveID, kit, getSession, getMembership, guest } = ports;
  const { userID } = getSession();
  const store = createStore<{ phase: VisitPhase }>(() => ({ phase: 'joining' }));
  let isClosed = false;
  /** Entering or leaving. */
  let isBusy = false;

  const getPhase = () => store.getState().phase;
  const go = (phase: VisitPhase) => store.setState({ phase });
  const isGone = () => isClosed || getPhase() === 'ended';

  /** The device is in another room by now, or belongs to somebody else. */
  const isDisplaced = () => {
    const session = getSession();
    return session.userID !== userID || (session.liveID !== null && session.liveID !== liveID);
  };

  function assertInPlace() {
    if (isDisplaced()) throw new Error('OTHER_ROOM_ACTIVE');
  }

  /** Whatever room the device is in now isn't this page's. */
  async function close() {
    go('ended');
    await guest?.end(true);
    ports.onExited();
  }

  async function join() {
    const joining = answered((callbacks) => kit.joinLive({ liveID, ...callbacks }));
    const membership = getMembership();
    await joining;
    // Nobody waits for this room any more, and the device isn't in another by now.
    if (!isClosed || membership !== getMembership()) return;
    await answered((callbacks) => kit.leaveLive(callbacks));
    throw new Error('LEFT_MEANWHILE');
  }

  function stay() {
    guest?.activate();
    go('active');
  }

  async function enter() {
    if (isBusy || isClosed || (getPhase() !== 'joining' && getPhase() !== 'failed')) return;
    isBusy = true;
    go('joining');
    try {
      assertInPlace();
      if (getSession().liveID === null) await join();
      if (isGone()) return;
      assertInPlace();
      stay();
      ports.onReady();
    } catch {
      if (isGone()) return;
      go('failed');
      ports.onJoinFailed();
    } finally {
      isBusy = false;
    }
  }

  return {
    store,

    /** The page is there. Gives back its end, after which nothing is told or begun; it can be there again. */
    open() {
      isClosed = false;
      if (getPhase() === 'joining') void enter();
      return () => {
        isClosed = true;
        // The page may go without having left, as at a sign-out.
        void guest?.end(true);
      };
    },

    enter,

    async exit() {
      if (isGone() || isBusy) return;
      if (getPhase() !== 'active' || isDisplaced()) return close();
      isBusy = true;
      go('exiting');
      try {
        await guest?.end();
        await answered((callbacks) => kit.leaveLive(callbacks));
        if (!isGone()) await close();
      } catch {
        if (isGone()) return;
        stay();
        ports.tell('exitFailed');
        ports.onExitFailed();
      } finally {
        isBusy = false;
      }
    },

    /** The room is over, or its host has put the user out of it. */
    endedElsewhere(how: 'ended' | 'removed') {
      if (isGone() || getPhase() === 'failed' || isDisplaced()) return;
      if (getPhase() !== 'exiting') ports.tell(how);
      void close();
    },
  };
}
