import type {
  currentRoomMembershipGeneration,
  getLiveSessionSnapshot,
} from '@/features/live-kit/public/session';
import type { useLiveListState } from '@/features/live-kit/public/state';
import type { LivePageBinding, LivePageBusiness, LiveStartInput } from '../../hosting/live-page-business';

const VOICE_TEMPLATE = 70;
const SEAT_MODES = { apply: 'APPLY', free: 'FREE' } as const;

type VoiceRoomPhase = 'preparing' | 'joining' | 'active' | 'exiting' | 'ended' | 'failed';

/** What the user is told, as keys of the voice rooms' texts. A room that can't be entered or opened has a page for that. */
export type VoiceRoomNotice = 'exitFailed' | 'microphoneFailed' | 'roomEnded' | 'removedFromRoom';

export interface VoiceRoomState {
  phase: VoiceRoomPhase;
  /** In the SDK. Empty until it is known. */
  liveID: string;
}

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

interface VoiceRoomPorts {
  role: 'host' | 'audience';
  /** A viewer's room. */
  liveID?: string;
  kit: Pick<ReturnType<typeof useLiveListState>, 'createLive' | 'joinLive' | 'endLive' | 'leaveLive'> & {
    openLocalMicrophone(request: Callbacks & { isActive: () => boolean }): Promise<void>;
  };
  getSession: typeof getLiveSessionSnapshot;
  /** Another one once the device has begun to enter or leave a room. */
  getMembership: typeof currentRoomMembershipGeneration;
  /** A host's. Its members change while the room is there. */
  getBusiness(): LivePageBusiness | undefined;
  tell(notice: VoiceRoomNotice): void;
  onReady(): void;
  /** The user is in the room no more, whoever wanted it. */
  onExited(): void;
  onJoinFailed(): void;
  onExitFailed(): void;
}

const answered = (run: (callbacks: Callbacks) => unknown) =>
  new Promise<void>((onSuccess, onError) => void run({ onSuccess, onError }));

/** After whatever runs now: the server's word never holds up the room, and the room goes on without it. */
const report = (tellServer: () => Promise<void> | undefined) =>
  void Promise.resolve()
    .then(tellServer)
    .catch(() => {});

function numberOf(error: unknown): number | undefined {
  const { code } = error as { code?: unknown };
  return typeof code === 'number' ? code : undefined;
}

/** The SDK's description of a voice room. */
function describeVoiceRoom(binding: LivePageBinding, { title, coverUrl, visibility }: LiveStartInput) {
  const { providerRoomId, voiceConfig, isPublicVisible } = binding;
  if (!voiceConfig) throw new Error('UNSUPPORTED_VOICE_CONFIG');
  return {
    liveID: providerRoomId,
    liveName: title,
    ...(coverUrl && { coverURL: coverUrl }),
    isPublicVisible: isPublicVisible ?? visibility === 'public',
    isSeatEnabled: true,
    keepOwnerOnSeat: voiceConfig.keepOwnerOnSeat,
    maxSeatCount: voiceConfig.seatCount,
    seatMode: SEAT_MODES[voiceConfig.seatMode],
    seatLayoutTemplateID: VOICE_TEMPLATE,
  };
}

/** One person's time in a voice room: a host who opens one or comes back to it, or somebody who listens. */
export function createVoiceRoom(ports: VoiceRoomPorts) {
  const { role, kit, getSession, getMembership, getBusiness } = ports;
  const isHost = role === 'host';
  const { userID } = getSession();
  let binding = getBusiness()?.existingBinding;
  let state: VoiceRoomState = {
    phase: isHost && !binding ? 'preparing' : 'joining',
    liveID: binding?.providerRoomId ?? ports.liveID ?? '',
  };
  const listeners = new Set<() => void>();
  let isClosed = false;
  /** Entering, starting or leaving. */
  let isBusy = false;
  let isIn = false;
  let startedRequest = 0;

  function set(change: Partial<VoiceRoomState>) {
    if (isClosed) return;
    state = { ...state, ...change };
    for (const listener of listeners) listener();
  }

  /** The device is in another room by now, or belongs to somebody else. */
  const isDisplaced = () => {
    const session = getSession();
    return session.userID !== userID || (session.liveID !== null && session.liveID !== state.liveID);
  };
  const isOver = () => state.phase === 'ended';
  const isGone = () => isClosed || isOver();

  function assertInPlace() {
    if (isDisplaced()) throw new Error('OTHER_ROOM_ACTIVE');
  }

  /** There is nothing to leave, and whatever room the device is in now isn't this page's. */
  function close() {
    set({ phase: 'ended' });
    ports.onExited();
  }

  function finish(reason: 'local' | 'remote') {
    const ended = binding;
    if (ended) report(() => getBusiness()?.onEnded({ binding: ended, outcome: 'succeeded', reason }));
    close();
  }

  async function openMicrophone() {
    const isActive = () => !isClosed && state.phase === 'active' && !isDisplaced();
    try {
      await answered((callbacks) => kit.openLocalMicrophone({ isActive, ...callbacks }));
    } catch {
      if (isActive()) ports.tell('microphoneFailed');
    }
  }

  function beIn() {
    isIn = true;
    isBusy = false;
    set({ phase: 'active' });
    ports.onReady();
    if (isHost) void openMicrophone();
  }

  async function join() {
    const joining = answered((callbacks) => kit.joinLive({ liveID: state.liveID, ...callbacks }));
    const membership = getMembership();
    await joining;
    // Nobody waits for this room any more, and the device isn't in another by now.
    if (!isClosed || isHost || membership !== getMembership()) return;
    await answered((callbacks) => kit.leaveLive(callbacks));
    throw new Error('LEFT_MEANWHILE');
  }

  /** Joins the room that is there already. */
  async function enter() {
    if (isGone() || isBusy || isIn || !state.liveID) return;
    isBusy = true;
    set({ phase: 'joining' });
    try {
      if (isHost && binding?.ownerUserId !== userID) throw new Error('VOICE_OWNER_MISMATCH');
      assertInPlace();
      const isThere = getSession().liveID !== null;
      if (!isThere) await join();
      if (isGone()) return;
      assertInPlace();
      const entered = binding;
      if (entered) report(() => getBusiness()?.onStarted(entered, isThere ? 'reused' : 'reentry'));
      beIn();
    } catch {
      if (isGone()) return;
      set({ phase: 'failed' });
      ports.onJoinFailed();
    } finally {
      isBusy = false;
    }
  }

  async function create(input: LiveStartInput) {
    const business = getBusiness();
    if (!business || isClosed || isBusy || state.phase !== 'preparing') return;
    isBusy = true;
    set({ phase: 'joining' });
    let isAttempted = false;
    try {
      if (getSession().liveID) throw new Error('OTHER_ROOM_ACTIVE');
      const made = await business.beforeStart({ ...input, mediaMode: 'voice' });
      binding = made;
      if (isGone()) return;
      if (made.ownerUserId !== userID) throw new Error('VOICE_OWNER_MISMATCH');
      const liveInfo = describeVoiceRoom(made, input);
      set({ liveID: made.providerRoomId });
      assertInPlace();
      isAttempted = true;
      await answered((callbacks) => kit.createLive({ liveInfo, ...callbacks }));
      if (isGone()) return;
      assertInPlace();
      report(() => business.onStarted(made, 'initial'));
      beIn();
    } catch (error) {
      if (isGone()) return;
      set({ phase: 'failed' });
      report(() =>
        getBusiness()?.onStartFailed({
          binding,
          outcome: isAttempted ? 'unknown' : 'failed',
          code: 'VOICE_START_FAILED',
          sdkCode: isAttempted ? numberOf(error) : undefined,
        }),
      );
    } finally {
      isBusy = false;
    }
  }

  return {
    getState: () => state,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** The page is there. Gives back its end, after which nothing is told or begun; it can be there again. */
    open() {
      isClosed = false;
      if (state.phase === 'joining') void enter();
      return () => {
        isClosed = true;
      };
    },

    enter,

    /** Opens the room that the host asks for. Each request is answered once. */
    follow({ startRequest }: LivePageBusiness) {
      if (!startRequest || startRequest.id === startedRequest || state.phase !== 'preparing') return;
      startedRequest = startRequest.id;
      void create(startRequest.input);
    },

    async exit() {
      if (isGone() || isBusy) return;
      if (!isIn || isDisplaced()) return close();
      isBusy = true;
      set({ phase: 'exiting' });
      try {
        if (isHost)
          await getBusiness()
            ?.onBeforeEnd()
            .catch(() => {});
        if (isGone()) return;
        if (isDisplaced()) return close();
        await answered((callbacks) => (isHost ? kit.endLive(callbacks) : kit.leaveLive(callbacks)));
        if (!isGone()) finish('local');
      } catch {
        if (isGone()) return;
        set({ phase: 'active' });
        ports.tell('exitFailed');
        ports.onExitFailed();
      } finally {
        isBusy = false;
      }
    },

    /** The room is over, or its host has put the user out of it. */
    endedElsewhere(notice: 'roomEnded' | 'removedFromRoom') {
      if (isGone() || !(isIn || state.phase === 'joining') || isDisplaced()) return;
      if (state.phase !== 'exiting') ports.tell(notice);
      finish('remote');
    },
  };
}

export type VoiceRoom = ReturnType<typeof createVoiceRoom>;
