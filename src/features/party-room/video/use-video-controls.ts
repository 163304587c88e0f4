/*
 * Gives the host's buttons and beauty sliders their calls to the media service. The toggles send
 * the opposite of the store value from the last render. Beauty takes two steps: tryBeauty only
 * applies a change, while keepBeauty applies it, puts it into the store and then saves it as the
 * preference.
 */
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { writeVideoRoomBeautyPreference } from '../media/beauty/beauty-preference';
import type { VideoRoomBeautyUpdate } from '../media/beauty/beauty-state';
import { videoRoomRtcService } from '../media/drivers';
import { setVideoRoomBeautyState, useVideoRoomMediaStore } from '../media/video-room-media.store';
import { logVoiceRoomError } from '../runtime/log';

/** The host's camera, microphone and beauty. */
export function useVideoControls() {
  const { t } = useTranslation('party');
  const cameraEnabled = useVideoRoomMediaStore((state) => state.cameraEnabled);
  const microphoneMuted = useVideoRoomMediaStore((state) => state.microphoneMuted);

  // Makes a press handler out of an action. If act throws, the error is logged under a name such
  // as video-room:camera:failure and the user sees a toast.
  const attempt = (event: string, act: () => unknown) => () => {
    try {
      act();
    } catch (error) {
      logVoiceRoomError(`video-room:${event}:failure`, error);
      showErrorToast(t('videoRoom.errors.device'));
    }
  };

  return {
    cameraEnabled,
    microphoneMuted,
    onToggleCamera: attempt('camera', () => videoRoomRtcService.setCameraEnabled(!cameraEnabled)),
    onToggleMicrophone: attempt('microphone', () => videoRoomRtcService.setMicrophoneMuted(!microphoneMuted)),
    onSwitchCamera: attempt('switch-camera', () => videoRoomRtcService.switchCamera()),
  };
}

/** Shows a change at once. */
export const tryBeauty = (update: VideoRoomBeautyUpdate): void =>
  void videoRoomRtcService.updateBeauty(update);

/** Answers whether it has taken effect. Then it stays, also for the next room. */
export function keepBeauty(update: VideoRoomBeautyUpdate): boolean {
  // Must come first: a refused change reaches neither the store nor the saved preference.
  if (!videoRoomRtcService.updateBeauty(update)) return false;
  setVideoRoomBeautyState(update.state);
  writeVideoRoomBeautyPreference(update.state);
  return true;
}
