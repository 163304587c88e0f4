/*
 * Wraps one RTC engine at a time for the test session. A join builds the engine, sets it up and
 * enters the channel; joining the same channel again keeps the engine and only swaps the handlers
 * and the token. Camera, microphone and beauty calls reach the engine only for a broadcaster, and
 * otherwise do nothing.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { createRtcEngine } from '@/platform/rtc-engine';
import type { BeautyOptions, RtcEngine, RtcEventHandler } from '@/platform/rtc-engine/types';

interface SpikeHandlers {
  onConnectionStateChanged(state: number): void;
  onError(text: string): void;
  onFirstRemoteVideoFrame(uid: number): void;
  onLocalVideoStateChanged(state: number, reason: number): void;
  onRemoteVideoStateChanged(uid: number, state: number, reason: number): void;
}

interface Session {
  engine: RtcEngine;
  events: RtcEventHandler;
  key: string;
  token: string;
  isBroadcaster: boolean;
}

/** A video room's engine by itself, without what a real room checks and recovers. */
function createVideoRoomSpikeRtcService(createEngine: () => RtcEngine = createRtcEngine) {
  let session: Session | null = null;
  // Kept apart from the registered events, which look handlers up at each call. That way a
  // repeated join can replace them without registering again.
  let handlers: Partial<SpikeHandlers> = {};

  const asBroadcaster = () => (session?.isBroadcaster ? session.engine : null);

  function renewToken(token: string) {
    if (!session || session.token === token) return;
    session.token = token;
    session.engine.renewToken(token);
  }

  // Session and handlers are cleared before the engine is touched, so a late event reaches nobody
  // and a second call returns at once. The release comes last, since the other steps still need
  // the engine.
  function leave() {
    if (!session) return;
    const { engine, events, isBroadcaster } = session;
    session = null;
    handlers = {};
    if (isBroadcaster) engine.stopPreview();
    engine.leaveChannel();
    engine.unregisterEventHandler(events);
    engine.release();
  }

  function join(envelope: VoiceRoomJoinEnvelope, next: SpikeHandlers) {
    const { appId, selfRtcUid, rtcToken: token, rtcRole, snapshot } = envelope;
    const { channelName } = snapshot.room;
    // The token is left out because it can be renewed within a session. JSON keeps the parts
    // apart, where plain joining would make "a" + "bc" equal "ab" + "c".
    const key = JSON.stringify([appId, channelName, selfRtcUid]);
    if (session?.key === key) {
      handlers = next;
      return renewToken(token);
    }
    leave();
    const events: RtcEventHandler = {
      onConnectionStateChanged: (_, state) => handlers.onConnectionStateChanged?.(state),
      onError: (code, message) => handlers.onError?.(`${code}: ${message}`),
      onFirstRemoteVideoFrame: (_, uid) => handlers.onFirstRemoteVideoFrame?.(uid),
      onLocalVideoStateChanged: (state, reason) => handlers.onLocalVideoStateChanged?.(state, reason),
      onRemoteVideoStateChanged: (_, uid, state, reason) =>
        handlers.onRemoteVideoStateChanged?.(uid, state, reason),
    };
    const engine = createEngine();
    // Stored before the setup steps, so that if one of them throws, leave() finds the engine and
    // releases it.
    session = { engine, events, key, token, isBroadcaster: rtcRole === 'broadcaster' };
    handlers = next;
    try {
      engine.initialize({ appId });
      engine.enableAudio();
      engine.enableVideo();
      // Registered before joinChannel, so the first connection events aren't missed.
      engine.registerEventHandler(events);
      if (session.isBroadcaster) engine.startPreview();
      engine.joinChannel(token, channelName, selfRtcUid, { clientRole: rtcRole });
    } catch (error) {
      leave();
      throw error;
    }
  }

  return {
    join,
    renewToken,
    leave,
    setCameraMuted: (isMuted: boolean) => void asBroadcaster()?.muteLocalVideoStream(isMuted),
    setMicrophoneMuted: (isMuted: boolean) => void asBroadcaster()?.muteLocalAudioStream(isMuted),
    switchCamera: () => void asBroadcaster()?.switchCamera(),
    // Passes on the engine's result code, or undefined when there is no broadcasting session.
    setBeautyEffect: (isOn: boolean, options: BeautyOptions) =>
      asBroadcaster()?.setBeautyEffectOptions(isOn, options),
  };
}

export const videoRoomSpikeRtcService = createVideoRoomSpikeRtcService();
