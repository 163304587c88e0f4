/*
 * Returns a function that makes a link, copies it and shows a toast for how it went.
 */
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { showErrorToast, showInviteCopiedToast } from '@/store/toast.store';

/** Puts an invitation on the clipboard. */
export function useRoomLink() {
  const { t } = useTranslation('party');
  return async (createLink: () => string): Promise<void> => {
    // Stays null if createLink throws, so a link that can't be made and a copy that fails end in
    // the same error toast.
    let link: string | null = null;
    try {
      link = createLink();
    } catch (error) {
      console.warn('[voice-room] no invite link', error);
    }
    if (link && (await copyText(link))) showInviteCopiedToast();
    else showErrorToast(t('voiceRoom.errors.copyInvite'));
  };
}
