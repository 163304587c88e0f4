/*
 * Carries the audio of one call over an SDK that is loaded when a call is joined. joinCall moves
 * the phase from idle through preparing and joining to joined, and listens for events before it
 * sends "join". After each await the code compares the phase object or the room's subscription by
 * identity, to see whether its room is still the current one. Leaves are chained in leavePromise,
 * which the next join awaits. Mute and suspension are kept in the store and sent once the room is
 * joined.
 */
import { createStore } from 'zustand/vanilla';
import {
  startVoiceRoomForegroundService,
  stopVoiceRoomForegroundService,
} from '@/platform/foreground-service/voice-room';
import { createRoomEventHandler } from './room-events';
import type { RtcCallbacks, RtcJoinRequest, RtcKit } from './types';

const ROOM_TITLE = 'ORLAVO 1v1 voice call';

const loadKit = () => import('@/features/live-kit/bridge/communication');
const ignore = () => {};
/**
 * A promise can reject with anything, so a failure that isn't an Error is replaced by one carrying
 * the given code.
 */
const asError = (failure: unknown, code: string) => (failure instanceof Error ? failure : new Error(code));

interface Room {
  name: 'joining' | 'joined';
  sdk: RtcKit;
  /** No two rooms have the same. */
  subscription: { remove(): void };
  callbacks: RtcCallbacks;
  credentials: RtcJoinRequest['credentials'];
}

/** "preparing" waits for the last room's end, and for the SDK. */
type Phase = { name: 'idle' | 'preparing' } | Room;

interface RtcState {
  phase: Phase;
  muted: boolean;
  suspended: boolean;
}

const isInRoom = (phase: Phase): phase is Room => 'subscription' in phase;

/** The sound of one call. It has no timers and asks the server nothing. */
export class TencentRtcService {
  private readonly store = createStore<RtcState>(() => ({
    phase: { name: 'idle' },
    muted: false,
    suspended: false,
  }));
  private leavePromise: Promise<void> = Promise.resolve();
  /** Also of a room that has been left before the SDK has answered. */
  private joinPromise: Promise<unknown> | null = null;

  constructor(private readonly loadSDK: () => Promise<RtcKit> = loadKit) {}

  async joinCall(request: RtcJoinRequest, callbacks: RtcCallbacks): Promise<'join_success'> {
    // joinPromise is checked as well, because a room that was left early is gone from the phase
    // while the SDK is still joining it.
    if (isInRoom(this.phase) || this.joinPromise) throw new Error('RTC_MEDIA_BUSY');
    const preparing = this.go({ name: 'preparing' });
    await this.leavePromise;
    const sdk = await this.loadSDK();
    // Compared by identity: a leaveCall during the awaits has put a new idle object in place, and
    // a second joinCall a new preparing one. Either cancels this join.
    if (this.phase !== preparing) throw new Error('RTC_JOIN_CANCELLED');

    const { credentials, channelName: roomId } = request;
    const isHere = () => this.isIn(subscription);
    const handle = createRoomEventHandler(request, callbacks, isHere);
    const subscription = sdk.subscribeCommunication((event) => {
      if (event.type !== 'rtc' || !isHere()) return;
      // Comes before the handler, so the phase is idle when the callbacks hear of it, and a
      // leaveCall made from there sends nothing for a room that has already ended.
      if (event.name === 'left') this.letGo();
      handle(event);
    });
    const room: Room = { name: 'joining', sdk, subscription, callbacks, credentials };
    // Set before "join" is sent, so that events and a leaveCall during the join find this room.
    this.go(room);

    const { sdkAppId, userId, userSig } = credentials;
    try {
      this.joinPromise = sdk.callCommunicationAPI('join', { sdkAppId, userId, userSig, roomId });
      await this.joinPromise;
    } catch (error) {
      // If the room was left in the meantime, letGo has already removed the subscription and set
      // the phase.
      if (isHere()) {
        subscription.remove();
        this.go({ name: 'idle' });
      }
      throw error;
    } finally {
      this.joinPromise = null;
    }
    // The SDK has joined, but leaveCall came first and sends the "leave" itself. The caller only
    // learns that the join was cancelled.
    if (!isHere()) throw new Error('RTC_JOIN_CANCELLED');

    this.go({ ...room, name: 'joined' });
    // Must follow the change to 'joined', since command drops whatever comes earlier. This is how
    // a mute chosen before the join takes effect.
    this.sendAudioState();
    startVoiceRoomForegroundService({ roomTitle: ROOM_TITLE, microphoneActive: true }).catch(ignore);
    return 'join_success';
  }

  setMuted(muted: boolean): void {
    this.store.setState({ muted });
    this.sendAudioState();
  }

  setAudioSuspended(suspended: boolean): void {
    this.store.setState({ suspended });
    this.sendAudioState();
  }

  /** Unlike the other two, this choice isn't kept for a later join. */
  setSpeakerEnabled(enabled: boolean): void {
    this.command('speaker', { enabled });
  }

  renewToken(userSig: string): boolean {
    const { phase } = this;
    if (!isInRoom(phase) || !userSig.trim()) return false;
    // The new phase keeps the same subscription, by which isIn still recognises the room.
    this.go({ ...phase, credentials: { ...phase.credentials, userSig } });
    return true;
  }

  /** Returns at once. "leave" is sent when the join that it undoes has succeeded. */
  leaveCall(): void {
    const { phase, joinPromise } = this;
    const left = this.letGo();
    if (!isInRoom(phase)) return;
    // Turns the outcome into true or false, so a failed join skips "leave" without breaking the
    // chain. With no join in flight, null resolves to true.
    const hasJoined = Promise.resolve(joinPromise).then(
      () => true,
      () => false,
    );
    this.leavePromise = this.leavePromise.then(async () => {
      if (await hasJoined) await phase.sdk.callCommunicationAPI('leave');
    });
    this.leavePromise.catch((failure) => {
      // The idle object from this very leave must still be in place. Once another join has begun,
      // an old room's failure is no longer reported as fatal.
      if (this.phase === left)
        phase.callbacks.onConnectionError?.(asError(failure, 'RTC_LEAVE_FAILED'), { fatal: true });
    });
  }

  dispose(): void {
    this.leaveCall();
  }

  private get phase() {
    return this.store.getState().phase;
  }

  private go(phase: Phase) {
    this.store.setState({ phase });
    return phase;
  }

  private isIn(subscription: Room['subscription']) {
    const { phase } = this;
    return isInRoom(phase) && phase.subscription === subscription;
  }

  private letGo() {
    const { phase } = this;
    if (isInRoom(phase)) {
      phase.subscription.remove();
      stopVoiceRoomForegroundService().catch(ignore);
    }
    return this.go({ name: 'idle' });
  }

  private sendAudioState() {
    const { suspended, muted } = this.store.getState();
    this.command('suspendAudio', { suspended, muted });
  }

  private command(name: string, params: object) {
    const { phase } = this;
    // Before 'joined' the command is dropped without an error. Mute and suspension survive in the
    // store, the speaker choice doesn't.
    if (phase.name !== 'joined') return;
    phase.sdk.callCommunicationAPI(name, params).catch((failure) => {
      // By the time the command fails, the room may have been left, and then its callbacks aren't
      // called any more.
      if (this.isIn(phase.subscription))
        phase.callbacks.onConnectionError?.(asError(failure, 'RTC_AUDIO_UPDATE_FAILED'), { fatal: false });
    });
  }
}
