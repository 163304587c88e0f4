/*
 * Gathers the feature's bundled pictures in one read-only object, so that components pick a
 * picture by key and the file paths stay in one place.
 */
import incomingNewUserGift from '@/assets/newcomer-consultation/incoming-new-user-gift.webp';
import incomingStandardVoiceCall from '@/assets/newcomer-consultation/incoming-standard-voice-call.webp';
import voucherIcon from '@/assets/newcomer-consultation/voucher-icon.webp';
import welcomeModalBackground from '@/assets/newcomer-consultation/welcome-modal-background.webp';

export const newcomerConsultationAssets = {
  incomingNewUserGift,
  incomingStandardVoiceCall,
  voucherIcon,
  welcomeModalBackground,
} as const;
