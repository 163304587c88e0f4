import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { type BroadcastChoices, createBroadcastChoices, EVERYTHING_ON } from './broadcast-choices';
import type { VideoEngine } from './video-engine';
import { setVideoRoomCameraEnabled, setVideoRoomMicrophoneMuted } from './video-room-media.store';

/** What of a video room's host goes out. */
export function createVideoSwitches(getBroadcaster: () => VideoEngine | null) {
  const choices = createBroadcastChoices();
  let switches: BroadcastChoices = EVERYTHING_ON;
  let isAppActive = true;

  /** Tells the engine, as far as it doesn't know. In the background no picture goes out. */
  function apply(next: BroadcastChoices, isActive = isAppActive) {
    const broadcaster = getBroadcaster();
    if (!broadcaster) return;
    const { call, sentMutes } = broadcaster;
    const isVideoMuted = !next.isCameraOn || !isActive;
    if (next.isMicrophoneMuted !== sentMutes.audio) call('muteLocalAudioStream', next.isMicrophoneMuted);
    sentMutes.audio = next.isMicrophoneMuted;
    if (isVideoMuted !== sentMutes.video) call('muteLocalVideoStream', isVideoMuted);
    sentMutes.video = isVideoMuted;
  }

  function show(next: BroadcastChoices) {
    switches = next;
    setVideoRoomCameraEnabled(next.isCameraOn);
    setVideoRoomMicrophoneMuted(next.isMicrophoneMuted);
  }

  return {
    isMicrophoneMuted: () => switches.isMicrophoneMuted,

    /** Takes what the user's role in the room begins with. */
    begin(envelope: VoiceRoomJoinEnvelope): void {
      const next =
        envelope.rtcRole === 'broadcaster'
          ? choices.of(envelope)
          : { isCameraOn: false, isMicrophoneMuted: true };
      apply(next);
      show(next);
    },

    beginPreview: () => show(EVERYTHING_ON),

    /** Answers whether anything has changed. */
    change(choice: Partial<BroadcastChoices>): boolean {
      const next = { ...switches, ...choice };
      if (!getBroadcaster() || areSemanticValuesEqual(next, switches)) return false;
      apply(next);
      show(next);
      choices.remember(choice);
      return true;
    },

    setAppActive(isActive: boolean): void {
      if (isActive === isAppActive) return;
      apply(switches, isActive);
      isAppActive = isActive;
    },

    /** For the next engine. The media store is reset by itself. */
    reset(): void {
      switches = EVERYTHING_ON;
    },
  };
}
