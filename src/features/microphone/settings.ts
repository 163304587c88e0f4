import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { openPermissionSettings } from '@/platform/media/permissions';
import { showInfoToast } from '@/store/toast.store';

/** A browser lets no page open its settings, so the user is told where they are. */
export async function openMicrophoneSettings(): Promise<void> {
  if (!(await openPermissionSettings()))
    showInfoToast(appI18n.t('realtimeCall:status.permissionSettingsByHand'));
}

/** No setting helps against that. */
export const showNoMicrophoneAlert = (): void =>
  showDialog({
    title: appI18n.t('realtimeCall:status.noMicrophoneTitle'),
    message: appI18n.t('realtimeCall:status.noMicrophoneHint'),
    buttons: [{ text: appI18n.t('realtimeCall:invitation.actions.ok') }],
  });
