/*
 * Drives the party pages in a browser: searching for rooms and masters, opening a private room,
 * starting a consultation and undoing a block. The sandbox plays the server and can be told to
 * refuse a request. Waits on requests and listeners are set up before the press that causes them,
 * since they notice only what comes later.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

flow(
  'finds a room, and opens one that others find',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async (stage) => {
    const { open, press, type, see, seeNo, page, sandbox, invite, checkAccessibility, doubleTap } = stage;
    await open('/party');
    await see(`party-story-${ROOMS.oneCard}`);
    await checkAccessibility();
    await press('party-navigation-category-chill');
    await see('Tea and stars');
    await seeNo('Moonlight tarot');

    await press('party-search-button');
    // The title is in mixed case and longer, so the search has to ignore case and match part of a
    // name.
    await type('party.party_search.input', 'TEA AND');
    await see('Tea and stars');
    // The words stay in the field when the tab changes, which is why the masters come up empty.
    await press('party-search-tab-master');
    await see('No masters found');
    await type('party.party_search.input', 'chen');
    await press('party.party_master_astrologer_card.start_consult');
    await page.waitForURL('**/master-detail**');
    await page.goBack();
    await press('party.party_search.clear_input');
    await press('party.party_search.select_history_term');
    await see('Master Chen');
    await press('party.party_search.cancel');

    await press('party.party_feed.open_create_room');
    await press('party-room-type-option-chat');
    await press('party-room-type-dont-show');
    await press('party-room-type-continue');
    await press('party-create-sheet-start-button');
    await see('Give your room a name first.');
    await type('party-create-sheet-name-input', 'Night owls');
    await checkAccessibility('party-create-sheet');
    await press('party-create-sheet-category-mood');
    await press('room-access-row');
    await press('room-access-private');
    await type('room-access-password', '123456');
    await press('room-access-save');
    sandbox.next('POST /voice-rooms', { status: 503 });
    await press('party-create-sheet-start-button');
    await see("Your room wasn't opened");
    // Listening begins after the refused attempt, so its request is not in the list. A double tap
    // that sent two requests would leave two entries and fail the length check.
    const created: string[] = [];
    page.on('request', (request) => {
      if (request.method() === 'POST' && request.url().endsWith('/voice-rooms')) created.push(request.url());
    });
    await doubleTap('party-create-sheet-start-button');
    await page.waitForURL('**/party-room**');

    expect(created).toHaveLength(1);

    // The room has a password, yet a second visitor must still find it listed under the mood
    // category.
    const guest = await invite({ as: CHEN.phoneNumber });
    await guest.open('/party');
    await guest.press('party-navigation-category-mood');
    await guest.see('Night owls');
  },
);

flow('consults a master from their card', { as: LIN.phoneNumber }, async ({ open, press, page }) => {
  const isCounted = (point: string) =>
    page.waitForRequest((request) => Boolean(request.postData()?.includes(point)));
  // A page counts once the launch is over, and a move only from a page that has been counted.
  await Promise.all([isCounted('sheet1.p30'), open('/party?surface=master')]);
  const moveIsCounted = isCounted('sheet1.p29');
  await press('party.party_master_recommendation_card.start_consult');
  await page.waitForURL('**/master-chat/consult**');
  // The promise was made before the press, so a request sent ahead of the page change is still
  // caught.
  await moveIsCounted;
  await page.goBack();
  await press('party.party_master_recommendation_card.open_consultant');
  await page.waitForURL('**/master-detail**');
});

flow('unblocks somebody, and undoes it', { as: CHEN.phoneNumber, expectErrors: /503/ }, async (stage) => {
  const { open, press, see, sandbox } = stage;
  await sandbox.blockPerson(CHEN.phoneNumber, LIN.phoneNumber);
  await open('/live-room-management');
  await press('profile.live_room_management.open_blacklist');
  await see('Blocked (1/500)');
  sandbox.next('POST /voice-rooms/management/blacklist/unblock', { status: 503 });
  await press('profile.live_room_management.unblock');
  await see('Unable to update your blocked list');
  await press('profile.live_room_management.unblock');
  await see('Blocked (0/500)');
  // The row stays after unblocking, and the same button now blocks again: the count goes from 1 to
  // 0 and back to 1.
  await press('profile.live_room_management.unblock');
  await see('Blocked (1/500)');
  await press('profile.live_room_management.back');
  await press('profile.live_room_management.open_records');
  await see('Somchai');
});
