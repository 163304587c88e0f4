/**
 * Adds the texts for switching between user and master under the same me key as the Me page. Its
 * one service row joins the others only in a merge by level; a shallow spread would replace the
 * whole service group.
 */
export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: 'Switch identity' } },
    identity: { regularUser: 'Regular user', master: 'Master' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: 'Readings, chats and rooms for yourself' },
        master: { subtitle: 'For everyone whose application as a master is approved' },
      },
      reminder: {
        title: 'Good to know',
        items: [
          'Your profiles, coins and orders stay with your account.',
          'Once you are approved as a master, your own center opens in place of this page.',
          'You can apply on the Me page.',
        ],
      },
    },
  },
};
