/*
 * Answers whether the microphone may be used, asking the system only when the stored status
 * doesn't settle it. The result of a check is written to the room runtime, where the next call
 * reads it first. A blocked permission leads to an alert with a way to the settings.
 */
import {
  openMicrophoneSettings,
  showNoMicrophoneAlert,
} from '@/features/realtime-call/public/microphone-settings';
import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { getMediaPermission, requestMediaPermission } from '@/platform/media/permissions';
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
        // Without this reset the stored `settingsRequired` would bring up the alert again on
        // return, and a permission granted in the settings would never be noticed.
        onPress: () => {
          setVoiceRoomMicrophonePermissionStatus('unknown');
          void openMicrophoneSettings();
        },
      },
    ],
  });
}

/**
 * Asks the system only if permission isn't held yet. A plain refusal is stored as `unknown`, so
 * the next attempt may ask again.
 */
async function check(): Promise<boolean> {
  const isHeld = (await getMediaPermission('microphone')) === 'granted';
  const permission = isHeld ? 'granted' : await requestMediaPermission('microphone');
  const isBlocked = permission === 'blocked';
  setVoiceRoomMicrophonePermissionStatus(
    permission === 'granted' ? 'granted' : isBlocked ? 'settingsRequired' : 'unknown',
  );
  // Whoever refuses in the system's own dialog needs no second one.
  if (isBlocked) showPermissionAlert();
  if (permission === 'unavailable') showNoMicrophoneAlert();
  return permission === 'granted';
}

/**
 * The check under way, shared by concurrent callers and cleared even if it fails.
 */
let running: Promise<boolean> | null = null;

/** Whether the user may speak. Taps meanwhile get the same answer, and the user one dialog. */
export async function ensureVoiceRoomMicrophonePermission(): Promise<boolean> {
  const { microphonePermissionStatus } = useVoiceRoomRuntimeStore.getState();
  if (microphonePermissionStatus === 'granted') return true;
  if (microphonePermissionStatus === 'settingsRequired') {
    showPermissionAlert();
    return false;
  }
  running ??= check().finally(() => {
    running = null;
  });
  return running;
}
