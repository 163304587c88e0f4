import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';
import { CHEN, expect, flow, LIN } from '../flow';
import { signInByPhone } from '../sign-in';

flow(
  'follows a sign-out and the next sign-in of another window',
  { as: LIN.phoneNumber },
  async (visitor) => {
    const { open, press, see, page, newWindow } = visitor;
    const other = await newWindow();
    await other.open('/profile');
    await other.see('2,680');
    await open('/settings');
    await press('profile.settings.logout');
    await press('confirm-logout');
    await other.page.waitForURL('/login');

    await page.waitForURL('/login');
    await signInByPhone(visitor, CHEN.phoneNumber);
    await other.see('app.tabs.select_tab.profile');
    await other.see(CHEN.name);
    await other.seeNo(LIN.name);
    await open('/account-management');
    await see(CHEN.phoneNumber);
  },
);

flow(
  'sends what two windows have changed without a server, each change once',
  { as: LIN.phoneNumber },
  async (first) => {
    const { sandbox } = first;
    const second = await first.newWindow();
    const windows = [first, second];
    const changes = () => sandbox.requests.filter((request) => request.startsWith('PATCH /user-profiles'));
    for (const window of windows) {
      await window.open('/user-profiles');
      await window.see('Daniel');
      await window.settle();
    }

    const stars = await first.page
      .getByTestId(/^favorite-profile-/)
      .evaluateAll((all) => all.map((star) => star.dataset.testid));
    sandbox.hold('PATCH /user-profiles/*', { status: 503 });
    for (const [index, window] of windows.entries()) {
      await window.press(stars[index] as string);
      await expect.poll(() => changes().length).toBe(index + 1);
      await window.settle();
    }

    sandbox.release();
    sandbox.hold('PATCH /user-profiles/*');
    for (const window of windows) await window.reload();
    for (const window of windows) await window.see('Daniel');
    const countWaiting = async () => (await navigator.locks.query()).pending?.length;
    await expect.poll(() => second.page.evaluate(countWaiting)).toBe(1);
    await expect.poll(() => changes().length).toBeGreaterThan(2);
    // The first change is under way. A reload may have cut it off before, and then it was sent again.
    const cutOff = changes().length - 1;
    sandbox.release();
    for (const window of windows) await window.settle();
    expect(changes().slice(cutOff)).toHaveLength(2);
    expect(new Set(changes().slice(cutOff)).size).toBe(2);
  },
);

flow('keeps the session when two windows renew it at once', { as: LIN.phoneNumber }, async (first) => {
  const { sandbox } = first;
  const windows = [first, await first.newWindow()];
  const refreshes = () => sandbox.requests.filter((request) => request === 'POST /auth/refresh').length;
  sandbox.expireToken(LIN.phoneNumber);
  sandbox.hold('POST /auth/refresh');
  await Promise.all(windows.map((window) => window.open('/profile')));
  await expect.poll(refreshes).toBeGreaterThan(1);
  // One of the answers never arrives.
  await first.reload();
  await expect.poll(refreshes).toBeGreaterThan(2);
  sandbox.release();
  for (const window of windows) await window.see('2,680');
});

flow('a party room goes on in whichever window the user asks', { as: LIN.phoneNumber }, async (first) => {
  const second = await first.newWindow();
  for (const window of [first, second]) {
    await window.open('/party');
    await window.press(`party-room-card-${ROOMS.teaAndStars}`);
    await window.see('connection-connected');
  }
  await first.press('Continue here');
  await first.see('connection-connected');
  await second.see('Continue here');
  await second.see('connection-offline');
});

flow("a call's chat comes to the window that asks for it", { as: CHEN.phoneNumber }, async (first) => {
  const second = await first.newWindow();
  for (const window of [first, second]) {
    await window.open('/profile');
    await window.settle();
  }
  first.sandbox.ringMaster();
  await first.press('Answer Call');
  await first.press('Retry');
  await first.type('realtime-call-room-chat-input', 'Good evening');
  await first.page.keyboard.press('Enter');
  await first.see('Good evening');
});

flow('sells a report once when Confirm is pressed in two windows', { as: LIN.phoneNumber }, async (first) => {
  const { sandbox } = first;
  const windows = [first, await first.newWindow()];
  sandbox.setCoins(LIN.phoneNumber, 200);
  for (const window of windows) {
    await window.open('/report-preview?reportId=love_2026');
    await window.press('reports.preview.purchase');
    await window.press('report-payment-method-orlavo-coins');
  }
  // A browser is slower in the window that lies behind: neither press may come after the other's report.
  sandbox.hold('POST /report-purchases');
  for (const window of windows) await window.press('report-purchase-confirm');
  sandbox.release();
  for (const { page } of windows)
    await page.frameLocator('iframe >> visible=true').getByText('Written for Lin Yue').first().waitFor();
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(132);
});
