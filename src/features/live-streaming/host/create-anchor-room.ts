/*
 * Runs the host's video room in the SDK and keeps a snapshot of it for the page. follow takes the
 * business and either creates the requested room or enters the existing one; both paths meet in
 * goLive, and end takes the room down. Each outcome is reported to the business, which is fetched
 * again after waiting because it may have changed. The shared state is the binding, the recovery
 * token and the stop flag: they keep late answers from reviving a page that has moved on. start
 * must be called by the owner, and its returned function when the page goes.
 */
import type { Clock } from '@/core/clock';
import type { LiveHost, useCoHostState } from '@/features/live-kit/public/co-hosts';
import type { useDeviceState } from '@/features/live-kit/public/devices';
import {
  acquireForegroundService,
  getLiveSessionSnapshot,
  isNativeTimeoutError,
} from '@/features/live-kit/public/session';
import { hostedLive, type useLiveListState } from '@/features/live-kit/public/state';
import { showToast } from '@/features/live-kit/public/toasts';
import { kitI18n } from '@/i18n/live-kit';
import type { LivePageBinding, LivePageBusiness, LivePageStartRequest } from '../hosting/live-page-business';
import { recoverVideoHost } from './recover-video-host';

const VIDEO_TEMPLATE = 600;
/** A camera that shows nothing keeps nobody from the room. */
const FIRST_FRAME_WAIT_MS = 3000;
/**
 * The longest that ending a room is held up by hosts whose invitations are being withdrawn.
 */
const WITHDRAWAL_WAIT_MS = 1500;

/** The kit's operations and what it knows, as the page last saw it. */
export type AnchorKit = Pick<ReturnType<typeof useLiveListState>, 'createLive' | 'joinLive' | 'endLive'> &
  Pick<
    ReturnType<typeof useDeviceState>,
    'cameraStatus' | 'isFrontCamera' | 'openLocalCamera' | 'closeLocalCamera' | 'openLocalMicrophone'
  > &
  Pick<ReturnType<typeof useCoHostState>, 'cancelHostConnection'> & {
    invitees: Pick<LiveHost, 'liveID'>[];
    summaryData: unknown;
    /** Beauty and voice begin anew with the next room. */
    resetEffects(): void;
  };

interface AnchorRoomPorts {
  clock: Clock;
  getKit(): AnchorKit;
  getBusiness(): LivePageBusiness;
  /** The host has ended the room. */
  onEnded(): void;
}

interface AnchorRoomSnapshot {
  liveID: string;
  /** The room is up on this device. */
  isLiving: boolean;
  isLeaving: boolean;
  /** The host's own picture isn't there yet. */
  awaitsFrame: boolean;
  hasRecoveryFailed: boolean;
}

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

/**
 * Only the callbacks settle this promise; what the operation itself returns is ignored. An
 * operation that calls neither leaves it pending for good, so a caller who can't wait has to set
 * its own limit.
 */
const answered = (run: (callbacks: Callbacks) => unknown) =>
  new Promise<void>((onSuccess, onError) => void run({ onSuccess, onError }));

/**
 * For news to the business that nobody waits for: a rejection is swallowed and doesn't undo what
 * has happened in the room.
 */
const report = (work: Promise<void>) => void work.catch(() => {});

/**
 * A code that isn't a number, such as a string, is left out.
 */
const codeOf = (error: unknown) => {
  const { code } = error as { code?: unknown };
  return typeof code === 'number' ? code : undefined;
};

/** The host's room in the SDK: made, found again after a crash, and ended. */
export function createAnchorRoom({ clock, getKit, getBusiness, onEnded }: AnchorRoomPorts) {
  let snapshot: AnchorRoomSnapshot = {
    liveID: getBusiness().existingBinding?.providerRoomId ?? '',
    isLiving: false,
    isLeaving: false,
    awaitsFrame: false,
    hasRecoveryFailed: false,
  };
  const listeners = new Set<() => void>();
  let isStopped = false;
  let binding: LivePageBinding | null = null;
  let startedRequest = 0;
  // A fresh object for each attempt to enter. An attempt is current only while this still holds
  // its own object, so replacing or clearing it outdates the one under way.
  let recovery: object | null = null;
  // Both start as empty functions, so they can be called before anything was armed or acquired.
  let disarmFrameWait = () => {};
  let releaseService = () => {};

  function set(change: Partial<AnchorRoomSnapshot>) {
    snapshot = { ...snapshot, ...change };
    for (const listener of listeners) listener();
  }

  // Called by the stage and by the timer in goLive, whichever is first. The later call finds
  // awaitsFrame false and notifies nobody.
  function frameArrived() {
    disarmFrameWait();
    if (snapshot.awaitsFrame) set({ awaitsFrame: false });
  }

  function goLive(awaitsFrame: boolean) {
    const t = kitI18n.t;
    // Lets go of an earlier hold before taking a new one, so that this variable never loses a
    // release function that was still owed.
    releaseService();
    releaseService = acquireForegroundService(t('keepAlive.title'), t('keepAlive.description'));
    // With a clock at 10000 the cover goes at 13000 at the latest. Without an open camera no timer
    // is set.
    if (awaitsFrame) disarmFrameWait = clock.at(clock.now() + FIRST_FRAME_WAIT_MS, frameArrived);
    set({ isLiving: true, awaitsFrame });
  }

  async function create({ input }: LivePageStartRequest) {
    const { title, coverUrl, mediaMode } = input;
    const business = getBusiness();
    // Read before the first wait: it tells whether the host began with a camera, and so whether a
    // first frame is worth waiting for.
    const isCameraOn = getKit().cameraStatus !== 'OFF';
    let made: LivePageBinding | undefined;
    try {
      made = await business.beforeStart({ title, coverUrl, mediaMode });
      const { providerRoomId, ownerUserId } = made;
      if (!providerRoomId || ownerUserId !== getLiveSessionSnapshot().userID)
        throw new Error('BINDING_MISMATCH');
    } catch {
      // A binding in hand means that the server has prepared a room, so a mismatch of id or owner
      // is reported as unknown. Without one, beforeStart itself was refused and the start has
      // plainly failed.
      const failure = made
        ? ({ outcome: 'unknown', code: 'SDK_CREATE_UNKNOWN' } as const)
        : ({ outcome: 'failed', code: 'PLATFORM_PREPARE_FAILED' } as const);
      return report(getBusiness().onStartFailed({ binding: made, ...failure }));
    }

    // The id is published before the SDK is asked, so the stage has it while isLiving is still
    // false. The binding is kept for end, and for follow to recognise this room.
    const liveID = made.providerRoomId;
    binding = made;
    hostedLive.currentLiveID = liveID;
    set({ liveID });
    // A server that says false keeps the room hidden whatever the input asks; only a missing
    // answer falls back to the chosen visibility. The cover's key is left out when there is none.
    const liveInfo = {
      liveID,
      liveName: title,
      ...(coverUrl && { coverURL: coverUrl }),
      isPublicVisible: made.isPublicVisible ?? input.visibility === 'public',
      isSeatEnabled: true,
      seatMode: 'APPLY',
      seatLayoutTemplateID: VIDEO_TEMPLATE,
      keepOwnerOnSeat: true,
    } as const;
    try {
      await answered((callbacks) => getKit().createLive({ liveInfo, ...callbacks }));
    } catch (error) {
      // After a timeout the room may exist all the same, so the outcome is unknown. Any other
      // error is a refusal, passed on with its numeric code if it has one.
      const failure = isNativeTimeoutError(error)
        ? ({ outcome: 'unknown', code: 'SDK_CREATE_UNKNOWN' } as const)
        : ({ outcome: 'failed', code: 'SDK_CREATE_FAILED', sdkCode: codeOf(error) } as const);
      return report(getBusiness().onStartFailed({ binding: made, ...failure }));
    }
    // The page was stopped during the call, so it takes no foreground service and reports no
    // start.
    if (isStopped) return;
    goLive(isCameraOn);
    report(getBusiness().onStarted(made, 'initial'));
  }

  async function enter(existing: LivePageBinding) {
    const run = {};
    recovery = run;
    binding = existing;
    const { userID } = getLiveSessionSnapshot();
    // Another attempt, a stop, a different login or the start of leaving each makes this false. It
    // is also handed to the camera and microphone calls, which can outlast the attempt.
    const isCurrent = () =>
      !isStopped && recovery === run && getLiveSessionSnapshot().userID === userID && !snapshot.isLeaving;
    set({ liveID: existing.providerRoomId, hasRecoveryFailed: false });
    try {
      await recoverVideoHost({
        clock,
        binding: existing,
        snapshot: getLiveSessionSnapshot,
        isCurrent,
        join: (callbacks) => getKit().joinLive({ liveID: existing.providerRoomId, ...callbacks }),
        openCamera: (callbacks) =>
          getKit().openLocalCamera({
            isFront: getKit().isFrontCamera ?? true,
            isActive: isCurrent,
            ...callbacks,
          }),
        openMicrophone: (callbacks) => getKit().openLocalMicrophone({ isActive: isCurrent, ...callbacks }),
        onJoined(entry) {
          goLive(false);
          report(getBusiness().onStarted(existing, entry));
        },
        onMediaError: () => showToast(kitI18n.t('beforeLive.deviceUnavailable')),
      });
    } catch {
      // A failure after the room is up, or of an outdated attempt, doesn't bring back the retry
      // surface.
      if (isCurrent() && !snapshot.isLiving) set({ hasRecoveryFailed: true });
    }
  }

  /** Hosts who are still thinking about it aren't left with an invitation into a room that is gone. */
  async function withdrawInvitations() {
    const { invitees, cancelHostConnection } = getKit();
    const { liveID } = snapshot;
    // Invitees x, x and y give two withdrawals. Empty ids and the host's own room are dropped.
    const invited = new Set(invitees.map((host) => host.liveID).filter((id) => id && id !== liveID));
    if (invited.size === 0) return;
    const withdrawals = [...invited].map((toHostLiveID) =>
      answered((callbacks) => cancelHostConnection({ liveID, toHostLiveID, ...callbacks })),
    );
    const waiting = new AbortController();
    // allSettled lets one refusal pass without cutting short the others. The abort afterwards ends
    // the timer if the answers came first, and the catch takes the rejection that this may cause.
    await Promise.race([
      Promise.allSettled(withdrawals),
      clock.wait(WITHDRAWAL_WAIT_MS, waiting.signal).catch(() => {}),
    ]);
    waiting.abort();
  }

  return {
    getSnapshot: () => snapshot,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    frameArrived,

    /** Gives back its own end. The room itself lives on: whoever leaves it says so. */
    start() {
      // Makes a stopped room usable again, as when an effect is cleaned up and run once more.
      isStopped = false;
      return () => {
        isStopped = true;
        recovery = null;
        disarmFrameWait();
        releaseService();
      };
    },

    /** Enters the room that the business names, or makes the one that is asked for. Each only once. */
    follow({ existingBinding, startRequest }: LivePageBusiness) {
      if (snapshot.isLiving || snapshot.isLeaving) return;
      if (existingBinding) {
        // An existing binding goes before a start request. The comparison also covers a room made
        // here: once create has its binding, a business that names the same room doesn't cause it
        // to be entered again.
        if (binding?.providerRoomId !== existingBinding.providerRoomId) void enter(existingBinding);
      } else if (startRequest && startRequest.id !== startedRequest) {
        startedRequest = startRequest.id;
        void create(startRequest);
      }
    },

    async end() {
      // A second press while the first is under way does nothing. The summary is stored before the
      // first wait, while the room is still up in the kit.
      if (snapshot.isLeaving) return;
      const { summaryData } = getKit();
      hostedLive.summaryData = summaryData as typeof hostedLive.summaryData;
      set({ isLeaving: true });
      await withdrawInvitations();
      await getBusiness()
        .onBeforeEnd()
        .catch(() => {});
      try {
        await answered((callbacks) => getKit().endLive(callbacks));
      } catch {
        showToast(kitI18n.t('anchor.endLiveFailed'), 3000);
        // The room is still on air, so its controls return and the host can try again. The
        // foreground service hasn't been released at this point.
        return set({ isLeaving: false });
      }
      releaseService();
      getKit().resetEffects();
      if (binding) report(getBusiness().onEnded({ binding, outcome: 'succeeded', reason: 'local' }));
      onEnded();
    },
  };
}

export type AnchorRoom = ReturnType<typeof createAnchorRoom>;
