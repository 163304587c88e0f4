/*
 * Lin and Chen hold paid consultations here, first with a window each, then with one window and
 * the sandbox in the other role. The small helpers do the steps that several flows share, and they
 * work on whichever visitor they are given. Money and reply counts are checked twice: in the
 * window as the replies left, and in the sandbox as coins, income and status. The later flows make
 * single requests fail and check that the person is told and can simply try again.
 */
import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';

/**
 * The part of the paid coins that the master earns: 50 coins give him 35.
 */
const MASTERS_SHARE = 0.7;
const AS_LIN = { as: LIN.phoneNumber };
const QUESTION = 'Should I take the job in Penang?';
const FIELD = 'master-chat-input';
const SEND = 'master-chat.master_chat.send_message';
const ACTION = 'master-chat.master_chat.header_action';
const CHART = 'master-chat.master_chat.open_message_chart';
const ALERT = 'master_chat.pending_order_banner.open';

async function write({ type, press }: Visitor, text: string) {
  await type(FIELD, text);
  await press(SEND);
}

/**
 * Has to start on a master's detail page. It returns once the room shows the wait for a first
 * reply, so callers can go on in the room at once.
 */
async function consult({ type, press, see }: Visitor, question: string) {
  await press('master.master_detail.consult_text');
  await type('master-chat-consult-question-input', question);
  await press('master-chat-consult-now-button');
  await see('First reply within');
}

/**
 * A long press: hover() puts the pointer on the message, and the button stays down until the menu
 * is there. Letting go earlier would make it a plain click.
 */
async function openMenuOf({ page, see, settle }: Visitor, text: string) {
  // A list that still moves to its end takes the finger off the message.
  await settle();
  await page.getByTestId('master-chat-peer-message').filter({ hasText: text }).hover();
  await page.mouse.down();
  await see('master-chat.master_chat.copy_message');
  await page.mouse.up();
}

/**
 * Does not wait for the outcome, because one caller makes the first submission fail and checks for
 * that.
 */
async function review({ press, type }: Visitor) {
  await press('master-review-star-5');
  await type('How was it?', 'Clear and kind.');
  await press('Submit');
}

flow('a customer and Master Chen write to each other, to the end and its review', AS_LIN, async (lin) => {
  const { sandbox } = lin;
  // Enough for two consultations at 50 coins: 120 becomes 70 after the first and 20 after the
  // second.
  sandbox.setCoins(LIN.phoneNumber, 120);
  const chen = await lin.invite({ as: CHEN.phoneNumber });
  // Chen waits outside the room, so the alert has to reach him on another screen.
  await chen.open('/profile');
  await lin.open('/master-detail?masterId=chen');
  await consult(lin, QUESTION);

  await chen.press(ALERT);
  await chen.see(CHART);
  // Typed but not sent, so nothing except the typing signal can reach Lin.
  await chen.type(FIELD, 'Take it');
  await lin.see('Typing...');
  await write(chen, 'Take it, after the new year.');
  await lin.see('Take it, after the new year.');
  // The master's replies are what counts. This first one leaves 9, Lin's next question changes
  // nothing, and Chen's second reply leaves 8.
  await lin.see('9 replies left');
  await lin.seeNo(CHART);

  await lin.press('common.chart_mode_chip.open_mode_picker');
  await lin.press('Transit');
  await write(lin, '我应该什么时候搬家？');
  // The mark in front fails the check if Chen gets nothing but the untranslated question.
  await chen.see('[en] 我应该什么时候搬家？');
  await lin.checkAccessibility();
  await chen.checkAccessibility();
  await lin.screenshot('consultation-customer');
  await chen.screenshot('consultation-master');
  await chen.press('Transit of');
  await expect.poll(() => chen.page.url()).toMatch(/zodiac\/transit\?.*lockProfiles=true/);
  await chen.page.goBack();
  await write(chen, 'In the third month.');
  await lin.reload();
  await lin.see('In the third month.');
  await lin.see('8 replies left');

  // Back in the room, somebody is quicker than the count of their replies.
  sandbox.hold('POST /billing/text/sessions/*/sync', { delayMs: 3000 });
  await lin.reload();
  await lin.press(ACTION);
  await lin.press('master-chat-confirm-end');
  sandbox.release();
  await review(lin);
  await lin.seeNo('master-chat-screen');
  await chen.see('This consultation has ended.');
  expect(await chen.find(FIELD).isEditable()).toBe(false);
  expect(sandbox.consultationsOf(LIN.phoneNumber)).toMatchObject([
    { status: 'ENDED', paidCoins: 50, replies: 2 },
  ]);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(70);
  // The check above has proved that there is one consultation, so the empty string merely
  // satisfies the type.
  const sessionId = sandbox.consultationsOf(LIN.phoneNumber)[0]?.sessionId ?? '';
  expect(sandbox.incomeFromConsultation('chen', sessionId)).toBe(50 * MASTERS_SHARE);

  await lin.press('Masters');
  await lin.press('Master Chen');
  await consult(lin, 'And my sister?');
  // A new consultation with the same master must not show the messages of the ended one, and its
  // replies count from the start again.
  await lin.seeNo('In the third month.');
  await chen.press('master-chat.master_chat.back');
  await chen.press(ALERT);
  await write(chen, 'She may wait.');
  await lin.see('She may wait.');
  await lin.see('9 replies left');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(20);
});

flow('one person alone consults a seeded master, and no failure passes in silence', AS_LIN, async (stage) => {
  const { open, press, type, see, seeNo, find, sandbox } = stage;
  sandbox.setCoins(LIN.phoneNumber, 120);
  const sessionId = sandbox.consult(LIN.phoneNumber, 'aisyah', QUESTION);
  // hold() fails matching requests until release(), while next() spoils a single one. The room
  // therefore stays unavailable until the flow lets it recover.
  sandbox.hold('GET /master-chat/sessions/*', { status: 503 });
  await open(`/master-chat/${sessionId}`);
  // The token that the app renews at its start would open the room again by itself.
  await expect.poll(() => sandbox.requests).toContain('POST /auth/refresh');
  await stage.settle();
  await see('Chat unavailable');
  sandbox.release();
  await press('master-chat.master_chat.retry_connection');
  await see('9 replies left');

  // Without a selected profile, sending opens the picker instead, and the question has to stay in
  // the field meanwhile.
  await press('master-chat.master_chat.clear_selected_profile');
  await write(stage, 'And my health?');
  await see('chat-single-profile-picker');
  await stage.page.getByTestId('chat-single-profile-picker').getByText(LIN.name).last().click();
  expect(await find(FIELD).inputValue()).toBe('And my health?');
  // The call is refused, so the message is marked as not sent and its text returns to the field.
  // It costs no reply: the corrected question takes the count from 9 to 8.
  sandbox.nextCall('communication.sendText', { code: 1, message: 'down' });
  await press(SEND);
  await see('Not sent');
  await expect.poll(() => find(FIELD).inputValue()).toBe('And my health?');
  await type(FIELD, 'And my health this year?');
  await press(SEND);
  await see('8 replies left');

  // It arrives, and only its answer is lost.
  sandbox.nextCall('communication.sendText', { loseAnswer: true });
  await write(stage, 'And my sleep?');
  await see('7 replies left');
  await expect.poll(() => find(FIELD).inputValue()).toBe('');
  // The one mark belongs to the refused message. The message whose answer was lost did arrive, so
  // it must not be marked as well.
  expect(await stage.page.getByText('Not sent').count()).toBe(1);

  sandbox.next('POST /billing/text/sessions/*/end', { status: 503 });
  await press(ACTION);
  await press('master-chat-confirm-end');
  await see("The consultation couldn't be ended.");
  await press(ACTION);
  await press('master-chat-confirm-end');
  sandbox.next('POST /reviews/master-chat', { status: 503 });
  await review(stage);
  await see("Your review wasn't sent.");
  // Stars and words are not entered again, so the form must have kept them through the failure.
  await press('Submit');
  await seeNo('master-chat-screen');
  const [ended] = sandbox.consultationsOf(LIN.phoneNumber);
  // Three answered questions, seen above as 9, 8 and 7 replies left.
  expect(ended).toMatchObject({ status: 'ENDED', replies: 3 });
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(120 - (ended?.paidCoins ?? 0));
});

flow(
  'a master reports a long message once, also when the end fails',
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, press, see, page, sandbox } = stage;
    sandbox.setCoins(LIN.phoneNumber, 120);
    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen', QUESTION);
    sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Tell me more.');
    // Nine characters 220 times make 1980, far more than the 500 that a report may carry.
    sandbox.writeInConsultation(LIN.phoneNumber, sessionId, 'Buy now! '.repeat(220));
    const reports: string[] = [];
    page.on('request', (request) => {
      if (request.url().endsWith('/report-and-block')) reports.push(request.postDataJSON().details);
    });
    await open(`/master-chat/${sessionId}`);
    await see('9 replies left');
    await openMenuOf(stage, 'Buy now!');
    await press('master-chat.master_chat.report_message');
    // The report itself goes through and the end after it fails. The second press must therefore
    // repeat the end without reporting again.
    sandbox.next('POST /billing/text/sessions/*/end', { status: 503 });
    await press('Submit report');
    await see("The consultation couldn't be ended.");
    await press('Submit report');
    await see('Report submitted');
    // One entry proves that a single report was sent, and its length that the text was cut to 500
    // characters.
    expect(reports.map(({ length }) => length)).toEqual([500]);
    expect(sandbox.consultationsOf(CHEN.phoneNumber)[0]).toMatchObject({ sessionId, status: 'ENDED' });
  },
);
