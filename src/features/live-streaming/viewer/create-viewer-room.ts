import { currentRoomMembershipGeneration } from '@/features/live-kit/public/session';
import type { useLiveListState } from '@/features/live-kit/public/state';
import type { LiveTextKey } from '@/i18n';
import type { CoGuest } from './guest/create-co-guest';

type ViewerPhase = 'joining' | 'watching' | 'leaving' | 'gone';

interface ViewerRoomPorts {
  liveID: string;
  kit: Pick<ReturnType<typeof useLiveListState>, 'joinLive' | 'leaveLive'>;
  guest: Pick<CoGuest, 'activate' | 'end'>;
  tell(text: LiveTextKey): void;
  onJoined(): void;
  onJoinFailed(): void;
  /** The viewer is in the room no more, whoever wanted it. */
  onLeft(): void;
  onLeaveFailed(): void;
}

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

const succeeds = (run: (callbacks: Callbacks) => unknown) =>
  new Promise<boolean>((resolve) => {
    void run({ onSuccess: () => resolve(true), onError: () => resolve(false) });
  });

const FAREWELLS = { ended: 'audience.liveEnded', removed: 'audience.kickedOut' } as const;

/** One viewer's time in the SDK's room. */
export function createViewerRoom(ports: ViewerRoomPorts) {
  const { liveID, kit, guest } = ports;
  let phase = 'joining' as ViewerPhase;
  let visit: object | null = null;
  const listeners = new Set<() => void>();

  const isGone = () => phase === 'gone';

  function enterPhase(next: ViewerPhase) {
    phase = next;
    for (const listener of listeners) listener();
  }

  async function join(own: object) {
    const joining = succeeds((callbacks) => kit.joinLive({ liveID, ...callbacks }));
    const generation = currentRoomMembershipGeneration();
    const isIn = await joining;
    if (visit !== own) {
      // Nobody waits for this room any more, and the device isn't in another by now.
      if (isIn && generation === currentRoomMembershipGeneration()) void kit.leaveLive();
      return;
    }
    if (!isIn) return ports.onJoinFailed();
    guest.activate();
    enterPhase('watching');
    ports.onJoined();
  }

  return {
    getPhase: () => phase,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Gives back its own end. Whoever ends it has left the room, or has it left by the stay around it. */
    start() {
      const own = {};
      visit = own;
      enterPhase('joining');
      void join(own);
      return () => {
        visit = null;
        // The page may go without having left, as at a sign-out.
        void guest.end(true);
      };
    },

    async leave() {
      if (phase !== 'watching') return;
      enterPhase('leaving');
      await guest.end();
      const hasLeft = await succeeds((callbacks) => kit.leaveLive(callbacks));
      if (isGone()) return;
      if (hasLeft) {
        enterPhase('gone');
        return ports.onLeft();
      }
      guest.activate();
      enterPhase('watching');
      ports.onLeaveFailed();
    },

    /** The room is over, or the viewer was put out of it. */
    async close(reason: keyof typeof FAREWELLS) {
      if (isGone()) return;
      enterPhase('gone');
      ports.tell(FAREWELLS[reason]);
      await guest.end(true);
      ports.onLeft();
    },
  };
}
