/*
 * Checks how offers reach somebody in the app, as popups, notices and items of the inbox, and how
 * a choice about e-mail is saved. The flows place offers in the sandbox and compare what the page
 * shows with the requests and events recorded there. Three of them first wait for the page's own
 * popup claim, so that an offer made afterwards has to arrive by announcement.
 */
import { expect, flow, LIN } from '@orlavo/e2e';

const as = LIN.phoneNumber;
/**
 * Matches any part of a recorded request, so a method can be put before the path to narrow the
 * count.
 */
const count = (requests: readonly string[], part: string) =>
  requests.filter((each) => each.includes(part)).length;

flow('shows a popup that the server announces, and asks again after it was hidden', { as }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox, checkAccessibility } = stage;
  await open('/settings');
  await expect.poll(() => count(sandbox.requests, '/marketing/popup/claim')).toBe(1);
  await settle();
  // Counted again once the page has settled, because the poll stops at the first match and would
  // not notice a second claim.
  expect(count(sandbox.requests, '/marketing/popup/claim')).toBe(1);

  sandbox.offerMarketing('popup', 'gift', { scenario: 'compatibility_invite' });
  await see('A gift for two');
  await checkAccessibility('marketing-popup');

  // Kept for comparison: the popup could come back from memory alone, but the content has to be
  // asked for again.
  const checks = count(sandbox.requests, 'GET /marketing/content/gift');
  await stage.goOffline();
  await seeNo('marketing-popup');
  await stage.goOnline();
  await see('marketing-popup');
  expect(count(sandbox.requests, 'GET /marketing/content/gift')).toBeGreaterThan(checks);

  await press('Take a look');
  await page.waitForURL('/invite-friends');
  await seeNo('marketing-popup');
  // One impression only, although the popup was on the screen both before and after the break in
  // the connection.
  expect(sandbox.marketingEvents()).toEqual(['gift:impression', 'gift:click']);
});

flow('holds an offer back while a payment is on the screen', { as, locale: 'en-CN' }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox } = stage;
  await open('/my-wallet');
  await expect.poll(() => count(sandbox.requests, '/marketing/popup/claim')).toBe(1);
  await press('payment.my_wallet.start_recharge');
  await see('Alipay');
  sandbox.offerMarketing('popup', 'gift');
  // The offer needs time to arrive, or its absence would prove nothing.
  await settle();
  await seeNo('marketing-popup');

  await page.keyboard.press('Escape');
  // Escape has closed the payment, so this button is the popup's, as the dismiss event below
  // confirms.
  await press('Not now');
  await seeNo('marketing-popup');
  await expect.poll(() => sandbox.marketingEvents()).toEqual(['gift:impression', 'gift:dismiss']);

  await open('/report-preview?reportId=love_2026');
  await press('reports.preview.purchase');
  await see('report-purchase-sheet');
  sandbox.offerMarketing('popup', 'second');
  await settle();
  await seeNo('marketing-popup');
  await press('report-purchase-close');
  await see('marketing-popup');
});

flow(
  'shows notices one by one, the oldest first, and then a popup',
  { as },
  async ({ open, see, sandbox }) => {
    sandbox.offerMarketing('in_app', 'first', {
      inAppNoticeEligible: true,
      createdAt: '2026-01-01T00:00:00Z',
    });
    sandbox.offerMarketing('in_app', 'second', { inAppNoticeEligible: true });
    // The claim is held until the popup has been offered too. All three are then waiting at once,
    // and the order of the impressions does not come from when they arrived.
    sandbox.hold('POST /marketing/in-app/claim');
    await open('/settings');
    await expect.poll(() => count(sandbox.requests, '/marketing/in-app/claim')).toBe(1);
    sandbox.offerMarketing('popup', 'gift');
    sandbox.release();
    await see('marketing-popup');
    await expect
      .poll(() => sandbox.marketingEvents())
      .toEqual(['first:impression', 'second:impression', 'gift:impression']);
  },
);

flow('opens an item of the inbox, and says when one is gone', { as }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox } = stage;
  sandbox.offerMarketing('in_app', 'gift');
  sandbox.offerMarketing('in_app', 'late', { title: 'Only today' });
  await open('/notification-list?category=system');
  await see('Only today');
  await settle();
  // Withdrawn after the list has loaded, so the page still shows the item and learns only on the
  // press that it is gone.
  sandbox.withdrawMarketing('late');
  await press('Only today');
  await see('This offer is no longer available.');
  await seeNo('Only today');
  await press('A gift for two');
  await page.waitForURL('/invite-friends');
  await expect.poll(() => sandbox.marketingEvents()).toContain('gift:click');
});

flow('takes a choice back that another device has overtaken', { as, expectErrors: /409/ }, async (stage) => {
  const { open, press, see, seeNo, page, sandbox, checkAccessibility } = stage;
  const isOn = () => page.getByTestId('marketing-toggle-email').getAttribute('aria-checked');
  await open('/marketing-notifications');
  await expect.poll(() => count(sandbox.requests, '/marketing/popup/claim')).toBe(1);
  await see('Home banners');
  await checkAccessibility();

  // Holding the save leaves room for a change from elsewhere. Once released, it rests on a state
  // that is out of date and meets the 409 that the flow allows for.
  sandbox.hold('PATCH /marketing/preferences/email');
  await press('marketing-toggle-email');
  await see('Saving…');
  sandbox.muteMarketing(as, 'email');
  sandbox.release();
  await see('This was changed on another device');
  // The other device's choice has to win here, whatever was pressed.
  await expect.poll(isOn).toBe('false');

  await press('marketing-toggle-email');
  await seeNo('This was changed on another device');
  // Both texts have to be gone before the toggle is read, since it is read just once and not
  // polled.
  await seeNo('Saving…');
  expect(await isOn()).toBe('true');

  // A save clears the content, and offers still arrive afterwards.
  sandbox.offerMarketing('popup', 'gift');
  await see('marketing-popup');
});
