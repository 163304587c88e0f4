/*
 * Runs a host's live as a state machine whose single phase object sits in a zustand store and is
 * replaced through go(). Steps that wait keep the phase they began in and compare it by reference
 * afterwards, so a late answer changes nothing. look() leads to a choice, a refusal, a failure,
 * open() for a new room or enter() for one on air; the last two go on to beLive(), and end() or a
 * notice from elsewhere leads to finish(). Nothing is looked for until noticeStay() reports a
 * ready stay.
 */
import type { LiveRoomMediaMode, LiveRoomOperationResponse } from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
import { getErrorCode } from '@/core/failure';
import { isRoomAccessValid, type RoomAccess } from '@/features/rooms/public/access';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import {
  activateBusinessLive,
  bindBusinessLiveRoom,
  businessLiveExitFailed,
} from '../presentation/business-live.store';
import type { BusinessLiveContext, BusinessLiveErrorKey } from '../stay/business-live-context';
import { missingPermissionKey } from '../stay/missing-permission';
import { withLivePreparationTimeout } from '../stay/preparation-timeout';
import { createModeChoice } from './create-mode-choice';
import { type HostingPhase, identityOf, isOver, type WishedLive } from './hosting-phase';
import type { LiveEntryKind, LivePageBinding, LiveStartInput } from './live-page-business';
import { type HostedRooms, type HostNotice, LiveStartFailure } from './sdk/hosted-room';
import type { LiveRoomHostSync } from './server/create-live-room-host-sync';
import { findHostedRoom, type HostedRoomServer } from './server/find-hosted-room';
import { type LiveRoomIdentity, roomMediaMetadata } from './server/live-room-flow';

const CAPACITY_REACHED = 100013;

export interface HostingPorts {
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
    | 'exit'
  >;
  sync: LiveRoomHostSync;
  server: HostedRoomServer;
  /** The SDK's side of each kind of room. */
  rooms: HostedRooms;
  /** Runs for as long as there is a room, and gives back its own end. */
  attend(room: LiveRoomIdentity, onEnded: (notice: HostNotice) => void): () => void;
}

/** Stops a step whose answer nobody waits for any more. */
const DROPPED = new Error('DROPPED');

/** In these, the host has the word. */
const WAITS_FOR_HOST: HostingPhase['name'][] = ['choosing', 'notPermitted', 'failed'];

/**
 * isPublicVisible stays out: it belongs to a room about to be created, so open() adds it.
 */
function bindingOf({ binding, voiceConfig }: LiveRoomIdentity): LivePageBinding {
  return { providerRoomId: binding.providerRoomId, ownerUserId: binding.providerUserId, voiceConfig };
}

/**
 * The host's live, from opening its page to the end of the room: comes back to a room that is still on air, or opens
 * a new one. Whoever returns from a wait and finds another phase drops what they bring.
 */
export function createHosting({ context, sync, server, rooms, attend }: HostingPorts) {
  const { coordinator, target, isCurrent } = context;
  const store = createStore<{ phase: HostingPhase }>(() => ({ phase: { name: 'looking' } }));
  const mode = createModeChoice({ context, getCapabilities: server.getCapabilities });
  const { getState, setState } = store;
  // Starts closed, so nothing runs until noticeStay() brings a stay that is ready and not being
  // left.
  let stay = { ready: false, leaving: false };
  let attended: { sessionId: string; stop: () => void } | null = null;

  const isOpen = () => stay.ready && !stay.leaving;
  // Compares objects, not names: two calls of look() make two different 'looking' phases, and the
  // older call finds itself overtaken.
  const isAt = (phase: HostingPhase) => getState().phase === phase;
  const getMode = () => mode.store.getState().mediaMode;
  // Follows the mode store, so look() has to set the mode of a room on air before enter() comes
  // here.
  const getRoom = () => rooms[getMode()];

  /** Gives back whether the live is still there. */
  function go(phase: HostingPhase) {
    setState({ phase });
    attendRoom();
    return () => isAt(phase) && isOpen() && isCurrent();
  }

  // Brings attending in line with the phase and the stay. The same session goes on untouched, as
  // from 'opening' through 'live' to 'ending'; a different one, or none, stops the old one first.
  // 'ended' counts as no room although it still carries an identity.
  function attendRoom() {
    const { phase } = getState();
    const identity = isOpen() && phase.name !== 'ended' ? identityOf(phase) : null;
    if (attended?.sessionId === identity?.sessionId) return;
    attended?.stop();
    attended = identity && { sessionId: identity.sessionId, stop: attend(identity, endedElsewhere) };
  }

  const fail = (error: BusinessLiveErrorKey, wish?: WishedLive) => go({ name: 'failed', error, wish });

  async function look(wish?: WishedLive) {
    const isHere = go({ name: 'looking', wish });
    // Otherwise it begins when the stay is ready.
    if (!isHere()) return;
    // Limits the wait and throws once the phase has moved on; the catch below then sees isHere()
    // false and leaves the newer phase alone.
    async function step<Result>(work: Promise<Result>): Promise<Result> {
      const result = await withLivePreparationTimeout(work);
      if (!isHere()) throw DROPPED;
      return result;
    }
    try {
      const unanswered = coordinator.getPending();
      // There is no room yet: the same intent is sent once more.
      if (wish && unanswered?.stage === 'intent' && !unanswered.operationId) return void open(wish);

      const operation = await findHostedRoom({ coordinator, target, server, step });
      const isOnAir = operation !== null && !isOver(operation);
      // A room on air dictates its mode, 'video' if it names none; without one, the host's choice
      // stands.
      const mediaMode = isOnAir ? (operation.mediaMode ?? 'video') : getMode();
      // Throws when this app can't show the room.
      if (operation) roomMediaMetadata(operation);
      if (mediaMode === 'voice' && !isOnAir && !(await step(mode.isOffered(mediaMode))))
        throw new Error('VOICE_UNAVAILABLE');
      // Set before asking for permissions, because the page for a refusal reads the mode from the
      // store.
      mode.set(mediaMode);
      // Outside step(), so the time spent on asking for permissions doesn't count against the
      // preparation timeout.
      const isPermitted = await context.requestPermissions(mediaMode);
      if (!isHere()) return;
      if (!isPermitted) {
        if (mediaMode === 'voice') showErrorToast(appI18n.t(missingPermissionKey('voice')));
        return void go({ name: 'notPermitted', isModeFixed: isOnAir });
      }
      if (!operation) return void (wish ? open(wish) : go({ name: 'choosing' }));
      if (!isOnAir) return void fail('business.ended');
      // A room on its way out isn't entered. Its end is carried through, and the throw then leads
      // to 'failed', from where retry() looks again.
      if (operation.status === 'closing' || coordinator.getPending()?.stage === 'ending') {
        await step(coordinator.end());
        throw new Error('ROOM_ENDING');
      }
      void enter(operation);
    } catch {
      if (!isHere()) return;
      if (getMode() === 'voice') showErrorToast(appI18n.t('tencentLive:business.failed'));
      fail('business.failed', wish);
    }
  }

  /** While the host is in the room, or on their way into it. */
  const isWanted = (identity: LiveRoomIdentity) => () => {
    const { phase } = getState();
    const isIn = phase.name === 'opening' || phase.name === 'entering' || phase.name === 'live';
    return isIn && phase.identity === identity && isOpen() && isCurrent();
  };

  function take({ roomId, sessionId }: LiveRoomIdentity) {
    context.setRole('host');
    bindBusinessLiveRoom(target.key, roomId, sessionId);
  }

  /** Asks the server for the room, opens it in the SDK, and confirms it to the server. */
  async function open(wish: WishedLive) {
    const { input, access } = wish;
    const { accessType, password } = access;
    const { title, coverUrl, category, mediaMode } = input;
    let isHere = go({ name: 'asking', wish });
    try {
      const identity = await coordinator.beforeStart({
        title,
        coverUrl,
        category,
        mediaMode,
        accessType,
        ...(accessType === 'private' && { password }),
      });
      if (!isHere()) return;
      take(identity);
      isHere = go({ name: 'opening', wish, identity });
      const binding = { ...bindingOf(identity), isPublicVisible: accessType === 'public' };
      await getRoom().open(binding, input, isWanted(identity));
      if (isHere()) beLive(identity, 'initial');
    } catch (error) {
      if (!isHere()) return;
      // Any other error counts as 'failed' without an sdkCode, so a plain rejection of
      // beforeStart() ends as 'business.createFailed'.
      const { outcome, sdkCode } = error instanceof LiveStartFailure ? error : new LiveStartFailure('failed');
      // Reported while the phase is still 'asking' or 'opening', where retry() does nothing and so
      // can't overtake the report.
      await coordinator.reportFailure(outcome).catch(() => {});
      if (!isHere()) return;
      if (getErrorCode(error) === 'LIVE_ROOM_ACTIVE_SESSION_EXISTS') fail('business.stillLive', wish);
      else if (sdkCode === CAPACITY_REACHED) fail('business.capacityReached', wish);
      else fail(outcome === 'failed' ? 'business.createFailed' : 'business.failed', wish);
    }
  }

  async function enter({ status }: LiveRoomOperationResponse) {
    const identity = coordinator.getIdentity();
    if (!identity) return;
    take(identity);
    const isHere = go({ name: 'entering', identity });
    try {
      const entry = await getRoom().enter(bindingOf(identity), isWanted(identity));
      if (isHere()) beLive(identity, entry, status === 'live');
    } catch {
      if (isHere()) go({ name: 'shutOut', identity });
    }
  }

  function beLive(identity: LiveRoomIdentity, entry: LiveEntryKind, isConfirmed = false) {
    go({ name: 'live', identity, entry });
    activateBusinessLive(target.key);
    const { providerRoomId, providerUserId } = identity.binding;
    // A rejection here is dropped, so it doesn't take the host out of the live.
    sync.started(providerRoomId, providerUserId, isConfirmed, entry).catch(() => {});
  }

  function finish(identity: LiveRoomIdentity) {
    // Comes first: it stops attending, and a later notice then falls at the check in
    // endedElsewhere().
    go({ name: 'ended', identity });
    context.syncEnd().catch(() => {});
    void context.exit();
  }

  function endedElsewhere(notice: HostNotice) {
    const { phase } = getState();
    if (phase.name !== 'live' && phase.name !== 'ending') return;
    if (phase.name === 'live') getRoom().tell(notice);
    finish(phase.identity);
  }

  return {
    store,
    mode: mode.store,

    /** Gives back its own end. */
    start() {
      const unsubscribe = sync.store.subscribe(({ phase }) => {
        if (phase.name === 'ended') context.terminateRoom();
      });
      return () => {
        unsubscribe();
        // Closes the stay, so running waits drop their results and attendRoom() finds no room to
        // attend.
        stay = { ready: false, leaving: true };
        attendRoom();
      };
    },

    noticeStay(next: typeof stay) {
      const wasOpen = isOpen();
      stay = next;
      attendRoom();
      const { phase } = getState();
      // Only a change from closed to open starts a search, and a host who was choosing or facing
      // an error keeps that page.
      if (wasOpen || !isOpen() || WAITS_FOR_HOST.includes(phase.name)) return;
      // What was on air before is what the server says now.
      void look('wish' in phase ? phase.wish : undefined);
    },

    async changeMode(mediaMode: LiveRoomMediaMode, release?: () => Promise<void>) {
      const { phase } = getState();
      const isFree = phase.name === 'choosing' || (phase.name === 'notPermitted' && !phase.isModeFixed);
      if (!isFree || coordinator.getPending()) return;
      const isWanted = () => isAt(phase) && isOpen() && isCurrent();
      // change() has obtained the permissions by now, so a host on the refusal page moves on to
      // 'choosing'.
      if (await mode.change(mediaMode, isWanted, release)) go({ name: 'choosing' });
    },

    /** The host wants this live. Nothing happens unless it can be opened now. */
    begin(input: LiveStartInput, access: RoomAccess) {
      const isFree = getState().phase.name === 'choosing' && !mode.store.getState().isChanging;
      if (!isFree || !isOpen() || !isCurrent()) return;
      // open() picks the SDK's side from the mode store, not from the input, so the two must agree
      // here.
      if (input.mediaMode !== getMode() || !input.title.trim() || !isRoomAccessValid(access)) return;
      void open({ input, access });
    },

    /** Gives back whether it has come to that. */
    async end(): Promise<boolean> {
      const { phase } = getState();
      if (phase.name !== 'live') return false;
      const { identity } = phase;
      const binding = bindingOf(identity);
      const ending = { name: 'ending', identity } as const;
      go(ending);
      try {
        // The SDK's end() comes last: if either beforeEnd() rejects, it hasn't been called, and
        // the host goes back to 'live'.
        await getRoom().beforeEnd?.(binding);
        await sync.beforeEnd();
        await getRoom().end(binding);
        // A notice from elsewhere may have finished the room during these waits; finish() must not
        // run twice.
        if (isAt(ending)) finish(identity);
        return true;
      } catch {
        if (!isAt(ending)) return false;
        go(phase);
        getRoom().tell('exitFailed');
        businessLiveExitFailed(target.key);
        return false;
      }
    },

    /** After a failure, or a refused permission. */
    retry() {
      const { phase } = getState();
      const isStuck = ['failed', 'notPermitted', 'shutOut'].includes(phase.name);
      if (!isStuck || mode.store.getState().isChanging || !isOpen() || !isCurrent()) return;
      // The wish is repeated only while the coordinator has something pending. Otherwise the
      // search starts afresh and, with no room found, can end in 'choosing'.
      void look(coordinator.getPending() && 'wish' in phase ? phase.wish : undefined);
    },
  };
}

export type Hosting = ReturnType<typeof createHosting>;
