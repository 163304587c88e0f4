/*
 * Collects the bitmaps of the profile pages in one constant table, from page backgrounds and
 * mascots to small icons. These are image sources to hand to an image view, unlike the entries of
 * profileIcons, which are components to render. Importing the table loads the modules of all its
 * pictures, and those of sharedAssets with them.
 */
import businessLicense from '@/assets/profile/business-license.webp';
import communityCard from '@/assets/profile/commun/card.webp';
import identityVerificationMascot from '@/assets/profile/identity-verification-mascot.webp';
import invitationHistoryBackground from '@/assets/profile/invitation-history-background.webp';
import inviteFacebook from '@/assets/profile/invite-facebook.webp';
import inviteFriendsBackground from '@/assets/profile/invite-friends-background.webp';
import inviteFriendsMascot from '@/assets/profile/invite-friends-mascot.webp';
import inviteWhatsapp from '@/assets/profile/invite-whatsapp.webp';
import masterCenterBodyBg from '@/assets/profile/master-center-body-bg.webp';
import masterCenterWalletCardBg from '@/assets/profile/master-center-wallet-card-bg.webp';
import masterReviewMascot from '@/assets/profile/master-review-mascot.webp';
import meLiveEarningsIcon from '@/assets/profile/me-live-earnings-icon.webp';
import masterBadgeMascot from '@/assets/profile/me-master-badge-mascot.webp';
import meSpaceOrdersIcon from '@/assets/profile/me-space-orders-icon.webp';
import meSpaceProfileIcon from '@/assets/profile/me-space-profile-icon.webp';
import meSpaceReportsIcon from '@/assets/profile/me-space-reports-icon.webp';
import meSpaceVouchersIcon from '@/assets/profile/me-space-vouchers-icon.webp';
import top from '@/assets/profile/me-top.webp';
import meWalletCardIllustration from '@/assets/profile/me-wallet-card-illustration.webp';
import { sharedAssets } from '../shared-assets';

/**
 * The invite pictures are split over two tables: Facebook and WhatsApp are bitmaps here, while
 * Instagram, TikTok and the general share icon are vectors in profileIcons. The avatar is taken
 * from sharedAssets, so that both tables show the same picture after a change.
 */
export const profileImages = {
  businessLicense,
  masterCenterBodyBg,
  masterCenterWalletCardBg,
  masterBadgeMascot,
  masterReviewMascot,
  identityVerificationMascot,
  meSpaceOrdersIcon,
  meSpaceProfileIcon,
  meSpaceReportsIcon,
  meSpaceVouchersIcon,
  meLiveEarningsIcon,
  meWalletCardIllustration,
  inviteFriendsBackground,
  invitationHistoryBackground,
  inviteFriendsMascot,
  communityCard,
  inviteFacebook,
  inviteWhatsapp,
  top,
  avatar: sharedAssets.avatar,
} as const;
