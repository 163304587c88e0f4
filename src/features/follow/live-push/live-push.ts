/*
 * Handles the preference for reminders when somebody goes live. It can be changed by the mutation
 * behind the switch or by the dialog that follows a first follow. Both send through
 * `setLivePushPreference` and write to the cache through `syncLivePushPreference`.
 */
import { appI18n } from '@/i18n';
import { appInfo } from '@/platform/app-info';
import { showDialog } from '@/platform/dialogs';
import type { AuthGeneration } from '@/services/auth/create-auth-generations';
import { setLivePushPreference } from '../graph/follow.service';
import { syncLivePushPreference } from '../graph/follow-caches';
import { useFencedMutation } from '../graph/use-fenced-mutation';

/** Only this build asks, host by host, whether the start of a live stream may be pushed. */
export const isHuaweiLivePushPackage = () => appInfo.applicationId === 'tech.orlavo.app';

/**
 * The cache takes its values from the server's answer, not from the request.
 */
export const useLivePushPreference = () =>
  useFencedMutation(
    ({ targetUserId, enabled }: { targetUserId: string; enabled: boolean }) =>
      setLivePushPreference(targetUserId, enabled),
    { onSuccess: ({ targetUserId, enabled }) => syncLivePushPreference(targetUserId, enabled) },
  );

export function showLivePushFailure() {
  showDialog({
    title: appI18n.t('follow:livePush.errorTitle'),
    message: appI18n.t('follow:livePush.errorBody'),
    buttons: [{ text: appI18n.t('follow:actions.ok') }],
  });
}

/**
 * Takes the generation of the follow that led here, because the dialog can outlive that sign-in.
 */
export function offerLivePush(targetUserId: string, generation: AuthGeneration) {
  async function enable() {
    // The button may be pressed long after the dialog opened; by then somebody else may be signed
    // in, and nothing may be sent for them.
    if (!generation.isCurrent()) return;
    try {
      await setLivePushPreference(targetUserId, true);
      // Checked again, since the user can also change during the request. The cache would then be
      // the next user's.
      if (generation.isCurrent()) syncLivePushPreference(targetUserId, true);
    } catch {
      // A failure that belongs to a former user isn't shown to the present one.
      if (generation.isCurrent()) showLivePushFailure();
    }
  }

  showDialog({
    title: appI18n.t('follow:livePush.promptTitle'),
    message: appI18n.t('follow:livePush.promptBody'),
    buttons: [
      { text: appI18n.t('follow:livePush.notNow'), style: 'cancel' },
      { text: appI18n.t('follow:livePush.enable'), onPress: enable },
    ],
  });
}
