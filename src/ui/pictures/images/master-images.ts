/*
 * Bundled pictures for the masters' screens. The text and voice consultation cards each have a
 * background of their own.
 */
import consultCardTextBackground from '@/assets/master/consult-card-text-bg.webp';
import consultCardVoiceBackground from '@/assets/master/consult-card-voice-bg.webp';
import hotBadge from '@/assets/master/hot-badge.webp';
import orlavoCoin from '@/assets/master/orlavo-coin.webp';

export const masterImages = {
  consultCardTextBackground,
  consultCardVoiceBackground,
  hotBadge,
  orlavoCoin,
} as const;
