import { openExternalLink } from '@/platform/external-links';

export const SHARE_CHANNELS = ['whatsapp', 'facebook', 'instagram', 'tiktok'] as const;
export type ShareChannel = (typeof SHARE_CHANNELS)[number];

/** The same in every language. */
export const SHARE_CHANNEL_NAMES: Record<ShareChannel, string> = {
  whatsapp: 'WhatsApp',
  facebook: 'Facebook',
  instagram: 'Instagram',
  tiktok: 'TikTok',
};

export const whatsAppMessageUrl = (text: string) => `whatsapp://send?text=${encodeURIComponent(text)}`;

/** Answers whether an app has taken the address. There is no other sign that it is installed. */
export const openApp = (url: string): Promise<boolean> =>
  openExternalLink(url).then(
    () => true,
    () => false,
  );
