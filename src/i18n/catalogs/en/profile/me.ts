/*
 * Supplies the English texts of the Me page: profile header, cards, service rows and the notice
 * about a pending application. It borrows the zodiac names from the account texts, so the page and
 * the profile editor share one wording.
 */
import { account } from './account';

/**
 * masterCard has entries for not_applied and pending alone, so a lookup with another state finds
 * no card text. The userEarnings group holds just the screen title and the card's withdraw label;
 * the earnings texts fill other keys of the same groups. Merging the two must therefore go level
 * by level, as gather does, since a plain spread would drop one side's screen and card.
 */
export const me = {
  me: {
    notifications: 'Messages',
    edit: 'Edit',
    bioPrompt: 'Say something about yourself',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: 'Followers',
      following: 'Following',
    },
    masterCard: {
      not_applied: {
        title: 'Become a Master',
        subtitle: 'Read for others and earn from it',
        actionLabel: 'Apply',
      },
      pending: {
        title: 'Become a Master',
        subtitle: 'We are reading your application',
        actionLabel: 'In review',
      },
    },
    liveEarningsCard: {
      title: 'Live earnings',
    },
    walletCard: {
      title: 'My wallet',
      actionLabel: 'Top up',
    },
    service: {
      title: 'My space',
      rows: {
        myOrders: 'Orders',
        personalProfile: 'My info',
        myVouchers: 'Vouchers',
        myReports: 'Reports',
        scan: 'Scan',
        inviteCode: 'Invite friends',
        history: 'Visited Spaces',
        liveRoomManagement: 'My live room',
        community: 'Community',
        language: 'Language',
        settings: 'Settings',
      },
    },
    pendingModal: {
      title: 'Your application is in review',
      body: 'We read every application with care and will tell you as soon as there is an answer.',
      confirm: 'OK',
    },
  },
  userEarnings: {
    screen: {
      title: 'Live Earnings',
    },
    card: {
      withdraw: 'Withdraw',
    },
  },
};
