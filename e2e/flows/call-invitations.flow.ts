/*
 * Follows voice calls from both ends: the caller who waits, the master who is rung, and the
 * newcomer with a free call. The sandbox plays the other party, and its record of calls tells how
 * each one ended and what it cost. The app learns of changes through a socket, which one flow cuts
 * to see that it catches up afterwards. Several flows also lose or refuse a reply, to check that
 * the call can still be ended or answered.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';

const INCOMING = 'realtime-call.realtime_call_invitation_coordinator';
const WAITING = 'realtime-call.realtime_call_outgoing_waiting_modal';
const WINDOW = 'realtime-call.realtime_call_outgoing_waiting_window';

flow(
  'waits with music, in a window that stays on the screen, and cancels',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, seeNo, find, page, sandbox, checkAccessibility } = stage;
    // Music that isn't paused may still be waiting to start, so its position must have moved as
    // well.
    const isPlaying = () =>
      page.evaluate(() =>
        [...document.querySelectorAll('audio')].some((music) => !music.paused && music.currentTime > 0),
      );
    sandbox.placeCall(LIN.phoneNumber, 'chen');
    await open('/profile');
    await see('Waiting for the master to answer');
    await checkAccessibility('realtime-call-waiting');
    await press('Pause music');
    await expect.poll(isPlaying).toBe(false);
    await press('Resume music');
    await expect.poll(isPlaying).toBe(true);

    await press(`${WAITING}.minimize`);
    await expect.poll(() => find('realtime-call-waiting-window').innerText()).toContain('Master Chen');
    // The drag starts on the part that expands the window when pressed, so the window must tell a
    // drag from a press and stay small.
    await page.getByTestId(`${WINDOW}.expand_from_body`).hover();
    await page.mouse.down();
    await page.mouse.move(1, 1, { steps: 40 });
    await page.mouse.up();
    // The pointer goes to 1, 1, but the window stops 16 pixels from both edges.
    await expect
      .poll(() => page.getByTestId('realtime-call-waiting-window').boundingBox())
      .toMatchObject({ x: 16, y: 16 });

    // The first attempt to cancel fails, so the call must remain and be cancelled from the large
    // view.
    sandbox.next('POST /realtime-call/invitations/*/cancel', { status: 503 });
    await press(`${WINDOW}.cancel_call`);
    await see('Unable to cancel this voice invite right now.');
    await press(`${WINDOW}.expand`);
    await press(`${WAITING}.cancel_call`);
    await seeNo('Waiting for the master to answer');
    await expect.poll(isPlaying).toBe(false);
    expect(sandbox.callsOf(LIN.phoneNumber)).toMatchObject([{ invitation: 'cancelled', paidCoins: 0 }]);
  },
);

flow('rings for nobody who has signed out', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, page, sandbox } = stage;
  await open('/settings');
  sandbox.placeCall(LIN.phoneNumber, 'chen');
  // The waiting dialog lies over the page, and has to be made small before the settings can be
  // reached.
  await press(`${WAITING}.minimize`);
  await press('profile.settings.logout');
  await press('confirm-logout');
  await page.waitForURL('/login');
  await expect.poll(() => sandbox.callsOf(LIN.phoneNumber)).toMatchObject([{ invitation: 'cancelled' }]);
});

flow(
  'learns what happened while its socket was down',
  { as: LIN.phoneNumber },
  async ({ open, press, see, page, sandbox }) => {
    // What happens while the socket is down sends no message to the app, which must find out for
    // itself once connected again.
    async function inAGap(happen: () => unknown) {
      sandbox.cutSignaling(LIN.phoneNumber);
      await happen();
      sandbox.cutSignaling(LIN.phoneNumber, false);
    }
    await open('/profile');
    // The socket has to be up first, or there would be nothing to cut.
    await expect.poll(() => sandbox.isReachable(LIN.phoneNumber)).toBe(true);
    for (const answer of ['rejects', 'accepts']) {
      await inAGap(() => sandbox.placeCall(LIN.phoneNumber, 'chen'));
      await see('Waiting for the master to answer');
      // The second round stops here with the call still waiting, so that it can be picked up after
      // the loop.
      if (answer === 'accepts') break;
      await inAGap(() => sandbox.hangUp(CHEN.phoneNumber));
      await see('Voice invite ended');
      await press('OK');
    }
    await inAGap(() => sandbox.pickUpCall(LIN.phoneNumber));
    await expect.poll(() => page.url()).toContain('/realtime-call-room');
  },
);

flow(
  'a master rejects, blocks, and answers although the reply is lost',
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, press, see, seeNo, page, sandbox, checkAccessibility } = stage;
    await open('/profile');
    sandbox.ringMaster();
    await see('Mei Ling');
    await see('Please respond within 3 minutes');
    await checkAccessibility('realtime-call-incoming');
    await press(`${INCOMING}.reject_incoming_invitation`);
    await seeNo('Answer Call');

    sandbox.ringMaster();
    await press(`${INCOMING}.report_incoming_invitation`);
    await page.getByRole('alertdialog').getByRole('button', { name: 'Report and block' }).click();
    await see('Caller blocked');
    await press('OK');
    // Reporting a caller also rejects the call, so both calls end the same way.
    await expect
      .poll(() => sandbox.callsOf(CHEN.phoneNumber))
      .toMatchObject([{ invitation: 'rejected' }, { invitation: 'rejected' }]);
    // The block holds on the server too. The call is wrapped in a function so that the throw can
    // be caught.
    expect(() => sandbox.ringMaster()).toThrow('cannot be called');

    // The first caller is blocked by now, so somebody else has to ring.
    const sessionId = sandbox.ringMaster('chen', LIN.phoneNumber);
    // The server accepts but its reply is lost, and the app must still reach the room of this very
    // session.
    sandbox.next('POST /realtime-call/invitations/*/accept', { loseAnswer: true });
    await press('Answer Call');
    await expect.poll(() => page.url()).toContain(sessionId);
    await seeNo('Answer Call');
  },
);

flow('lays no dialog of the page below over a call', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, sandbox } = stage;
  await open('/settings');
  await press('profile.settings.logout');
  await see('confirm-logout');
  sandbox.ringMaster();
  // This press gets through only if the sign-out dialog doesn't cover the call.
  await press('Answer Call');
  await see('realtime-call.realtime_call_room.exit_room');
  await seeNo('confirm-logout');
});

flow(
  'a newcomer is offered another master, talks, and hangs up for nothing',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, find, reload, page, sandbox } = stage;
    // The balance is noted before the call, to be compared once it is over.
    const coins = sandbox.coinsOf(LIN.phoneNumber);
    sandbox.grantFreeCall(LIN.phoneNumber);
    sandbox.placeFreeCall(LIN.phoneNumber, 'chen');
    await open('/profile');
    await see('Response time left');
    sandbox.hangUp(CHEN.phoneNumber);
    await see('Recommended Master');
    // The offer of another master must outlast a reload.
    await reload();
    sandbox.next('POST /newcomer-consultation/attempts/*/replace', { status: 503 });
    await press('Start Free Call');
    await see('Unable to start the free consultation.');
    await press('Start Free Call');
    await expect.poll(() => page.url()).toContain('/realtime-call-room');
    await see('Hello, I can hear you well.');
    // Two calls have been made by now, and the first in the list is the running one.
    expect(sandbox.callsOf(LIN.phoneNumber)[0]).toMatchObject({ status: 'ACTIVE', paidCoins: 0 });

    await press('realtime-call.realtime_call_room.exit_room');
    await press('newcomer-end-consultation-confirm');
    await expect.poll(() => find('realtime-call-summary-total-cost').textContent()).toContain('0.00');
    expect(sandbox.callsOf(LIN.phoneNumber)[0]).toMatchObject({ status: 'ENDED', endReason: 'USER_HANGUP' });
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(coins);
    await press('realtime-call-summary-back-button');
    await see('profile.me.open_followers');
  },
);

flow(
  'tells a newcomer when no other master is left',
  { as: LIN.phoneNumber },
  async ({ open, press, see, seeNo, sandbox }) => {
    // With these masters away, nobody is left to offer when the first one doesn't answer.
    for (const id of ['aisyah', 'wulan', 'su']) sandbox.master(id, { isAvailable: false });
    sandbox.grantFreeCall(LIN.phoneNumber);
    sandbox.placeFreeCall(LIN.phoneNumber, 'chen');
    await open('/profile');
    await see('Response time left');
    // The time to answer runs out by moving the sandbox's clock on by 60 seconds. The countdown is
    // awaited first, so that the call is already waiting when the time jumps.
    await sandbox.advanceClock(60_000);
    await see('No other selected advisors');
    await press('newcomer-replacement-terminal-close');
    await seeNo('Recommended Master');
  },
);
