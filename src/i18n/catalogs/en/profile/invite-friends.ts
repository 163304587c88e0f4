/**
 * Words the invite page: the user's code, the ways to share it and the tree of people who joined
 * with it. Failing to copy the code and failing to copy the link have separate texts.
 * shareAppUnavailable says that the link is already copied, so it holds true only after that copy
 * has succeeded. The count stands after a colon, so "Friends invited: 1" needs no plural form.
 */
export const inviteFriends = {
  inviteFriends: {
    title: 'Invite friends',
    invited: 'Friends invited: {{count}}',
    guestName: 'ORLAVO user',
    shareCode: 'Share your code with friends',
    inviteCode: 'Your invite code',
    invitationHistory: 'Invitation history',
    emptyHistory: 'Nobody has joined with your code yet.',
    shareWith: 'Share with',
    actions: {
      back: 'Back',
      share: 'Share',
      copy: 'Copy',
      viewAll: 'View all',
      retry: 'Retry',
      retryBranch: 'Couldn’t load. Try again',
      loadMore: 'Show more',
      expandBranch: 'Show whom {{name}} invited',
      collapseBranch: 'Hide whom {{name}} invited',
    },
    errors: {
      phoneRequired: 'Link a phone number to your account to get your invite code.',
    },
    toasts: {
      codeCopied: 'Invite code copied.',
      codeCopyFailed: 'The code couldn’t be copied. Please try again.',
      copyFailed: 'The link couldn’t be copied. Please try again.',
      shareAppUnavailable: 'That app couldn’t be opened. The link is copied: paste it anywhere.',
      domesticShareUnavailable: 'Sharing isn’t available in your region. Copy your code instead.',
    },
  },
};
