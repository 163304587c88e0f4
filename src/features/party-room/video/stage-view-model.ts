/*
 * Reduces engine, role and host data to a single stage state through early returns, where the
 * first match wins; their order is therefore the rule itself.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';

interface StageInput {
  cameraEnabled: boolean;
  engineReady: boolean;
  lastError: string | null;
  remoteCameraOff: boolean;
  remotePresence: 'unknown' | 'online' | 'offline';
  remoteVideoUid: number | null;
  role?: VoiceRoomJoinEnvelope['rtcRole'];
}

export interface VideoRoomStageViewModel {
  state: 'error' | 'loading' | 'video' | 'camera-off' | 'offline';
  /** Whose picture to show: 0 for the own camera. */
  canvasUid: number | null;
  /**
   * Null together with canvasUid in every state but 'video'.
   */
  videoSource: 'local' | 'remote' | null;
}

const without = (state: VideoRoomStageViewModel['state']): VideoRoomStageViewModel => ({
  state,
  canvasUid: null,
  videoSource: null,
});

export function createVideoRoomStageViewModel(input: StageInput): VideoRoomStageViewModel {
  // An error made only of blanks is trimmed to nothing and does not count.
  if (input.lastError?.trim()) return without('error');
  if (!input.engineReady) return without('loading');
  // Broadcasters are done here, so the host's presence never affects their own picture.
  if (input.role === 'broadcaster') {
    return input.cameraEnabled
      ? { state: 'video', canvasUid: 0, videoSource: 'local' }
      : without('camera-off');
  }
  if (input.remotePresence === 'offline') return without('offline');
  if (input.remotePresence !== 'online') return without('loading');
  if (input.remoteCameraOff) return without('camera-off');
  // The host can be online before a uid is known.
  return input.remoteVideoUid === null
    ? without('loading')
    : { state: 'video', canvasUid: input.remoteVideoUid, videoSource: 'remote' };
}
