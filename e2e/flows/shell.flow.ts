import { expect, flow, LIN, signInByPhone } from '@orlavo/e2e';
import type { Page } from 'playwright-core';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

const isAt = (page: Page, address: string) => page.waitForURL((url) => url.pathname + url.search === address);

const deliverLink = (page: Page, link: string) =>
  page.evaluate((detail) => window.dispatchEvent(new CustomEvent('orlavo:link', { detail })), link);

flow('opens links where they lead', { as: LIN.phoneNumber }, async ({ page, open, see }) => {
  await open('/deeplink?g=live/r_1/s-2');
  await isAt(page, '/live-room-entry?roomId=r_1&businessDomain=live_streaming&sessionId=s-2');

  // A page that has moved leads on.
  await open('/tencent-live');
  await isAt(page, '/party?surface=party');

  await open('/no-such-page?topic=moon');
  await see("This screen doesn't exist.");
  // An invitation leaves the page in view as it is; any other link opens its own.
  await deliverLink(page, '/deeplink?g=room/abc/seat/3');
  await deliverLink(page, '/vip-center');
  await see('vip.vip_center.close');
  await page.goBack();
  await isAt(page, '/no-such-page?topic=moon');
});

flow(
  'brings the first page back as it was left',
  { as: LIN.phoneNumber },
  async ({ page, open, type, see, find }) => {
    await open('/home-search');
    await type('home.search.input', 'moon');
    await deliverLink(page, '/vip-center');
    await see('vip.vip_center.close');
    await page.goBack();
    await isAt(page, '/home-search');
    expect(await find('home.search.input').inputValue()).toBe('moon');
  },
);

flow('keeps an invitation for somebody who has to sign in first', {}, async (visitor) => {
  const { page, open, press, see } = visitor;
  const roomId = ROOMS.teaAndStars;
  await open(`/deeplink?g=room/${roomId}/seat/3`);
  await isAt(page, `/login?voiceRoomInviteRoomId=${roomId}&voiceRoomInviteSeatIndex=3`);
  await signInByPhone(visitor, LIN.phoneNumber);
  await see('You are invited to take a seat in Tea and stars.');
  await press('party.voice_room_invite.accept');
  await see('party-room-host');
});

flow('moves between the tabs and the pages above them', { as: LIN.phoneNumber }, async (stage) => {
  const { page, open, press, see, seeNo } = stage;
  await open('/');
  await see('lucky-food');
  await press('app.tabs.select_tab.party');
  await isAt(page, '/party');
  await seeNo('lucky-food');
  await press('app.tabs.select_tab.chat');
  await isAt(page, '/ai-talk');
  await seeNo('app.tabs.select_tab.party');
  await page.goBack();
  await isAt(page, '/party');
  await page.reload();
  await press('app.tabs.select_tab.profile');
  await isAt(page, '/profile');
});
