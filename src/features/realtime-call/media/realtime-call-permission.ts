import { getErrorMessage } from '@/core/failure';
import { openMicrophoneSettings, showNoMicrophoneAlert } from '@/features/microphone/public/settings';
import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { hasCallSdk, requestMediaPermission } from '@/platform/media/permissions';
import { showInfoToast } from '@/store/toast.store';

interface PermissionPromptTexts {
  title: string;
  body: string;
  cancel: string;
  openSettings: string;
}

export const REALTIME_CALL_MICROPHONE_PERMISSION_ERROR_MESSAGE =
  'Microphone permission is required for realtime voice calls.';

const NO_MICROPHONE_ERROR_MESSAGE = 'Realtime voice calls need a microphone that can be opened.';
const NO_CALLS_ERROR_MESSAGE = 'This phone has nothing that carries voice calls.';

/** Refused by the user, not there to be opened, or of no use on this phone. */
export type MicrophoneFailure = 'microphone' | 'noMicrophone' | 'noCalls';

const FAILURES = new Map<string, MicrophoneFailure>([
  [REALTIME_CALL_MICROPHONE_PERMISSION_ERROR_MESSAGE, 'microphone'],
  [NO_MICROPHONE_ERROR_MESSAGE, 'noMicrophone'],
  [NO_CALLS_ERROR_MESSAGE, 'noCalls'],
]);

export const readMicrophoneFailure = (error: unknown): MicrophoneFailure | undefined =>
  FAILURES.get(getErrorMessage(error).trim());

const usualPromptTexts = (): PermissionPromptTexts => ({
  title: appI18n.t('realtimeCall:status.permissionSettingsTitle'),
  body: appI18n.t('realtimeCall:status.permissionSettingsHint'),
  cancel: appI18n.t('realtimeCall:invitation.actions.cancel'),
  openSettings: appI18n.t('realtimeCall:actions.openSettings'),
});

export async function ensureRealtimeCallMicrophonePermission(): Promise<void> {
  if (!hasCallSdk()) throw new Error(NO_CALLS_ERROR_MESSAGE);
  const permission = await requestMediaPermission('microphone');
  if (permission === 'unavailable') throw new Error(NO_MICROPHONE_ERROR_MESSAGE);
  if (permission !== 'granted') throw new Error(REALTIME_CALL_MICROPHONE_PERMISSION_ERROR_MESSAGE);
}

export function showRealtimeCallMicrophonePermissionAlert(texts = usualPromptTexts()): void {
  showDialog({
    title: texts.title,
    message: texts.body,
    buttons: [
      { text: texts.cancel, style: 'cancel' },
      { text: texts.openSettings, onPress: openMicrophoneSettings },
    ],
  });
}

export async function ensureRealtimeCallMicrophonePermissionWithPrompt(
  texts?: PermissionPromptTexts,
): Promise<boolean> {
  try {
    await ensureRealtimeCallMicrophonePermission();
    return true;
  } catch (error) {
    const failure = readMicrophoneFailure(error);
    if (!failure) throw error;
    if (failure === 'noCalls') showInfoToast(appI18n.t('realtimeCall:status.noCalls'));
    else if (failure === 'noMicrophone') showNoMicrophoneAlert();
    else showRealtimeCallMicrophonePermissionAlert(texts);
    return false;
  }
}
