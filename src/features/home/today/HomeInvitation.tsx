import { useEffect } from 'react';
import { ProfileInvitationShareSheet, useProfileInvitationShare } from '@/features/invitations/public/share';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';

const CHANNEL_NAMES = {
  whatsapp: 'WhatsApp',
  facebook: 'Facebook',
  instagram: 'Instagram',
  tiktok: 'TikTok',
};

/** Loaded when it is asked for, and opens as it is mounted. */
export function HomeInvitation() {
  const { t } = useTranslation('home');
  const locale = useLocaleStore((state) => state.locale);
  const { open, isSheetOpen, isSharing, share, cancel } = useProfileInvitationShare({ locale });
  useEffect(open, [open]);
  return (
    <ProfileInvitationShareSheet
      visible={isSheetOpen}
      disabled={isSharing}
      labels={{ ...CHANNEL_NAMES, shareWith: t('newHome.profileInvitation.shareWith') }}
      onShare={share}
      onCancel={cancel}
    />
  );
}
