import { expect, flow, LIN } from '@orlavo/e2e';

const as = LIN.phoneNumber;
const NOTICE = 'marketing.inbox.notice.open';
const count = (requests: readonly string[], part: string) => requests.filter((each) => each.includes(part)).length;

flow('shows a popup that the server announces, and asks again after it was hidden', { as }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox, checkAccessibility } = stage;
  await open('/settings');
  await expect.poll(() => count(sandbox.requests, '/marketing/popup/claim')).toBe(1);
  await settle();
  expect(count(sandbox.requests, '/marketing/popup/claim')).toBe(1);

  sandbox.offerMarketing('popup', 'gift', { scenario: 'compatibility_invite' });
  await see('A gift for two');
  await checkAccessibility('marketing-popup');

  const checks = count(sandbox.requests, 'GET /marketing/content/gift');
  await page.context().setOffline(true);
  await seeNo('marketing-popup');
  await page.context().setOffline(false);
  await see('marketing-popup');
  expect(count(sandbox.requests, 'GET /marketing/content/gift')).toBeGreaterThan(checks);

  await press('Take a look');
  await page.waitForURL('/invite-friends');
  await seeNo('marketing-popup');
  expect(sandbox.marketingEvents()).toEqual(['gift:impression', 'gift:click']);
});

flow('holds an offer back while a payment is on the screen', { as, locale: 'en-CN' }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox } = stage;
  await open('/my-wallet');
  await expect.poll(() => count(sandbox.requests, '/marketing/popup/claim')).toBe(1);
  await press('payment.my_wallet.start_recharge');
  await see('Alipay');
  sandbox.offerMarketing('popup', 'gift');
  await settle();
  await seeNo('marketing-popup');

  await page.keyboard.press('Escape');
  await press('Not now');
  await seeNo('marketing-popup');
  await expect.poll(() => sandbox.marketingEvents()).toEqual(['gift:impression', 'gift:dismiss']);
});

flow('shows notices one by one, before a popup', { as, clock: true }, async (stage) => {
  const { open, press, see, seeNo, passTime, page, sandbox } = stage;
  sandbox.offerMarketing('in_app', 'first', { body: 'The first notice', inAppNoticeEligible: true });
  await open('/settings');
  await expect.poll(() => sandbox.marketingEvents()).toEqual(['first:impression']);
  sandbox.offerMarketing('in_app', 'second', { body: 'The second notice', inAppNoticeEligible: true });
  sandbox.offerMarketing('popup', 'gift');
  await passTime(5000);
  await see('The second notice');
  await seeNo('The first notice');
  await seeNo('marketing-popup');
  await press(NOTICE);
  await page.waitForURL('/invite-friends');
  await see('marketing-popup');
});

flow('takes a choice back that another device has overtaken', { as, expectErrors: /409/ }, async (stage) => {
  const { open, press, see, seeNo, page, sandbox, checkAccessibility } = stage;
  const isOn = () => page.getByTestId('marketing-toggle-email').getAttribute('aria-checked');
  await open('/marketing-notifications');
  await expect.poll(() => count(sandbox.requests, '/marketing/popup/claim')).toBe(1);
  await see('Home banners');
  await checkAccessibility();

  sandbox.hold('PATCH /marketing/preferences/email');
  await press('marketing-toggle-email');
  await see('Saving…');
  sandbox.muteMarketing(as, 'email');
  sandbox.release();
  await see('This was changed on another device');
  await expect.poll(isOn).toBe('false');

  await press('marketing-toggle-email');
  await seeNo('This was changed on another device');
  await seeNo('Saving…');
  expect(await isOn()).toBe('true');

  // A save clears the content, and offers still arrive afterwards.
  sandbox.offerMarketing('popup', 'gift');
  await see('marketing-popup');
});
