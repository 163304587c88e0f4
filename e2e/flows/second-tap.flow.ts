import { cue, expect, flow, LIN } from '@orlavo/e2e';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

const as = LIN.phoneNumber;

flow('sends a question that is tapped twice, and does not stop it', { as }, async (stage) => {
  const { open, type, doubleTap, see, sandbox } = stage;
  await open(`/ai-talk-chat?id=${sandbox.addTalk(as, 1)}`);
  const seen = cue();
  sandbox.nextAnswer({ text: 'Clouds first. Then the sun.', until: seen });
  await type('chat-input', 'Will it rain?');
  await doubleTap('chat-send-button');
  await see('Clouds first.');
  seen.give();
  await see('Then the sun.');
  expect(sandbox.requests.filter((request) => request.includes('cancel'))).toEqual([]);
});

flow('goes one page back for a back arrow that is tapped twice', { as }, async (stage) => {
  const { open, press, doubleTap, settle, page } = stage;
  await open('/profile');
  await press('profile.utility.settings');
  await press('About');
  await page.waitForURL('/about-us');
  await doubleTap('Go back');
  await settle();
  expect(new URL(page.url()).pathname).toBe('/settings');
});

flow('presses nothing on a tab that comes back under the finger', { as }, async (stage) => {
  const { open, press, doubleTap, settle, seeNo, page } = stage;
  const WAYS = [
    ['/', 'new_home.header.profile', 'user-profile.user_profiles_panel.back'],
    ['/', 'new-home-character-tarot', 'talk-home-close'],
    ['/party', 'party-search-button', 'party.party_search.cancel'],
  ] as const;
  for (const [tab, there, back] of WAYS) {
    await open(tab);
    await press(there);
    await doubleTap(back);
    await settle();
    expect(new URL(page.url()).pathname).toBe(tab);
    await seeNo('new_home.layer.close');
  }
});

flow('asks for the time after a Next that is tapped twice', { as }, async (stage) => {
  const { open, press, doubleTap, see, settle, find } = stage;
  const CONFIRM = 'common.birth_date_time_picker_modal.confirm_current_picker';
  await open('/user-profile-edit');
  await press('common.birth_date_time_field.open_date_picker');
  await see('January');
  await doubleTap(CONFIRM);
  await settle();
  expect(await find(CONFIRM).innerText()).toBe('Done');
});

flow(
  'presses nothing behind a dialog or a small window whose button is tapped twice',
  { as },
  async (stage) => {
    const { open, press, see, doubleTap, settle, page, sandbox } = stage;
    await open(`/deeplink?g=room/${ROOMS.teaAndStars}`);
    await see('You are invited to join Tea and stars.');
    sandbox.next('POST /voice-rooms/*/join', { delayMs: 1000 });
    await doubleTap('party.voice_room_invite.accept');
    await page.waitForURL('**/party-room');
    await see('Grace Lim');
    await page.goBack();
    await page.waitForURL((url) => url.pathname !== '/party-room');
    expect(new URL(page.url()).pathname).toBe('/');

    // On the party tab, the room's small window lies over the way to one's own live.
    await press('app.tabs.select_tab.party');
    await see('party-fixed-live-button');
    await doubleTap('voice-room-mini-window-close-button');
    await settle();
    expect(new URL(page.url()).pathname).toBe('/party');
  },
);

flow(
  'takes no seat behind a Send, or the way off another seat, that is tapped twice',
  { as, size: 'small' },
  async (stage) => {
    const { open, press, see, seeNo, doubleTap, settle, sandbox } = stage;
    const taken = () => sandbox.requests.filter((request) => request.endsWith('/take'));
    await open('/party');
    await press(`party-room-card-${ROOMS.teaAndStars}`);
    await see('Grace Lim');
    await press('party.party_room.open_emoji_keyboard');
    await press('😂');
    await doubleTap('party.party_room.send_message');
    await settle();
    expect(taken()).toEqual([]);

    await press('party-room-seat-5');
    await see('party.party_room.toggle_microphone');
    await press('party-room-seat-5');
    await doubleTap('party-room-seat-tooltip-disconnect');
    await seeNo('party-room-seat-tooltip');
    await settle();
    expect(taken()).toHaveLength(1);
  },
);

flow('asks no provider behind an Agree that is tapped twice', {}, async (stage) => {
  const { open, doubleTap, see, settle, page } = stage;
  const opened: string[] = [];
  page.on('popup', (popup) => opened.push(popup.url()));
  await open();
  await doubleTap('auth.terms_agreement_gate.agree_terms');
  await see('auth.login_phone_panel.phone_number');
  await settle();
  expect(opened).toEqual([]);
});
