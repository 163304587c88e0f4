/*
 * Copies invite codes and shares the download link through other apps, telling the user by toast
 * how it went. Trailing slashes are cut from the base address, so the joined path has exactly one.
 */
import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import { appI18n } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { showInfoToast } from '@/store/toast.store';
import { openApp, type ShareChannel, whatsAppMessageUrl } from '../share/share-channels';

/** One page for every language and region. */
const getDownloadLink = () =>
  `${resolveServerAddress(buildSettings.webBaseUrl).replace(/\/+$/, '')}/en-sg/download/`;

/**
 * Only WhatsApp receives the link in its URL. The other three just open the app, where the user
 * can paste the link.
 */
const getInviteShareTargetUrl = (channel: ShareChannel) =>
  ({
    whatsapp: whatsAppMessageUrl(getDownloadLink()),
    facebook: 'fb://feed',
    instagram: 'instagram://mainfeed',
    tiktok: 'snssdk1233://',
  })[channel];

export async function copyInviteCode(code: string) {
  const outcome = (await copyText(code)) ? 'codeCopied' : 'codeCopyFailed';
  showInfoToast(appI18n.t(`profile:inviteFriends.toasts.${outcome}`));
}

export async function shareDownloadLink(channel: ShareChannel) {
  // Copying comes first because the opened app relies on the clipboard; if it fails, no app is
  // opened. Success shows no toast.
  if (!(await copyText(getDownloadLink()))) {
    showInfoToast(appI18n.t('profile:inviteFriends.toasts.copyFailed'));
  } else if (!(await openApp(getInviteShareTargetUrl(channel)))) {
    showInfoToast(appI18n.t('profile:inviteFriends.toasts.shareAppUnavailable'));
  }
}
