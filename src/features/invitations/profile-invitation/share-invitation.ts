import type { AppLocale } from '@orlavo/shared-types/common';
import {
  type CreateProfileInvitationRequest,
  createProfileInvitationRequestSchema,
  createProfileInvitationResponseSchema,
} from '@orlavo/shared-types/invitation';
import { appI18n } from '@/i18n';
import { appInfo } from '@/platform/app-info';
import { copyText } from '@/platform/clipboard';
import { openExternalLink } from '@/platform/external-links';
import { apiPost, buildApiUrl } from '@/services/api';
import { showInfoToast } from '@/store/toast.store';

export const SHARE_CHANNELS = ['whatsapp', 'facebook', 'instagram', 'tiktok'] as const;
export type ShareChannel = (typeof SHARE_CHANNELS)[number];

/** These take no prepared message: the user pastes the link. */
const MANUAL_PASTE_APPS = { facebook: 'fb://', instagram: 'instagram://app', tiktok: 'snssdk1233://' };

const createProfileInvitation = async (request: CreateProfileInvitationRequest) =>
  createProfileInvitationResponseSchema.parse(
    await apiPost(buildApiUrl('/profile-invitations'), createProfileInvitationRequestSchema.parse(request)),
  );

const opens = (url: string) =>
  openExternalLink(url).then(
    () => true,
    () => false,
  );

/** Makes a new invitation, and answers whether its link was handed on. A toast tells the user the rest. */
export async function shareInvitation(channel: ShareChannel, locale: AppLocale): Promise<boolean> {
  const applicationId = appInfo.applicationId ?? undefined;
  const invitation = await createProfileInvitation({ applicationId, locale, region: 'overseas' }).catch(
    () => null,
  );
  if (!invitation) {
    showInfoToast(appI18n.t('home:newHome.profileInvitation.toasts.createFailed'));
    return false;
  }
  const { shareUrl } = invitation;
  if (channel === 'whatsapp' && (await opens(`whatsapp://send?text=${encodeURIComponent(shareUrl)}`)))
    return true;
  if (!(await copyText(shareUrl))) {
    showInfoToast(appI18n.t('home:newHome.profileInvitation.toasts.copyFailed'));
    return false;
  }
  if (channel === 'whatsapp') {
    showInfoToast(appI18n.t('home:newHome.profileInvitation.toasts.platformUnavailable'));
  } else {
    showInfoToast(appI18n.t(`home:newHome.profileInvitation.toasts.copied.${channel}`));
    await opens(MANUAL_PASTE_APPS[channel]);
  }
  return true;
}
