/*
 * Plays voice calls in browser pages and compares what the pages show and let be heard with what
 * the sandbox has on record. One flow joins two visitors, the others leave the master to the
 * sandbox. The coins before a call are read or worked out, so that checkBill can hold summary,
 * call record and wallet against one another. Holding, failing and releasing requests brings about
 * the moments between two steps. The watchers for microphone and renders have to go in before the
 * page they watch is opened.
 */
import { answerPayment, CHEN, cue, expect, flow, LIN, type Stage, type Visitor } from '@orlavo/e2e';
import { AISYAH } from '../../sandbox/people/masters';
import { watchRenders } from '../renders';

const ROOM = 'realtime-call.realtime_call_room';
const CONNECTED = 'realtime-call-room-connected';
const TIMER = 'realtime-call-room-call-timer';
const BILL = 'realtime-call-room-billing';
const INPUT = 'realtime-call-room-chat-input';
/**
 * A strict upper bound: a reading of 30 already fails. The flow also asks for more than 0, so a
 * watcher that saw nothing can't pass.
 */
const MOST_COMPONENTS_IN_A_TICK = 30;

declare global {
  interface Window {
    microphones: MediaStreamTrack[];
  }
}

/**
 * The init script runs in each document that loads afterwards, ahead of the app's own code. It
 * therefore has to be called before open, and the list starts empty again with every reload.
 */
const watchMicrophone = ({ page }: Visitor) =>
  page.addInitScript(() => {
    window.microphones = [];
    const { mediaDevices } = navigator;
    // Without bind the browser's method would lose its receiver and throw "Illegal invocation"
    // when called as a plain function.
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      window.microphones.push(...stream.getTracks());
      return stream;
    };
  });

/**
 * A track stays 'live' until it is stopped, so a track that is merely disabled still counts as
 * open. The call throws in a document that loaded without watchMicrophone, because the list
 * doesn't exist there.
 */
const isMicrophoneOpen = ({ page }: Visitor) =>
  page.evaluate(() => window.microphones.some(({ readyState }) => readyState === 'live'));

async function callFromPage({ open, press }: Visitor, masterId: string) {
  await open(`/master-voice-call-consult?masterId=${masterId}`);
  await press('Consult Now');
  await press('Call now');
}

async function hangUp({ press }: Visitor) {
  await press(`${ROOM}.exit_room`);
  await press('common.confirmation_modal.confirm');
}

async function write({ type, find }: Visitor, text: string) {
  await type(INPUT, text);
  await find(INPUT).press('Enter');
}

/** Gives the ended call, once the summary and the wallet have been held against it. */
async function checkBill({ find, sandbox }: Stage, coinsBefore: number) {
  // Text that is no number becomes NaN and an empty one 0; both fail the comparison with 0 below.
  const total = Number(await find('realtime-call-summary-total-cost').textContent());
  const [call] = sandbox.callsOf(LIN.phoneNumber);
  expect(total).toBeGreaterThan(0);
  expect(call).toMatchObject({ status: 'ENDED', paidCoins: total });
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(coinsBefore - total);
  return call;
}

flow(
  'a customer and a master talk, write, reload, and settle',
  { as: LIN.phoneNumber, expectErrors: /401|409/ },
  async (lin) => {
    const { sandbox, invite } = lin;
    const chen = await invite({ as: CHEN.phoneNumber });
    await Promise.all([watchMicrophone(lin), watchMicrophone(chen)]);
    // Chen's device runs ten minutes fast. A call timer that trusted it would be off by 10:00,
    // which the patterns below don't accept.
    await chen.page.clock.setSystemTime(Date.now() + 600_000);
    const coins = sandbox.coinsOf(LIN.phoneNumber);
    await chen.open('/master-center');
    // Without a match this gives NaN, which is not >= 0. The poll below thus waits until the
    // figure has been rendered, before it is kept as the starting point.
    const earned = async () =>
      Number(/([\d.]+) today/.exec(await chen.page.locator('body').innerText())?.[1]);
    await expect.poll(earned).toBeGreaterThanOrEqual(0);
    const earnedBefore = await earned();

    await callFromPage(lin, 'chen');
    await chen.press('Answer Call');
    await Promise.all([lin.see(CONNECTED), chen.see(CONNECTED), lin.hear(CHEN), chen.hear(LIN)]);
    await lin.see('Consumed: 3 ORLAVO Coins');
    // Accepts 00:01 to 09:59 except full minutes, so the timer must have left 00:00 and must not
    // show the ten minutes of Chen's clock.
    await expect.poll(() => chen.find(TIMER).textContent()).toMatch(/^0\d:(?!00)/);
    await lin.checkAccessibility('realtime-call-room-screen');

    // Muting works in one direction: Chen stops hearing Lin, while she still hears him.
    await lin.press('Mute microphone');
    await chen.hearNo(LIN);
    await lin.hear(CHEN);
    await lin.press('Unmute microphone');
    await chen.hear(LIN);

    await write(chen, '你好');
    await lin.see('realtime-call-room-translation');
    await chen.seeNo(`${ROOM}.open_profile_picker`);

    // The message has to come back after the reload, and the sound with it, without anyone calling
    // again.
    await lin.reload();
    await Promise.all([lin.see('你好'), chen.hear(LIN)]);
    // The app begins anew elsewhere, as after a crash.
    await chen.open('/master-center');
    await Promise.all([chen.see(CONNECTED), lin.hear(CHEN)]);
    // They look something up in a second window, and stay in the call.
    const second = await chen.newWindow();
    await second.open('/');
    await second.settle();
    await chen.see(CONNECTED);
    await second.page.close();
    sandbox.expireToken(LIN.phoneNumber);
    const chartMayGo = cue();
    // Set before the profile is picked, so that the message sent for Daniel is the one that waits.
    // The text written after it reaches Chen first, and the chart can be opened once the cue is
    // given.
    sandbox.nextCall('communication.sendText', { until: chartMayGo });
    await lin.press(`${ROOM}.open_profile_picker`);
    await lin.press('Daniel');
    await write(lin, 'This is my partner');
    await chen.see('This is my partner');
    chartMayGo.give();
    await chen.press(`${ROOM}.open_message_chart`);
    await expect.poll(() => chen.page.url()).toContain('/zodiac/natal');
    await chen.page.goBack();
    sandbox.visitChen();
    await chen.press('master_chat.pending_order_banner.open');
    await chen.type('master-chat-input', 'Dear friend, this year');
    await Promise.all([lin.hear(CHEN), chen.hear(LIN)]);

    // The end of the call can't complete until the release below. Meanwhile Lin sees "Ending",
    // Chen already hears nothing from her, and the bill has to stand still.
    sandbox.hold('POST /realtime-call/sessions/*/end');
    await hangUp(lin);
    await lin.see('Ending');
    const bill = await lin.find(BILL).textContent();
    await chen.hearNo(LIN);
    const hungUpAt = Date.parse(sandbox.now());
    // Waits for more than two seconds on the sandbox's clock, which is time enough for a bill that
    // still ran to show it.
    await expect.poll(() => Date.parse(sandbox.now())).toBeGreaterThan(hungUpAt + 2000);
    expect(await lin.find(BILL).textContent()).toBe(bill);
    sandbox.release();
    const call = await checkBill(lin, coins);
    await lin.hearNo(CHEN);
    await chen.see(`${LIN.name} ended the call`);
    // A time that begins with 0 again rules out the ten minutes by which Chen's clock is ahead.
    await chen.see('Connected Time 0');
    await chen.press('OK');
    // What he is writing elsewhere stays, and the room behind it has gone.
    expect(await chen.find('master-chat-input').inputValue()).toBe('Dear friend, this year');
    await chen.page.goBack();
    // The day's earnings grow by the income of this one call, compared with the figure read before
    // it.
    await expect.poll(earned).toBe(earnedBefore + (call?.income ?? 0));
    expect([await isMicrophoneOpen(lin), await isMicrophoneOpen(chen)]).toEqual([false, false]);

    await lin.checkAccessibility('realtime-call-summary-screen');
    await lin.type('realtime-call-summary-comment-input', 'Calm and clear');
    // Fails just the next review, so the second press on the same button gets through with the
    // comment still in place.
    sandbox.next('POST /reviews', { status: 503 });
    await lin.press('realtime-call-summary-submit-button');
    await lin.see('Review not submitted');
    await lin.press('OK');
    await lin.press('realtime-call-summary-submit-button');
    await lin.see('Your review has been submitted.');
    await lin.press('OK');
    await lin.seeNo('realtime-call-summary-screen');

    // The invitation link of an ended call leads to its summary. The same balance check passes
    // again, so opening it has cost nothing more.
    await lin.open(`/realtime-call-room?action=invitation&sessionId=${call?.sessionId}`);
    await checkBill(lin, coins);
    await lin.type('realtime-call-summary-comment-input', 'Once more');
    await lin.press('realtime-call-summary-submit-button');
    await lin.see('You have already reviewed this consultation.');
    await lin.press('OK');
    await lin.seeNo('realtime-call-summary-screen');
  },
);

flow(
  'alone with a seeded master: captions, a clock that renders only itself, a recharge, and an end with the coins',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { see, press, hear, hearNo, page, sandbox } = lin;
    await watchMicrophone(lin);
    const countRenders = await watchRenders(page, TIMER);
    // A step costs 2 coins here: 5 - 2 leaves 3 on connecting, and 3 - 2 leaves 1 after the first
    // minute. That doesn't cover another step, hence the warning and the recharge.
    sandbox.setCoins(LIN.phoneNumber, 5);
    await callFromPage(lin, 'aisyah');
    await see(CONNECTED);
    expect(await isMicrophoneOpen(lin)).toBe(true);
    await see('Consumed: 2 ORLAVO Coins');
    sandbox.say(AISYAH.id, { text: 'This year is kind to you, and the next one too' });
    await Promise.all([see('This year is kind'), hear(AISYAH)]);

    const usual = await countRenders();
    expect(usual).toBeGreaterThan(0);
    expect(usual).toBeLessThan(MOST_COMPONENTS_IN_A_TICK);

    await sandbox.advanceClock(60_000);
    await press('Your coins run out in');
    await press('realtime-call.recharge.start_recharge');
    await answerPayment(page);
    await sandbox.advanceClock(60_000);
    await see('Consumed: 6 ORLAVO Coins');
    sandbox.setCoins(LIN.phoneNumber, 1);
    await sandbox.advanceClock(60_000);
    // The wallet was set to 1 after 6 coins had been paid, so 7 is the balance that makes the sum
    // come out: 7 - 6 = 1.
    expect(await checkBill(lin, 7)).toMatchObject({
      endReason: 'INSUFFICIENT_BALANCE_ON_NEXT_STEP',
      paidCoins: 6,
    });
    // Three advances of 60 seconds make three minutes; the refused fourth step adds no time.
    await see('03:00');
    await hearNo(AISYAH);
    expect(await isMicrophoneOpen(lin)).toBe(false);
  },
);

flow(
  'a call that was hung up stays so: when the app begins anew before the server knows, and without a network',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { sandbox, open, press, see, goOffline, goOnline } = lin;
    await callFromPage(lin, 'aisyah');
    await see(CONNECTED);
    sandbox.hold('POST /realtime-call/sessions/*/end', { status: 503 });
    await hangUp(lin);
    await see('realtime-call.realtime_call_summary.retry');
    // Installed after the first call, so that it records just what the newly opened page asks for.
    await watchMicrophone(lin);
    // Marks the end of the request log. The poll below then can't be satisfied by a lookup from
    // the first call, and the microphone is checked after the app has had its chance to rejoin.
    const asked = sandbox.requests.length;
    await open('/master-voice-call-consult?masterId=aisyah');
    await expect
      .poll(() => sandbox.requests.slice(asked))
      .toContain('GET /realtime-call/invitations/current');
    sandbox.release();
    await press('Consult Now');
    expect(await isMicrophoneOpen(lin)).toBe(false);

    // Read after the first call, so that checkBill below weighs the second call alone.
    const coins = sandbox.coinsOf(LIN.phoneNumber);
    await press('Call now');
    await see(CONNECTED);
    await goOffline();
    await hangUp(lin);
    await see("You're offline");
    await goOnline();
    await checkBill(lin, coins);
  },
);
