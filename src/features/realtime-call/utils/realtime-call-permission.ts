/*
 * Asks for the microphone and turns a refusal into an error with a fixed message, by which it is
 * told from other failures. The prompting variant catches that error, offers a way to the settings
 * in a dialog, and answers with a boolean.
 */
import { getErrorMessage } from '@/core/failure';
import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { openPermissionSettings, requestMediaPermission } from '@/platform/media/permissions';
import { showInfoToast } from '@/store/toast.store';

interface PermissionPromptTexts {
  title: string;
  body: string;
  cancel: string;
  openSettings: string;
}

export const REALTIME_CALL_MICROPHONE_PERMISSION_ERROR_MESSAGE =
  'Microphone permission is required for realtime voice calls.';

/**
 * Whitespace around the message is ignored, and null or undefined gives false.
 */
export const isRealtimeCallMicrophonePermissionErrorMessage = (message?: string | null): boolean =>
  message?.trim() === REALTIME_CALL_MICROPHONE_PERMISSION_ERROR_MESSAGE;

/**
 * A function, so the texts are looked up when the dialog is shown and follow the language in force
 * then.
 */
const usualPromptTexts = (): PermissionPromptTexts => ({
  title: appI18n.t('realtimeCall:status.permissionSettingsTitle'),
  body: appI18n.t('realtimeCall:status.permissionSettingsHint'),
  cancel: appI18n.t('realtimeCall:invitation.actions.cancel'),
  openSettings: appI18n.t('realtimeCall:actions.openSettings'),
});

export async function ensureRealtimeCallMicrophonePermission(): Promise<void> {
  if ((await requestMediaPermission('microphone')) !== 'granted')
    throw new Error(REALTIME_CALL_MICROPHONE_PERMISSION_ERROR_MESSAGE);
}

/** A browser lets no page open its settings, so the user is told where they are. */
export async function openMicrophoneSettings(): Promise<void> {
  if (!(await openPermissionSettings()))
    showInfoToast(appI18n.t('realtimeCall:status.permissionSettingsByHand'));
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
    // Only a refusal becomes false; a failure of the request itself goes on to the caller.
    if (!isRealtimeCallMicrophonePermissionErrorMessage(getErrorMessage(error))) throw error;
    showRealtimeCallMicrophonePermissionAlert(texts);
    // Returned as soon as the dialog is asked for, without waiting for a choice, so a caller has
    // to ask again after a visit to the settings.
    return false;
  }
}
