import { openMicrophoneSettings, showNoMicrophoneAlert } from '@/features/microphone/public/settings';
import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import type { MediaPermission } from '@/platform/media';
import { getRoomPermission, requestRoomPermission } from '@/platform/media/permissions';
import { setVoiceRoomMicrophonePermissionStatus } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';

function showPermissionAlert() {
  showDialog({
    title: appI18n.t('party:voiceRoom.permission.microphoneTitle'),
    message: appI18n.t('party:voiceRoom.permission.microphoneBody'),
    buttons: [
      { text: appI18n.t('party:voiceRoom.permission.cancel'), style: 'cancel' },
      {
        text: appI18n.t('party:voiceRoom.permission.openSettings'),
        onPress: () => {
          setVoiceRoomMicrophonePermissionStatus('unknown');
          void openMicrophoneSettings();
        },
      },
    ],
  });
}

async function findPermission(): Promise<MediaPermission> {
  // Also after a refusal for good: the user may have allowed it in the settings since.
  if ((await getRoomPermission('microphone')) === 'granted') return 'granted';
  const isRefused = useVoiceRoomRuntimeStore.getState().microphonePermissionStatus === 'settingsRequired';
  return isRefused ? 'blocked' : requestRoomPermission('microphone');
}

async function check(): Promise<boolean> {
  const permission = await findPermission();
  const isBlocked = permission === 'blocked';
  setVoiceRoomMicrophonePermissionStatus(
    permission === 'granted' ? 'granted' : isBlocked ? 'settingsRequired' : 'unknown',
  );
  // Whoever refuses in the system's own dialog needs no second one.
  if (isBlocked) showPermissionAlert();
  if (permission === 'unavailable') showNoMicrophoneAlert();
  return permission === 'granted';
}

let running: Promise<boolean> | null = null;

/** Whether the user may speak. Taps meanwhile get the same answer, and the user one dialog. */
export async function ensureVoiceRoomMicrophonePermission(): Promise<boolean> {
  if (useVoiceRoomRuntimeStore.getState().microphonePermissionStatus === 'granted') return true;
  running ??= check().finally(() => {
    running = null;
  });
  return running;
}
