/*
 * Keeps the state of the host's page in one snapshot. Each change goes through set, which tells
 * the listeners and then lets update start a due initialisation and switch syncing and connection
 * watching to match. Initialisation looks for a room to come back to and asks for permissions. If
 * there is none, begin publishes a start request, beforeStart has the coordinator turn it into a
 * server room, and onStarted or onStartFailed settles the outcome. Nothing is initialised until
 * noticeStay has reported the page as ready.
 */
import type {
  LiveRoomAdmissionResponse,
  LiveRoomBusinessCapabilitiesResponse,
  LiveRoomMediaMode,
  LiveRoomOperationResponse,
  LiveRoomSnapshot,
} from '@orlavo/shared-types/live-streaming';
import type { Clock } from '@/core/clock';
import { isRoomAccessValid, PUBLIC_ACCESS, type RoomAccess } from '@/features/party/public/room-access';
import { appI18n, type TextKey } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { bindBusinessLiveRoom, setBusinessLiveMediaMode } from '../presentation/business-live.store';
import type { BusinessLiveContext, BusinessLiveErrorKey } from '../stay/business-live-context';
import { withLivePreparationTimeout } from '../stay/preparation-timeout';
import type { LiveRoomHostSync } from './LiveRoomHostSync';
import type {
  LiveEntryKind,
  LivePageBinding,
  LivePageStartFailure,
  LivePageStartRequest,
  LiveStartInput,
} from './live-page-business';
import { failFlow, type LiveRoomIdentity, roomMediaMetadata } from './live-room-flow';

const SYNC_EVERY_MS = 15_000;
const CAPACITY_REACHED = 100013;

export interface HostingPorts {
  clock: Clock;
  context: Pick<
    BusinessLiveContext,
    | 'accountId'
    | 'target'
    | 'coordinator'
    | 'isCurrent'
    | 'requestPermissions'
    | 'setRole'
    | 'syncEnd'
    | 'terminateRoom'
  >;
  sync: LiveRoomHostSync;
  server: {
    admit(roomId: string, sessionId: string): Promise<LiveRoomAdmissionResponse>;
    getRoom(roomId: string): Promise<LiveRoomSnapshot>;
    getOperation(operationId: string): Promise<LiveRoomOperationResponse>;
    getCapabilities(): Promise<LiveRoomBusinessCapabilitiesResponse>;
  };
  /** Tells when the SDK loses its connection to the room, and when it has it back. */
  watchConnection(room: LiveRoomIdentity, onChange: (state: 'lost' | 'recovered') => void): () => void;
  /** Calls back whenever the app comes to the front. */
  watchForeground(onFront: () => void): () => void;
}

export interface HostingSnapshot {
  /** Finding out whether there is a room to come back to. */
  isInitialising: boolean;
  error: BusinessLiveErrorKey | null;
  isPermitted: boolean;
  mediaMode: LiveRoomMediaMode;
  isChangingMode: boolean;
  modeError: TextKey | null;
  /** The server has a room, or is asked for one. */
  isLocked: boolean;
  /**
   * Set by begin. Its id counts up, so a second request with the same input can still be told from
   * the first.
   */
  startRequest?: LivePageStartRequest;
  existingBinding?: LivePageBinding;
  identity: LiveRoomIdentity | null;
}

const isOver = ({ status }: { status: LiveRoomOperationResponse['status'] }) =>
  status === 'closed' || status === 'failed';

/** Stops a step whose answer nobody waits for any more. */
const DROPPED = new Error('DROPPED');

/**
 * The host's way from opening the page to the end of the room: comes back to a room that is still on air, or lets a
 * new one be made, and keeps the server informed of it.
 */
export function createHosting({ context, sync, server, clock, ...watches }: HostingPorts) {
  const { accountId, coordinator, target, isCurrent, requestPermissions } = context;

  let snapshot: HostingSnapshot = {
    isInitialising: true,
    error: null,
    isPermitted: false,
    mediaMode: target.mediaMode ?? 'video',
    isChangingMode: false,
    modeError: null,
    isLocked: false,
    identity: coordinator.getIdentity(),
  };
  const listeners = new Set<() => void>();

  let stay = { ready: false, leaving: false };
  // Due asks for an initialisation, running keeps a second one from starting beside it. One that
  // becomes due during a run is picked up when that run ends.
  let isInitialisationDue = true;
  let isRunning = false;
  let starts = 0;
  let access: RoomAccess = PUBLIC_ACCESS;
  /** The server waits to hear what has become of the start. */
  let isStartReported = true;
  let hasStarted = false;
  let wasLive = false;
  let stopSyncing: (() => void) | null = null;
  let watched: { sessionId: string; stop: () => void } | null = null;

  const isReady = () => stay.ready && !stay.leaving && isCurrent();

  function set(change: Partial<HostingSnapshot>) {
    // A new object each time, so that subscribers can notice a change by comparing references.
    snapshot = { ...snapshot, ...change };
    for (const listener of listeners) listener();
    update();
  }

  function update() {
    if (isInitialisationDue && !isRunning && isReady()) void initialise();
    const { isPermitted, isInitialising, error, identity } = snapshot;
    // No room is needed for this: syncing already runs on a permitted page without an error. Only
    // the connection watch below also needs an identity.
    const isOnAir = stay.ready && !stay.leaving && isPermitted && !isInitialising && !error;

    // update runs after each change, so `??=` leaves a sync that is already going alone and
    // doesn't reset its timer.
    if (isOnAir) stopSyncing ??= keepInSync();
    else {
      stopSyncing?.();
      stopSyncing = null;
    }
    const sessionId = isOnAir ? identity?.sessionId : undefined;
    // Also covers the case of nothing watched and nothing to watch, both undefined. When the
    // session goes from 's1' to 's2', or the page goes off air, the old watch is stopped before it
    // is replaced.
    if (watched?.sessionId === sessionId) return;
    watched?.stop();
    watched =
      identity && sessionId
        ? { sessionId, stop: watches.watchConnection(identity, (state) => sync.onSdkConnection(state)) }
        : null;
  }

  function keepInSync() {
    sync.setActive(true);
    // The first tick comes at once and not after a wait of 15 seconds.
    void sync.tick();
    const stops = [
      clock.every(SYNC_EVERY_MS, () => void sync.tick()),
      watches.watchForeground(() => void sync.tick('foreground')),
    ];
    return () => {
      for (const stop of stops) stop();
      sync.setActive(false);
    };
  }

  const takeIdentity = () => set({ identity: coordinator.getIdentity() });

  const canCreate = async (mode: LiveRoomMediaMode) => {
    const capabilities = await server.getCapabilities();
    return capabilities.canCreate && capabilities.mediaModes.includes(mode);
  };

  async function initialise() {
    // Both flags change before the set below, because set calls update, which would otherwise
    // start another initialisation.
    isInitialisationDue = false;
    isRunning = true;
    set({ isInitialising: true, error: null });
    let isDropped = false;
    try {
      await prepare();
    } catch (error) {
      // A failure after the page has gone is no failure to show. It counts as dropped, whatever
      // the error was.
      isDropped = error === DROPPED || !isReady();
      if (!isDropped) {
        if (snapshot.mediaMode === 'voice') showErrorToast(appI18n.t('tencentLive:business.failed'));
        set({ error: 'business.failed' });
      }
    }
    isRunning = false;
    // Dropped work becomes due again. The set below then restarts it if the page is ready, or else
    // leaves isInitialising on until the page comes back.
    isInitialisationDue ||= isDropped;
    set({ isInitialising: isInitialisationDue });
  }

  // Puts a time limit on the work and checks afterwards that the page is still there, so that
  // prepare doesn't go on for a page that was left.
  async function step<Result>(work: Promise<Result>): Promise<Result> {
    const result = await withLivePreparationTimeout(work);
    if (!isReady()) throw DROPPED;
    return result;
  }

  async function prepare() {
    const unanswered = coordinator.getPending();
    if (snapshot.startRequest && unanswered?.stage === 'intent' && !unanswered.operationId) {
      // There is no room yet. The page asks for it once more, with the same key.
      return set({ isLocked: false });
    }

    const operation = await findRoom();
    const isOpen = operation !== null && !isOver(operation);
    // An open room decides the mode, and one without a mode counts as video. Otherwise the page
    // keeps the mode it had.
    const mediaMode = isOpen ? (operation.mediaMode ?? 'video') : snapshot.mediaMode;
    set({ isLocked: isOpen, existingBinding: undefined });
    const media = operation ? roomMediaMetadata(operation) : {};
    // Only a new voice room needs the server's consent. A voice room that is already open is
    // resumed without asking.
    if (mediaMode === 'voice' && !isOpen && !(await step(canCreate('voice'))))
      throw new Error('VOICE_UNAVAILABLE');
    set({ mediaMode });
    setBusinessLiveMediaMode(target.key, mediaMode);

    // Not wrapped in step, so the preparation timeout doesn't apply to the permission request. The
    // check for readiness is therefore made by hand.
    const isPermitted = await requestPermissions(mediaMode);
    if (!isReady()) throw DROPPED;
    set({ isPermitted });
    if (!isPermitted) {
      if (mediaMode === 'voice') showErrorToast(appI18n.t('tencentVoice:permission'));
      return;
    }
    if (!operation) return;
    // Reached when the target names a room that is over. Without such a target, findRoom gives
    // null for it and a new room can be made.
    if (!isOpen) return set({ error: 'business.ended' });
    if (operation.status === 'closing' || coordinator.getPending()?.stage === 'ending') {
      await step(coordinator.end());
      // Thrown even though the end went through: this visit shows an error, and a retry looks for
      // a room afresh.
      throw new Error('ROOM_ENDING');
    }

    const { roomId, sessionId, binding, status } = operation;
    context.setRole('host');
    wasLive = status === 'live';
    bindBusinessLiveRoom(target.key, roomId, sessionId);
    set({
      identity: coordinator.getIdentity(),
      existingBinding: {
        providerRoomId: binding.providerRoomId,
        ownerUserId: binding.providerUserId,
        voiceConfig: media.voiceConfig,
      },
    });
  }

  async function findRoom(): Promise<LiveRoomOperationResponse | null> {
    const { roomId, sessionId } = target;
    // Without both IDs there is no particular room to open, so only one left pending on this
    // device can be resumed.
    if (!roomId || !sessionId) return step(coordinator.recoverForCreation());
    const operation = await step(coordinator.recover());
    if (operation) return operation;
    // Started on another device, or before this one forgot it.
    const { role } = await step(server.admit(roomId, sessionId));
    if (role !== 'host') throw new Error('NOT_HOST');
    const { operationId } = await step(server.getRoom(roomId));
    const found = await step(server.getOperation(operationId));
    coordinator.adopt(found);
    return found;
  }

  const isBusy = () => snapshot.isInitialising || snapshot.isChangingMode || !isReady();

  /** Gives up the camera's preview first, if there is one. */
  async function changeMode(mode: LiveRoomMediaMode, release?: () => Promise<void>) {
    const { mediaMode, isLocked, existingBinding } = snapshot;
    // The mode is fixed as soon as there is a room, a request for one or a pending record.
    if (mode === mediaMode || isBusy() || isLocked || existingBinding || coordinator.getPending()) return;
    const namespace = mode === 'voice' ? 'tencentVoice' : 'tencentLive';
    set({ isChangingMode: true, modeError: null });
    try {
      const isOffered = await canCreate(mode);
      if (!isCurrent()) return;
      if (!isOffered) return set({ modeError: `${namespace}:unavailable` });
      const isPermitted = await requestPermissions(mode);
      if (!isCurrent()) return;
      if (!isPermitted) return set({ modeError: `${namespace}:permission` });
      // Comes after the offer and the permission, so a refused change leaves the preview running.
      await release?.();
      if (!isCurrent()) return;
      setBusinessLiveMediaMode(target.key, mode);
      set({ mediaMode: mode, isPermitted: true });
    } catch {
      if (isCurrent()) set({ modeError: 'tencentLive:unavailable' });
    } finally {
      set({ isChangingMode: false });
    }
  }

  /** What a room's page tells of the room. */
  const page = {
    async beforeStart({
      title,
      coverUrl,
      mediaMode,
    }: Pick<LiveStartInput, 'title' | 'coverUrl' | 'mediaMode'>): Promise<LivePageBinding> {
      // Stays true if a check below throws, because the server has not been asked for anything and
      // needs no report.
      isStartReported = true;
      if (!isCurrent()) failFlow('ACCOUNT_CHANGED');
      if (snapshot.isChangingMode || snapshot.isLocked) throw new Error('CREATION_BUSY');
      if (mediaMode !== snapshot.mediaMode) throw new Error('ROOM_MODE_MISMATCH');
      if (!isRoomAccessValid(access)) throw new Error('LIVE_ROOM_PASSWORD_REQUIRED');
      isStartReported = false;
      // Locks before the wait, so a second start or a change of mode is refused meanwhile. A
      // failed request doesn't unlock; the next initialisation does, if it finds no open room.
      set({ isLocked: true });
      const { accessType, password } = access;
      const identity = await coordinator.beforeStart({
        title,
        coverUrl,
        category: snapshot.startRequest?.input.category ?? 'chill',
        mediaMode,
        accessType,
        ...(accessType === 'private' && { password }),
      });
      if (!isCurrent()) failFlow('ACCOUNT_CHANGED');
      context.setRole('host');
      bindBusinessLiveRoom(target.key, identity.roomId, identity.sessionId);
      set({ identity });
      const { providerRoomId, providerUserId } = identity.binding;
      return {
        providerRoomId,
        ownerUserId: providerUserId,
        voiceConfig: identity.voiceConfig,
        isPublicVisible: accessType === 'public',
      };
    },

    async onStarted({ providerRoomId, ownerUserId }: LivePageBinding, entry: LiveEntryKind = 'initial') {
      // From here on a failure is no longer reported to the server as a failed start.
      isStartReported = true;
      hasStarted = true;
      if (!isCurrent()) failFlow('ACCOUNT_CHANGED');
      await sync.started(providerRoomId, ownerUserId, wasLive, entry);
    },

    async onStartFailed({ outcome, sdkCode }: LivePageStartFailure) {
      if (!isCurrent()) return;
      const mustReport = !isStartReported;
      // Set before the wait, so a second call during the report doesn't send another.
      isStartReported = true;
      try {
        // If the report itself fails, the error is still shown and the rejection goes on to the
        // caller.
        if (mustReport) await coordinator.reportFailure(outcome);
      } finally {
        if (isCurrent()) {
          const error = outcome === 'failed' ? 'business.createFailed' : 'business.failed';
          set({
            identity: coordinator.getIdentity(),
            error: sdkCode === CAPACITY_REACHED ? 'business.capacityReached' : error,
          });
        }
      }
    },

    onBeforeEnd: () => sync.beforeEnd(),

    async onEnded() {
      sync.setActive(false);
      // A failed sync is swallowed, so the identity is refreshed either way.
      await context.syncEnd().catch(() => {});
      if (isCurrent()) takeIdentity();
    },
  };

  return {
    accountId,
    page,
    changeMode,
    getSnapshot: () => snapshot,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Gives back its own end. */
    start() {
      const unsubscribe = sync.subscribe(() => {
        if (sync.getSnapshot().ended) context.terminateRoom();
      });
      return () => {
        unsubscribe();
        // Marks the page as left without waiting for noticeStay, so that update stops the syncing
        // and the connection watch.
        stay = { ready: false, leaving: true };
        update();
      };
    },

    noticeStay(next: typeof stay) {
      // Only the step from not ready to ready counts, and only once a room has started here. The
      // old start request is dropped, or begin would refuse a new one.
      const isBack = next.ready && !stay.ready;
      stay = next;
      if (isBack && hasStarted) {
        // What was on air before is what the server says now.
        isInitialisationDue = true;
        set({ startRequest: undefined, isInitialising: true });
      } else update();
    },

    /** The host wants this room. Nothing happens unless it can be made now. */
    begin(input: LiveStartInput, chosenAccess: RoomAccess) {
      const { startRequest, existingBinding, isLocked, mediaMode } = snapshot;
      if (startRequest || existingBinding || isLocked || isBusy()) return;
      // A title of spaces alone is refused too.
      if (input.mediaMode !== mediaMode || !input.title.trim() || !isRoomAccessValid(chosenAccess)) return;
      access = chosenAccess;
      set({ startRequest: { id: ++starts, input } });
    },

    /** Somebody else has ended the room. */
    endedElsewhere() {
      if (isCurrent()) sync.end();
    },

    /** After a failure, or a refused permission. */
    retry() {
      if (isRunning || snapshot.isChangingMode || !isReady()) return;
      isInitialisationDue = true;
      // With a pending record the start request is kept, so prepare can let the page repeat it.
      // Without one it is cleared and begin works again. Even the empty change matters: set calls
      // update, which starts the initialisation.
      set(coordinator.getPending() ? {} : { startRequest: undefined });
    },
  };
}

export type Hosting = ReturnType<typeof createHosting>;
