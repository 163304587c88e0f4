/*
 * Opens the pages around friends, invitations and the community, and presses one thing on most of
 * them.
 */
import { LIN, onPhone, opens } from '@orlavo/phone';

opens('/relationships?tab=following', async ({ press, see }) => {
  await see('Followed host live reminders');
  await press('relationships-followers');
  await see('Ploy');
});

onPhone('fetches what failed without a network once it is back', {}, async (phone) => {
  await phone.open('/');
  // The home is opened first, so that only the followers fail. Nothing is pressed after the
  // network is back: the list has to fetch itself again.
  phone.goOffline();
  await phone.open('/relationships?tab=followers');
  await phone.see('load-failed');
  phone.goOnline();
  await phone.see('Ploy');
});

opens('/invite-friends', async ({ press, see }) => {
  // The code must be that of the sandbox's own person.
  await see(LIN.inviteCode);
  await press('profile.invite_friends.open_share');
  await see('TikTok');
});

opens('/invitation-history', async ({ press, see }) => {
  await press('profile.invitation_history.expand_branch');
  await see('Ploy');
});

opens('/community', async ({ press, see }) => {
  await see('WhatsApp group');
  await press('profile.community.save_image');
  await see('Saved to your photos.');
});
