import { createStore } from 'zustand/vanilla';
import type {
  currentRoomMembershipGeneration,
  getLiveSessionSnapshot,
} from '@/features/live-kit/public/session';
import type { useLiveListState } from '@/features/live-kit/public/state';
import type { VoiceTextKey } from '../tell';
import type { VoiceRoomPhase } from '../VoiceRoomPage';

const FAREWELLS = { ended: 'roomEnded', removed: 'removedFromRoom' } as const;

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

interface VoiceVisitPorts {
  /** In the SDK. */
  liveID: string;
  kit: Pick<ReturnType<typeof useLiveListState>, 'joinLive' | 'leaveLive'>;
  getSession: typeof getLiveSessionSnapshot;
  /** Another one once the device has begun to enter or leave a room. */
  getMembership: typeof currentRoomMembershipGeneration;
  tell(notice: Extract<VoiceTextKey, 'exitFailed' | 'roomEnded' | 'removedFromRoom'>): void;
  onReady(): void;
  /** The user is in the room no more, whoever wanted it. */
  onExited(): void;
  onJoinFailed(): void;
  onExitFailed(): void;
}

const answered = (run: (callbacks: Callbacks) => unknown) =>
  new Promise<void>((onSuccess, onError) => void run({ onSuccess, onError }));

/** A listener's time in a voice room. */
export function createVoiceVisit(ports: VoiceVisitPorts) {
  const { liveID, kit, getSession, getMembership } = ports;
  const { userID } = getSession();
  const store = createStore<{ phase: VoiceRoomPhase }>(() => ({ phase: 'joining' }));
  let isClosed = false;
  /** Entering or leaving. */
  let isBusy = false;

  const getPhase = () => store.getState().phase;
  const go = (phase: VoiceRoomPhase) => store.setState({ phase });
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
  function close() {
    go('ended');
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

  async function enter() {
    if (isBusy || isClosed || (getPhase() !== 'joining' && getPhase() !== 'failed')) return;
    isBusy = true;
    go('joining');
    try {
      assertInPlace();
      if (getSession().liveID === null) await join();
      if (isGone()) return;
      assertInPlace();
      go('active');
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
      };
    },

    enter,

    async exit() {
      if (isGone() || isBusy) return;
      if (getPhase() !== 'active' || isDisplaced()) return close();
      isBusy = true;
      go('exiting');
      try {
        await answered((callbacks) => kit.leaveLive(callbacks));
        if (!isGone()) close();
      } catch {
        if (isGone()) return;
        go('active');
        ports.tell('exitFailed');
        ports.onExitFailed();
      } finally {
        isBusy = false;
      }
    },

    /** The room is over, or its host has put the user out of it. */
    endedElsewhere(how: keyof typeof FAREWELLS) {
      if (isGone() || getPhase() === 'failed' || isDisplaced()) return;
      if (getPhase() !== 'exiting') ports.tell(FAREWELLS[how]);
      close();
    },
  };
}
