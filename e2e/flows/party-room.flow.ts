import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { MEI } from '../../sandbox/people/friends';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

flow(
  'a host invites a listener to speak, mutes them, and closes the room',
  { as: LIN.phoneNumber },
  async (lin) => {
    const chen = await lin.invite({ as: CHEN.phoneNumber });
    await chen.open('/party');
    await chen.press('party.party_feed.open_create_room');
    await chen.press('party-room-type-option-chat');
    await chen.press('party-room-type-continue');
    await chen.type('party-create-sheet-name-input', 'Moon and tea');
    await chen.press('party-create-sheet-category-chill');
    await chen.press('party-create-sheet-start-button');
    await chen.see('party-room-host');
    await chen.page.goBack();
    await chen.press('party-fixed-live-button');
    await chen.see('Leave your current room first.');
    await chen.press('voice-room-mini-window-gesture-hit-area');

    await lin.open('/party');
    await lin.press('Moon and tea');
    await lin.hear(CHEN);
    await lin.checkAccessibility();
    await chen.hearNo(LIN);
    await lin.press('party.party_room.send_heart');
    await chen.see('sent a heart');

    await chen.press('party-room-seat-3');
    await chen.press('party-room-seat-tooltip-invite');
    await chen.press(`voice-room-invite-${LIN.id}`);
    // The invitation lasts ten seconds, which a slow machine may need to find it at rest.
    await lin.find('voice_room_management_invite.accept').click({ force: true });
    await chen.hear(LIN);
    await chen.see('On seat');
    await chen.see('Invite to Seat 1');
    await chen.page.keyboard.press('Escape');

    await lin.type('party-room-composer-input', 'Good evening, Master Chen');
    await lin.seeNo('party.party_room.toggle_microphone');
    await lin.page.mouse.click(195, 560);
    await lin.see('party.party_room.toggle_microphone');
    await lin.press('party.party_room.send_message');
    await chen.see('Good evening, Master Chen');
    await chen.press('party-room-seat-3');
    await chen.press('party-room-seat-tooltip-mute');
    await chen.hearNo(LIN);
    await lin.press('party.party_room.toggle_microphone');
    await lin.see('The host has muted your microphone.');

    await chen.press('Good evening, Master Chen');
    await chen.press('party.live_room.profile.open_management');
    await chen.press('party.live_room.user_management.remove');
    await chen.press('live-room-user-management-confirm-confirm');
    await lin.see('The host removed you from this room.');
    await lin.see('party-category-header');
    await expect.poll(() => lin.sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
    await lin.page.goBack();
    expect(lin.page.url()).not.toContain('/party');

    await chen.page.keyboard.press('Escape');
    await chen.press('party-room-close-button');
    await chen.press('party-room-host-close-confirm-confirm');
    await chen.see('The room has closed');
    await chen.see('Income');
  },
);

flow(
  'goes from room to room, and into a private one',
  { as: LIN.phoneNumber, size: 'small' },
  async (lin) => {
    const { page, open, press, see, sandbox } = lin;
    const channel = () => sandbox.channelsOf(LIN.phoneNumber).map((each) => each.channel);
    await open('/party');
    sandbox.hold('POST /voice-rooms/*/enter');
    await press(`party-room-card-${ROOMS.teaAndStars}`);
    await press('party-room-leave-entry');
    sandbox.release();
    await press(`party-room-card-${ROOMS.teaAndStars}`);
    await see('Grace Lim');
    await press('party.party_room.follow_host');
    await press('Not now');
    await press('party-room-close-button');
    await press(`party-room-leave-recommendation-${ROOMS.oneCard}`);
    await page.waitForURL('**/video-room');
    await lin.watch(MEI);
    await page.goBack();
    await see('voice-room-mini-window');
    expect(channel()).toEqual([`party-${ROOMS.oneCard}-1`]);

    await press(`party-room-card-${ROOMS.dreamDiary}`);
    await see('Private Room');
    await press('Cancel');
    await see('party-category-header');
    await press(`party-room-card-${ROOMS.dreamDiary}`);
    await see('Private Room');
    await page.keyboard.type('202628');
    await see('Dewi');
    await expect.poll(channel).toEqual([`party-${ROOMS.dreamDiary}-1`]);
  },
);

flow('a room that was found closed is gone from the list', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, sandbox } = stage;
  await open('/party');
  await see(`party-room-card-${ROOMS.teaAndStars}`);
  sandbox.closePartyRoom(ROOMS.teaAndStars);
  sandbox.hold('GET /live-streaming/discovery');
  await press(`party-room-card-${ROOMS.teaAndStars}`);
  await see('live-room-ended');
  await press('party.live_room.ended_back_to_lobby');
  await see(`party-room-card-${ROOMS.oneCard}`);
  await seeNo(`party-room-card-${ROOMS.teaAndStars}`);
});

flow('a reload of a room leads to the party tab', { as: LIN.phoneNumber }, async ({ open, see }) => {
  await open('/party-room');
  await see('party-category-header');
  await open('/video-room');
  await see('party-category-header');
});
