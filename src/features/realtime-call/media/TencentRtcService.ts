import {
  startVoiceRoomForegroundService,
  stopVoiceRoomForegroundService,
} from '@/platform/foreground-service/voice-room';
import { createRoomEventHandler } from './room-events';
import type { RtcCallbacks, RtcJoinRequest, RtcKit } from './types';

const ROOM_TITLE = 'ORLAVO 1v1 voice call';

const loadKit = () => import('@/features/live-kit/public/communication');
const ignore = () => {};
const asError = (failure: unknown, code: string) => (failure instanceof Error ? failure : new Error(code));

/** The sound of one call. It has no timers and asks the server nothing. */
export class TencentRtcService {
  private sdk: RtcKit | null = null;
  private subscription: { remove(): void } | null = null;
  /** Rises with every join, leave and exit. What was begun under another is void. */
  private generation = 0;
  private active = false;
  private muted = false;
  private suspended = false;
  private callbacks: RtcCallbacks = {};
  private credentials: RtcJoinRequest['credentials'] | null = null;
  private leavePromise: Promise<void> = Promise.resolve();
  private joinPromise: Promise<unknown> | null = null;

  constructor(private readonly loadSDK: () => Promise<RtcKit> = loadKit) {}

  async joinCall(request: RtcJoinRequest, callbacks: RtcCallbacks): Promise<'join_success'> {
    if (this.subscription || this.joinPromise) throw new Error('RTC_MEDIA_BUSY');
    const generation = ++this.generation;
    const isCurrent = () => this.generation === generation;
    await this.leavePromise;
    const sdk = await this.loadSDK();
    if (!isCurrent()) throw new Error('RTC_JOIN_CANCELLED');

    this.sdk = sdk;
    this.callbacks = callbacks;
    this.credentials = request.credentials;
    const handle = createRoomEventHandler(request, callbacks, isCurrent);
    this.subscription = sdk.subscribeCommunication((event) => {
      if (event.type !== 'rtc' || !isCurrent()) return;
      if (event.name === 'left') {
        this.credentials = null;
        this.letGo();
      }
      handle(event);
    });

    const { sdkAppId, userId, userSig } = request.credentials;
    try {
      const roomId = request.channelName;
      this.joinPromise = sdk.callCommunicationAPI('join', { sdkAppId, userId, userSig, roomId });
      await this.joinPromise;
    } catch (error) {
      if (isCurrent()) this.stopListening();
      throw error;
    } finally {
      this.joinPromise = null;
    }
    if (!isCurrent()) throw new Error('RTC_JOIN_CANCELLED');

    this.active = true;
    this.sendAudioState();
    startVoiceRoomForegroundService({ roomTitle: ROOM_TITLE, microphoneActive: true }).catch(ignore);
    return 'join_success';
  }

  setMuted(muted: boolean): void {
    this.muted = muted;
    this.sendAudioState();
  }

  setAudioSuspended(suspended: boolean): void {
    this.suspended = suspended;
    this.sendAudioState();
  }

  /** Unlike the other two, this choice isn't kept for a later join. */
  setSpeakerEnabled(enabled: boolean): void {
    this.command('speaker', { enabled });
  }

  renewToken(userSig: string): boolean {
    if (!this.credentials || !userSig.trim()) return false;
    this.credentials = { ...this.credentials, userSig };
    return true;
  }

  /** Returns at once. "leave" is sent when the join that it undoes has succeeded. */
  leaveCall(): void {
    const { sdk, callbacks, joinPromise } = this;
    if (!sdk || !this.subscription) {
      this.generation++;
      return;
    }
    const generation = this.letGo();
    const hasJoined = Promise.resolve(joinPromise).then(
      () => true,
      () => false,
    );
    this.leavePromise = this.leavePromise.then(async () => {
      if (await hasJoined) await sdk.callCommunicationAPI('leave');
    });
    this.leavePromise.catch((failure) => {
      if (this.generation === generation)
        callbacks.onConnectionError?.(asError(failure, 'RTC_LEAVE_FAILED'), { fatal: true });
    });
  }

  dispose(): void {
    this.leaveCall();
    this.callbacks = {};
    this.credentials = null;
  }

  private letGo() {
    this.active = false;
    this.stopListening();
    stopVoiceRoomForegroundService().catch(ignore);
    return ++this.generation;
  }

  private stopListening() {
    this.subscription?.remove();
    this.subscription = null;
  }

  private sendAudioState() {
    this.command('suspendAudio', { suspended: this.suspended, muted: this.muted });
  }

  private command(name: string, params: object) {
    if (!this.active) return;
    const { generation } = this;
    this.sdk?.callCommunicationAPI(name, params).catch((failure) => {
      if (this.generation === generation)
        this.callbacks.onConnectionError?.(asError(failure, 'RTC_AUDIO_UPDATE_FAILED'), { fatal: false });
    });
  }
}
