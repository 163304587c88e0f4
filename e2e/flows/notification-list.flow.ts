import { expect, flow, LIN } from '../flow';

const ROW = 'profile.notifications.open_notification';

flow('reads a notification, and clears them all', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, settle, page, sandbox, checkAccessibility } = stage;
  sandbox.sendNotification(LIN.id, 'An older one', 'It stays unread.');
  sandbox.sendNotification(LIN.id, 'A full moon tonight', 'A good evening to finish something.');
  await open('/notification-list?category=system');
  await see('A full moon tonight');
  await checkAccessibility();
  sandbox.hold('GET /notifications/*');
  await press('A full moon tonight');
  await press('profile.notifications.back');
  await page.waitForURL('/profile');
  sandbox.release();
  await settle();
  expect(new URL(page.url()).pathname).toBe('/profile');
  await open('/notifications');
  await press('System messages');
  await press('A full moon tonight');
  await page.waitForURL('**/notifications');
  await press('Back');
  await page.waitForURL('/profile');
  await open('/notification-list');
  await expect.poll(() => page.getByTestId(ROW).first().innerText()).toContain('An older one');

  sandbox.next('POST /notifications/clear-all', { status: 503 });
  for (const outcome of ['Couldn’t clear your notifications', 'No notifications yet']) {
    await press('profile.notifications.open_clear_all_confirmation');
    await press('profile.notifications.confirm_clear_all');
    await see(outcome);
  }
  await seeNo(ROW);
});

flow(
  'searches further pages for a filter, and stops at a failure',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, sandbox } = stage;
    const page = { unreadCount: 0, items: [], hasMore: true, nextCursor: 'not a cursor' };
    sandbox.next('GET /notifications', { status: 200, body: page });
    await open('/notification-list?category=service');
    await see('Notifications aren’t available');
    await press('profile.notifications.retry');
    await see('No notifications yet');
  },
);

const OFFERED = { as: LIN.phoneNumber, clock: true } as const;

flow('isn’t empty while its offers load or have failed', OFFERED, async (stage) => {
  const { open, press, see, seeNo, settle, passTime, page, sandbox } = stage;
  const nothing = { unreadCount: 0, items: [] };
  await page.route(/\/notifications\?limit=/, (route) => route.fulfill({ json: nothing }));
  sandbox.offerMarketing('in_app', 'gift');
  sandbox.hold('GET /marketing/preferences');
  await open('/notification-list');
  await see('notifications-header');
  await settle((request) => request.url().endsWith('/marketing/preferences'));
  await seeNo('No notifications yet');
  sandbox.release();
  await see('A gift for two');

  await page.route('**/marketing/preferences', (route) => route.abort());
  // Once its updates are connected, the page asks again by itself.
  const isConnected = page
    .waitForEvent('websocket', (socket) => socket.url().endsWith('/marketing/updates/ws'))
    .then((socket) => socket.waitForEvent('framereceived'));
  await page.reload();
  await see('Notifications aren’t available');
  await isConnected;
  await settle();
  // A failed request is sent once more after a second.
  await passTime(2000);
  await settle();
  await page.unroute('**/marketing/preferences');
  await press('profile.notifications.retry');
  await see('A gift for two');

  await press('profile.notifications.open_clear_all_confirmation');
  await press('profile.notifications.confirm_clear_all');
  await see('No notifications yet');
  expect(sandbox.marketingEvents()).toEqual(['gift:dismiss']);
});
