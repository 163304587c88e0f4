import { useEffect } from 'react';
import {
  ProfileInvitationShareSheet,
  SHARE_CHANNEL_NAMES,
  useProfileInvitationShare,
} from '@/features/invitations/public/share';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';

/** Loaded when it is asked for, and opens as it is mounted. */
export function HomeInvitation() {
  const { t } = useTranslation('home');
  const locale = useLocaleStore((state) => state.locale);
  const { open, isSheetOpen, isSharing, share, cancel } = useProfileInvitationShare({ locale });
  useEffect(() => void open(), [open]);
  return (
    <ProfileInvitationShareSheet
      visible={isSheetOpen}
      disabled={isSharing}
      labels={{ ...SHARE_CHANNEL_NAMES, shareWith: t('newHome.profileInvitation.shareWith') }}
      onShare={share}
      onCancel={cancel}
    />
  );
}
