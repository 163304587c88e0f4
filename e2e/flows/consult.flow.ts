/*
 * Leads customers from a master's page into a paid chat or a call, and masters to their inbox.
 * Most flows disturb the way there, with a changed price, a block, too few coins or a failed
 * request, and then check in the sandbox that the question was kept and nothing was paid twice.
 * The same start button carries a consultation through its stages, so what a press does depends on
 * what the page has shown last. reachRoom marks the arrival in the chat.
 */
import { answerPayment, CHEN, expect, flow, LIN, NEW_PHONE_NUMBER, type Visitor } from '@orlavo/e2e';

const AS_LIN = { as: LIN.phoneNumber };
const CONSULT = '/master-chat/consult?masterId=chen';
const START = 'master-chat-consult-now-button';
const FIELD = 'master-chat-consult-question-input';
const QUESTION = 'Should I take the job in Penang?';
/**
 * toMatchObject also compares the length of a list, so a second consultation fails the check, as
 * would a question stored with the spaces around it.
 */
const PAID_ONCE = [{ status: 'ACTIVE', paidCoins: 50, texts: [QUESTION] }];

/**
 * The address must hold a session id of 36 characters and the other person's id, so the consult
 * page itself doesn't match.
 */
const reachRoom = ({ page }: Visitor) =>
  expect.poll(() => page.url()).toMatch(/master-chat\/[\da-f-]{36}\?peerUserId=tencent/);

flow('asks an offline master from her page, pays once, and finds the way back in', AS_LIN, async (stage) => {
  const { open, press, doubleTap, type, see, settle, sandbox, checkAccessibility } = stage;
  const checks = () => sandbox.requests.filter((request) => request === 'GET /master-chat/sessions').length;
  sandbox.setCoins(LIN.phoneNumber, 120);
  sandbox.master('chen', { isAvailable: false });
  await open('/master-detail?masterId=chen');
  await see('master.master_detail.consult_text');
  await settle();
  // Taken once the page is quiet, so that the difference below belongs to the press alone: exactly
  // one look for an open session.
  const earlier = checks();
  await press('master.master_detail.consult_text');
  await see('Balance: 120');
  expect(checks()).toBe(earlier + 1);
  await press(START);
  await see('Write your question first.');
  await type(FIELD, ` ${QUESTION} `);
  await checkAccessibility();
  // Two quick taps may pay once: 120 - 50 leaves the 70 checked at the end.
  await doubleTap(START);
  await reachRoom(stage);

  // Tries the ways back in: from the voice tab over to the text tab, and by the consult address.
  // Both lead to the room that is already paid for.
  await open('/master-detail?masterId=chen');
  await press('master.master_detail.consult_voice');
  await see('Notify Me When Available');
  await press('master-chat-consult-text-tab');
  await reachRoom(stage);
  await open(CONSULT);
  await reachRoom(stage);
  expect(sandbox.consultationsOf(LIN.phoneNumber)).toMatchObject(PAID_ONCE);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(70);
});

flow('takes only the price that its button has shown', AS_LIN, async (stage) => {
  const { open, press, type, see, sandbox } = stage;
  await open(CONSULT);
  await type(FIELD, QUESTION);
  await see('50  ·  Consult Now');
  sandbox.setCoins(LIN.phoneNumber, 120);
  // The price rises after the button has shown 50. The first press takes nothing and shows 60; the
  // second accepts that, and 120 - 60 leaves 60.
  sandbox.master('chen', { chatPrice: 60, callPrice: 9 });
  await press(START);
  await see('The price has changed.');
  await see('60  ·  Consult Now');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(120);
  await press(START);
  await reachRoom(stage);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(60);

  await open('/master-voice-call-consult?masterId=chen');
  await see('9 / Min  ·  Consult Now');
  sandbox.master('chen', { callPrice: 12 });
  await press(START);
  await see('12 / Min  ·  Consult Now');
  await press(START);
  await see('The call costs 12 coins / Min.');
});

flow('says whose block stands in the way of a call', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, sandbox } = stage;
  await open('/master-voice-call-consult?masterId=chen');
  await see('Online');
  // The block comes after the page has shown the master as online, so it is the call that has to
  // discover it and correct the page.
  sandbox.blockPerson(CHEN.phoneNumber, LIN.phoneNumber);
  await press(START);
  await press('Call now');
  await see("You can't consult this master.");
  await seeNo('Online');
});

flow(
  "asks nobody for a birth profile that the device hasn't heard of yet",
  { ...AS_LIN, expectErrors: /503/ },
  async (stage) => {
    const { open, press, type, see, seeNo, settle, sandbox } = stage;
    // An unanswered question about profiles isn't the same as having none: the page has to report
    // an error rather than ask for birth details.
    sandbox.hold('GET /user-profiles', { status: 503 });
    await open(CONSULT);
    await type(FIELD, QUESTION);
    await settle();
    await press(START);
    await see('Something went wrong');
    await seeNo('profile-completion-prompt-confirm');
    sandbox.release();
    // This press fetches the profile and shows whose it is; the next one starts the consultation.
    await press(START);
    await see('Lin Yue');
    await press(START);
    await reachRoom(stage);
  },
);

flow(
  'asks for the birth profile before a free call is confirmed',
  { as: NEW_PHONE_NUMBER },
  async (visitor) => {
    const { open, press, see, seeNo, sandbox } = visitor;
    // With the onboarding skipped, the newcomer stays on the consult page, where the missing
    // profile comes up.
    sandbox.setOnboarding(NEW_PHONE_NUMBER, { stage: 'skipped' });
    sandbox.grantFreeCall(NEW_PHONE_NUMBER);
    await open('/master-voice-call-consult?masterId=aisyah');
    await press('Start Free Call');
    await see('This needs your birth details. Add them now?');
    await seeNo('newcomer-start-confirm');
  },
);

flow('keeps the question over a recharge and a failed activation', AS_LIN, async (stage) => {
  const { open, press, type, see, find, page, sandbox } = stage;
  sandbox.setCoins(LIN.phoneNumber, 10);
  await open(CONSULT);
  await see('Balance: 10');
  await type(FIELD, QUESTION);
  await press(START);
  // Set before the payment, because the activation follows it without another press.
  sandbox.next('POST /master-chat/sessions/*/activate', { status: 503 });
  await press('master-chat.consult.recharge.start_recharge');
  await answerPayment(page);

  await see('Retry');
  expect(await find(FIELD).inputValue()).toBe(QUESTION);
  // The question is fixed while the activation is outstanding, so the retry sends the same text.
  expect(await find(FIELD).isEditable()).toBe(false);
  await press(START);
  await reachRoom(stage);
  expect(sandbox.consultationsOf(LIN.phoneNumber)).toMatchObject(PAID_ONCE);
});

flow(
  "shows a master what is unread, also while messages can't be reached",
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, reload, press, see, settle, sandbox, checkAccessibility } = stage;
    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
    sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Tell me more.');
    // The customer writes last, which leaves her message as the unread one.
    sandbox.writeInConsultation(LIN.phoneNumber, sessionId, QUESTION);
    await open('/master-chat/inbox');
    await see(QUESTION);
    await checkAccessibility();
    sandbox.visitChen();
    await see('pending-order-banner');
    await press('Show read');
    await see('No read messages');

    sandbox.hold('POST /master-chat/sessions/*/auth', { status: 503 });
    await reload();
    await see('Unable to load the received conversations.');
    sandbox.release();
    // The list comes back without a press once the server answers again.
    await see(QUESTION);
    // The newest order takes its place above this one.
    await settle();
    await press(QUESTION);
    await reachRoom(stage);
  },
);

flow(
  'calls from the voice tab, by way of a recharge',
  AS_LIN,
  async ({ open, press, see, find, page, sandbox }) => {
    sandbox.setCoins(LIN.phoneNumber, 0);
    // Who is called is known without it.
    sandbox.hold('GET /master/live-hosts/*/profile');
    await open('/master-detail?masterId=sopheak');
    await press('master.master_detail.consult_voice');
    await see('Balance: 0');
    await press(START);
    await press('master-chat.consult.recharge.start_recharge');
    await answerPayment(page);
    await page.evaluate(() => {
      const { mediaDevices } = navigator;
      const open = mediaDevices.getUserMedia;
      mediaDevices.getUserMedia = async () => {
        // Restores the browser's own method before throwing, so the first attempt finds no
        // microphone and the second one does.
        mediaDevices.getUserMedia = open;
        throw new DOMException('There is none', 'NotFoundError');
      };
    });
    await press('Call now');
    await see('No microphone can be used here.');
    await press('OK');
    await press(START);
    await press('Call now');
    await expect.poll(() => find('realtime-call-waiting').innerText()).toContain('Kru Sopheak');
    await press('realtime-call.realtime_call_outgoing_waiting_modal.minimize');
    expect(await find(START).isDisabled()).toBe(true);
    // The attempt without a microphone has left no call behind.
    expect(sandbox.callsOf(LIN.phoneNumber)).toHaveLength(1);
  },
);

flow('sets a reminder for a busy master, and takes the free call to another', AS_LIN, async (stage) => {
  const { open, press, see, sandbox, checkAccessibility } = stage;
  // 210 seconds are three and a half minutes; the page below promises the three full ones.
  sandbox.grantFreeCall(LIN.phoneNumber, { freeDurationSeconds: 210 });
  await open('/master-detail?masterId=mali');
  await press('master.master_detail.consult_voice');
  // The first press fails and must leave the button as it was, so that the second can set the
  // reminder.
  sandbox.next('PUT /newcomer-consultation/reminders/*', { status: 503 });
  await press('Notify Me When Available');
  await see('Unable to update the reminder.');
  await press('Notify Me When Available');
  await press('Cancel Reminder');
  await see('Availability reminder cancelled.');

  await open('/master-voice-call-consult?masterId=aisyah');
  await see('First 3 min');
  await checkAccessibility();
  await press('Start Free Call');
  await press('newcomer-start-confirm');
  // The call goes on record with no coins paid, and the free call no longer counts as unused.
  await expect.poll(() => sandbox.callsOf(LIN.phoneNumber)).toMatchObject([{ paidCoins: 0 }]);
  expect(sandbox.freeCallOf(LIN.phoneNumber).status).not.toBe('unused');
});
