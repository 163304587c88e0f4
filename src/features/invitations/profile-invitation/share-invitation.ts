/*
 * Creates a profile invitation and hands its link to the chosen channel. WhatsApp gets the link
 * inside a message and falls back to the clipboard if it doesn't open; the other channels start
 * with the clipboard and then open their app. A false answer means that creating or copying
 * failed.
 */
import { SUPPORTED_LOCALES } from '@orlavo/shared-types/locales';
import type { CreateProfileInvitationRequest } from '@orlavo/shared-types/profile-invitation';
import { appI18n } from '@/i18n';
import { appInfo } from '@/platform/app-info';
import { copyText } from '@/platform/clipboard';
import { showInfoToast } from '@/store/toast.store';
import { openApp, type ShareChannel, whatsAppMessageUrl } from '../share/share-channels';
import { createProfileInvitation } from './profile-invitation.service';

/** These take no prepared message: the user pastes the link. */
const MANUAL_PASTE_APPS = { facebook: 'fb://', instagram: 'instagram://app', tiktok: 'snssdk1233://' };

/**
 * TypeScript infers a type guard from this comparison, which is what lets MANUAL_PASTE_APPS be
 * indexed without a whatsapp entry.
 */
const isManualPasteChannel = (channel: ShareChannel) => channel !== 'whatsapp';

/**
 * Script and region decide for Chinese, so "zh-Hant-HK" gives zh-TW. Other tags match by prefix:
 * "ms-MY" gives ms, and a tag without a match gives en.
 */
export function normalizeInvitationLocale(tag: string): CreateProfileInvitationRequest['locale'] {
  const language = tag.trim().toLowerCase();
  if (language === 'zh-tw' || language.startsWith('zh-hant')) return 'zh-TW';
  if (language === 'zh' || language === 'zh-cn' || language.startsWith('zh-hans')) return 'zh-CN';
  return SUPPORTED_LOCALES.find((code) => language.startsWith(code)) ?? 'en';
}

/** Makes a new invitation, and answers whether its link was handed on. A toast tells the user the rest. */
export async function shareInvitation(channel: ShareChannel, languageTag: string): Promise<boolean> {
  const invitation = await createProfileInvitation({
    applicationId: appInfo.applicationId ?? undefined,
    locale: normalizeInvitationLocale(languageTag),
    region: 'overseas',
  }).catch(() => null);
  if (!invitation) {
    showInfoToast(appI18n.t('home:newHome.profileInvitation.toasts.createFailed'));
    return false;
  }
  const { shareUrl } = invitation;
  if (!isManualPasteChannel(channel) && (await openApp(whatsAppMessageUrl(shareUrl)))) return true;
  if (!(await copyText(shareUrl))) {
    showInfoToast(appI18n.t('home:newHome.profileInvitation.toasts.copyFailed'));
    return false;
  }
  if (isManualPasteChannel(channel)) {
    showInfoToast(appI18n.t(`home:newHome.profileInvitation.toasts.copied.${channel}`));
    // The answer is ignored because the link is already on the clipboard, so the share counts as
    // done even if the app doesn't open.
    await openApp(MANUAL_PASTE_APPS[channel]);
  } else {
    showInfoToast(appI18n.t('home:newHome.profileInvitation.toasts.platformUnavailable'));
  }
  return true;
}
