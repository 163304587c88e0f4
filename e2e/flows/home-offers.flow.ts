import { expect, flow, LIN } from '@orlavo/e2e';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

const as = LIN.phoneNumber;

flow('puts an offer first among the banners, until the user wants none', { as }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox } = stage;
  const jump = { page: 'home', destinationPage: 'ai', fallbackPage: 'home' } as const;
  sandbox.offerMarketing('banner', 'gift', { title: 'A gift', jump });
  await open('/');
  await expect.poll(() => sandbox.marketingEvents()).toEqual(['gift:impression']);
  await press('home-banner-image-marketing:gift-1');
  await page.waitForURL('/ai-talk');
  expect(sandbox.marketingEvents()).toContain('gift:click');

  sandbox.muteMarketing(as, 'banner');
  await open('/');
  await see('home-banner-image-articles-1');
  await settle();
  await seeNo('Home banner A gift');
});

flow(
  'follows the heat of a recommended room, and drops one that has ended',
  { as, clock: true },
  async (stage) => {
    const { open, see, seeNo, scrollTo, settle, passTime, sandbox } = stage;
    await open('/');
    await scrollTo('Moonlight tarot');
    await settle();
    sandbox.restartLive('moonlight-tarot');
    sandbox.changePartyRoom(ROOMS.teaAndStars, { heat: 777 });
    await passTime(20_000);
    await see('777');
    await seeNo('Moonlight tarot');

    sandbox.closePartyRoom(ROOMS.teaAndStars);
    await passTime(20_000);
    await seeNo('Tea and stars');
    expect(sandbox.requests.filter((request) => request.includes('/home/recommendations'))).toHaveLength(1);
  },
);
