import { createStore } from 'zustand/vanilla';
import type { LiveStreamingSessionCoordinator } from '@/features/communication/public/live-login';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import type { LiveRoomCoordinator } from '../hosting/server/LiveRoomCoordinator';
import {
  businessLiveExitFailed,
  clearBusinessLive,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';

/** What couldn't be given back: the host's room on the server, or the devices. */
type Remains = 'business.exitFailed' | 'cleanup';

type DeparturePhase =
  | { name: 'staying' }
  | { name: 'leaving'; done: Promise<void>; remains: Remains | null }
  | { name: 'failed'; remains: Remains };

export interface DeparturePorts {
  coordinator: Pick<LiveRoomCoordinator, 'getPending' | 'end'>;
  session: Pick<LiveStreamingSessionCoordinator, 'disconnect' | 'releaseRoom'>;
  /** The room that the SDK is in. */
  getKitRoom(): string | null;
  /** Resolves when a room that was drawn before is gone from the screen. */
  viewsGone(): Promise<void>;
  goToParty(): void;
}

interface DepartureOptions extends DeparturePorts {
  key: number;
  isPresented(): boolean;
  isHost(): boolean;
}

/** The only way out of a live room. What couldn't be given back is tried again with the next exit. */
export function createDeparture(options: DepartureOptions) {
  const { key, coordinator, session, isPresented, isHost } = options;
  const store = createStore<{ phase: DeparturePhase }>(() => ({ phase: { name: 'staying' } }));
  const { getState, setState } = store;
  let isReleaseWanted = false;
  let isDisconnected = false;
  /** The login is, and nothing in the room works without it. */
  let isLost = false;

  async function syncEnd() {
    if (coordinator.getPending()) await coordinator.end();
  }

  async function letGo(): Promise<Remains | null> {
    const isStillInRoom = !isDisconnected && options.getKitRoom() !== null;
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

  async function leave(before: Remains | null): Promise<DeparturePhase> {
    await options.viewsGone();
    const remains = isPresented() ? await letGo() : null;
    if (!isPresented()) return { name: 'staying' };
    // Nobody is kept here by a server that can't be reached: it ends a silent room itself, and the next one begins
    // with ending this.
    const isLeftToServer = remains === 'business.exitFailed' && before === remains;
    if (remains && !isLeftToServer) {
      isReleaseWanted = true;
      const text = remains === 'cleanup' ? 'business.cleanupFailed' : remains;
      showErrorToast(appI18n.t(`tencentLive:${text}`));
      businessLiveExitFailed(key);
      return { name: 'failed', remains };
    }
    if (useBusinessLivePresentation.getState().presentation === 'expanded') options.goToParty();
    clearBusinessLive(key);
    return { name: 'staying' };
  }

  function exit(release = false): Promise<void> {
    const { phase } = getState();
    if (phase.name === 'leaving') return phase.done;
    isReleaseWanted ||= release;
    const remains = phase.name === 'failed' ? phase.remains : null;
    const done = leave(remains).then((next) => setState({ phase: next }));
    setState({ phase: { name: 'leaving', done, remains } });
    return done;
  }

  return {
    store,
    syncEnd,
    exit,
    isLeaving: () => getState().phase.name === 'leaving',
    isReleaseWanted: () => isReleaseWanted,
    isLost: () => isLost,

    /** The login is lost for good. */
    lose() {
      isLost = true;
      void exit();
    },
  };
}
