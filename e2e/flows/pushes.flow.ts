import { CHEN, expect, flow, LIN, type Stage } from '../flow';

const TAP = 'system-tray-open';
const ROOM = 'moonlight-tarot';

/** Opens a page, and waits until pushes can reach it by both roads. */
async function openForPushes({ open, sandbox }: Stage, phoneNumber: string, path = '/settings') {
  sandbox.deliverPushes();
  await open(path);
  await expect
    .poll(() => sandbox.pushDeviceOf(phoneNumber))
    .toEqual({ hasToken: true, isBound: true, isOnLine: true, isPresent: true });
}

flow('leads a master from the push of an order into its chat', { as: CHEN.phoneNumber }, async (stage) => {
  const { press, see, seeNo, page, sandbox, checkAccessibility } = stage;
  await openForPushes(stage, CHEN.phoneNumber);
  const sessionId = await sandbox.consult(LIN.phoneNumber, 'chen', 'Is this a good year to move?');
  await see('is waiting for your reply.');
  await checkAccessibility('system-tray');
  await press(TAP);
  await page.waitForURL(`**/master-chat/${sessionId}`);
  await seeNo('system-tray');
});

flow('opens a push that came while the app was not running', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, see, page, sandbox } = stage;
  await openForPushes(stage, CHEN.phoneNumber);
  await page.goto('about:blank');
  await expect.poll(() => sandbox.pushDeviceOf(CHEN.phoneNumber).isOnLine).toBe(false);
  const sessionId = await sandbox.consult(LIN.phoneNumber, 'chen', 'Is this a good year to move?');
  sandbox.remindOfLive(CHEN.phoneNumber, ROOM, { away: true });

  await open('/settings');
  await see('Moonlight tarot');
  await press(TAP);
  await page.waitForURL(/audience\?roomId=moonlight-tarot/);
  await see('is waiting for your reply.');
  await press(TAP);
  await page.waitForURL(`**/master-chat/${sessionId}`);
});

flow('lets a second tap open what the first could not', { as: LIN.phoneNumber }, async (stage) => {
  const { press, see, page, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  const data = { kind: 'business', schemaVersion: '3', notificationId: 'long-gone' };
  const push = () => sandbox.sendPush(LIN.phoneNumber, { title: 'News', body: 'Of last year', data });
  sandbox.next('GET /notifications/long-gone', { status: 500 });
  push();
  await press(TAP);
  await see('We couldn’t load this.');
  push();
  await press(TAP);
  await see('has ended or was removed');
  await page.waitForURL('**/notifications');
});

flow('shows the chat service’s push and a live start in front', { as: LIN.phoneNumber }, async (stage) => {
  const { press, see, page, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  sandbox.sendNotification(LIN.id, 'A full moon tonight', 'A good evening to finish something.');
  await see('A full moon tonight');
  await press(TAP);
  await page.waitForURL('**/notifications');

  sandbox.remindOfLive(LIN.phoneNumber, ROOM);
  await press('live_streaming.live_start_notice.open');
  await page.waitForURL(/audience\?roomId=moonlight-tarot/);
});

flow('takes the device back before it logs out', { as: LIN.phoneNumber }, async (stage) => {
  const { press, page, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  const order: string[] = [];
  page.on('response', (answer) => answer.url().endsWith('/push-devices') && order.push('unbound'));
  page.on('request', (request) => request.url().endsWith('/auth/logout') && order.push('logout'));
  sandbox.next('DELETE /live-streaming/push-devices', { delayMs: 300 });
  await press('profile.settings.logout');
  await press('confirm-logout');
  await expect
    .poll(() => sandbox.pushDeviceOf(LIN.phoneNumber))
    .toMatchObject({ hasToken: false, isBound: false });
  expect(order.slice(-2)).toEqual(['unbound', 'logout']);
});

flow('asks once for the permission, and then offers the settings', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, page } = stage;
  await page.addInitScript(() => localStorage.setItem('orlavo.kv.push.blocked', '1'));
  await open('/settings');
  await press('Don’t allow');
  await see('Turn on notifications');
  await press('Open settings');
  await seeNo('Turn on notifications');
  await see('Allow ORLAVO to send you notifications?');
});
