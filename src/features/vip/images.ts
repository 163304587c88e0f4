/*
 * Gathers the VIP Center pictures in one object, so that screens need no asset paths.
 */
import vipCenterBlurBackground from '@/assets/vip/vip-center-blur.webp';
import vipCenterPopupCard from '@/assets/vip/vip-center-popup-card.webp';
import vipCenterPopupMascot from '@/assets/vip/vip-center-popup-mascot.webp';

export const vipImages = { vipCenterBlurBackground, vipCenterPopupCard, vipCenterPopupMascot };
