/*
 * Follows pushes from the sandbox to the page they should open, and checks when a device can be
 * reached. openForPushes comes first in every flow but the last: it returns only when the device
 * is bound, online and present, so that a push sent next can arrive. Most flows then press TAP on
 * the tray and wait for the address it leads to. The later ones look at absence, logout and
 * permission.
 */
import { CHEN, CODE, expect, flow, LIN, type Stage } from '../flow';

const TAP = 'system-tray-open';
const ROOM = 'moonlight-tarot';

/** Opens a page, and waits until pushes can reach it by both roads. */
async function openForPushes({ open, settle, sandbox }: Stage, phoneNumber: string, path = '/settings') {
  // Delivery is switched on before the page opens, and the poll compares the whole record, so one
  // flag out of four still false keeps it waiting.
  sandbox.deliverPushes();
  await open(path);
  await expect
    .poll(() => sandbox.pushDeviceOf(phoneNumber))
    .toEqual({ hasToken: true, isBound: true, isOnLine: true, isPresent: true });
  // The page notes the binding when the answer arrives, and a tap on a live start needs that note.
  await settle();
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
  // The pushes must be sent to a device the server already counts as gone; sent earlier, they
  // could go to the page being left.
  await expect.poll(() => sandbox.pushDeviceOf(CHEN.phoneNumber).isOnLine).toBe(false);
  const sessionId = await sandbox.consult(LIN.phoneNumber, 'chen', 'Is this a good year to move?');
  sandbox.remindOfLive(CHEN.phoneNumber, ROOM, { away: true });

  // Both pushes are waiting at the start. They come one after the other, the live start first
  // although it was sent last, and the order once that has been tapped.
  await open('/settings');
  await see('Moonlight tarot');
  await press(TAP);
  await page.waitForURL(/audience\?roomId=moonlight-tarot/);
  await see('is waiting for your reply.');
  await press(TAP);
  await page.waitForURL(`**/master-chat/${sessionId}`);
});

flow(
  'says that a push is slow to open, and lets a later tap open it',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { press, see, seeNo, settle, page, sandbox } = stage;
    await openForPushes(stage, LIN.phoneNumber);
    const data = { kind: 'business', schemaVersion: '3', notificationId: 'long-gone' };
    const push = () => sandbox.sendPush(LIN.phoneNumber, { title: 'News', body: 'Of last year', data });
    sandbox.hold('GET /notifications/long-gone');
    push();
    await press(TAP);
    await press('profile.notifications.cancel_opening');
    await seeNo('notification-opening');
    // The answer arrives after the opening was cancelled, so it must no longer move the page away
    // from the settings.
    sandbox.release();
    await settle();
    expect(page.url()).toContain('/settings');

    // A failed lookup ends on the list with a general message. The next push gets the sandbox's
    // ordinary answer and another message, which shows that the failure was not kept.
    sandbox.next('GET /notifications/long-gone', { status: 500 });
    push();
    await press(TAP);
    await see('We couldn’t load this.');
    await page.waitForURL('**/notifications');
    push();
    await press(TAP);
    await see('has ended or was removed');
    await page.waitForURL('**/notifications');
  },
);

flow('shows the chat service’s push and a live start in front', { as: LIN.phoneNumber }, async (stage) => {
  const { press, see, page, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  sandbox.sendNotification(LIN.id, 'A full moon tonight', 'A good evening to finish something.');
  await see('A full moon tonight');
  await press(TAP);
  await page.waitForURL('**/notifications');

  // Without the away option the reminder comes up as the app's own notice with its own button, not
  // in the tray.
  sandbox.remindOfLive(LIN.phoneNumber, ROOM);
  await press('live_streaming.live_start_notice.open');
  await page.waitForURL(/audience\?roomId=moonlight-tarot/);
});

flow('follows an offer’s push by either road', { as: LIN.phoneNumber }, async (stage) => {
  const { press, showTab, page, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  for (const [road, target, path] of [
    ['messaging', 'recharge', '/my-wallet'],
    ['im', 'live_list', '/party?surface=party'],
  ] as const) {
    const marketingJump = JSON.stringify({ page: target, fallbackPage: 'home' });
    // The delivery id is the name of the road, which is how the events at the end can tell the two
    // clicks apart.
    const data = { type: 'marketing', marketingDeliveryId: road, marketingJump };
    sandbox.offerMarketing('push', road);
    // The chat service shows its pushes only while the app is away.
    await showTab('hidden');
    sandbox.sendPush(LIN.phoneNumber, { title: 'A gift', body: 'For you', data }, road);
    await press(TAP);
    await showTab('visible');
    await page.waitForURL(path);
  }
  expect(sandbox.marketingEvents()).toEqual(['messaging:click', 'im:click']);
});

flow('clears the page of a push that nobody taps', { as: LIN.phoneNumber, clock: true }, async (stage) => {
  const { see, seeNo, showTab, passTime, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  await showTab('hidden');
  sandbox.sendNotification(LIN.id, 'A full moon tonight', 'A good evening to finish something.');
  await see('system-tray');
  // A minute out of sight must not use up the tray's time, while six seconds in view are enough to
  // clear it.
  await passTime(60_000);
  await see('system-tray');
  await showTab('visible');
  await passTime(6000);
  await seeNo('system-tray');
});

flow(
  'is absent and asks for no live starts while away',
  { as: LIN.phoneNumber, clock: true },
  async (stage) => {
    const { showTab, sandbox, settle, passTime } = stage;
    const isPresent = () => sandbox.pushDeviceOf(LIN.phoneNumber).isPresent;
    const polls = () => sandbox.requests.filter((request) => request.endsWith('/live-start-notices')).length;
    await openForPushes(stage, LIN.phoneNumber);
    await showTab('hidden');
    await expect.poll(isPresent).toBe(false);
    // A request under way when the tab was hidden has to be counted in the earlier number, or it
    // would look like a new one.
    await settle();
    const earlier = polls();
    await passTime(6000);
    await settle();
    expect(polls()).toBe(earlier);
    await showTab('visible');
    await expect.poll(isPresent).toBe(true);
  },
);

flow('takes the device back before it logs out', { as: LIN.phoneNumber }, async (stage) => {
  const { press, page, sandbox } = stage;
  await openForPushes(stage, LIN.phoneNumber);
  const order: string[] = [];
  // The unbinding is noted when its answer arrives, the logout when it is sent, so this order
  // shows that the logout waited.
  page.on('response', (answer) => answer.url().endsWith('/push-devices') && order.push('unbound'));
  page.on('request', (request) => request.url().endsWith('/auth/logout') && order.push('logout'));
  // The delay gives a logout that does not wait the time to get ahead.
  sandbox.next('DELETE /live-streaming/push-devices', { delayMs: 300 });
  await press('profile.settings.logout');
  await press('confirm-logout');
  await expect
    .poll(() => sandbox.pushDeviceOf(LIN.phoneNumber))
    .toMatchObject({ hasToken: false, isBound: false });
  await expect.poll(() => order.slice(-2)).toEqual(['unbound', 'logout']);
});

flow(
  'sends an unheard logout when the network is back, or after the next sign-in',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async (stage) => {
    const { press, type, sandbox, page, settle, goOffline, goOnline } = stage;
    const signOut = async () => {
      await press('profile.settings.logout');
      await press('confirm-logout');
      await page.waitForURL('/login');
      await settle();
    };
    const signIn = async ({ phoneNumber }: { phoneNumber: string }) => {
      await type('auth.login_phone_panel.phone_number', phoneNumber.replace('+60 ', ''));
      await press('auth.login_phone_panel.send_otp');
      await type('auth.login_otp_panel.code', CODE);
      await page.waitForURL('/');
    };
    const isReached = { hasToken: true, isBound: true };
    const isLeft = { hasToken: false, isBound: false };
    const deviceOf = ({ phoneNumber }: { phoneNumber: string }) =>
      expect.poll(() => sandbox.pushDeviceOf(phoneNumber));
    await openForPushes(stage, LIN.phoneNumber);
    await goOffline();
    await signOut();
    // Offline, the server cannot hear of the logout, so the device stays bound until the network
    // is back.
    await deviceOf(LIN).toMatchObject(isReached);
    await goOnline();
    await deviceOf(LIN).toMatchObject(isLeft);

    await press('auth.terms_agreement_gate.agree_terms');
    await signIn(CHEN);
    await openForPushes(stage, CHEN.phoneNumber);
    sandbox.hold('POST /auth/logout', { status: 503 });
    sandbox.hold('DELETE /live-streaming/push-devices', { status: 503 });
    await signOut();
    sandbox.release();
    // The refused calls are not repeated at once: the device is still Chen's until somebody signs
    // in.
    await deviceOf(CHEN).toMatchObject(isReached);
    await press('auth.login.continue_phone');
    await signIn(LIN);
    await deviceOf(CHEN).toMatchObject(isLeft);
    // The belated logout belongs to Chen and must not take the device from Lin, who has just
    // signed in.
    await deviceOf(LIN).toMatchObject(isReached);
  },
);

flow(
  'asks once for the permission, and from the next start on offers the settings',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, seeNo, settle, reload, page } = stage;
    // An init script runs before the app's own code on every load, so the value is also there
    // after the reload.
    await page.addInitScript(() => localStorage.setItem('orlavo.kv.push.blocked', '1'));
    await open('/settings');
    await press('Don’t allow');
    await settle();
    // The start on which the question was refused shows no offer; it appears after the reload.
    await seeNo('Turn on notifications');
    await reload();
    await see('Turn on notifications');
    await press('Open settings');
    await seeNo('Turn on notifications');
    await see('Allow ORLAVO to send you notifications?');
  },
);
