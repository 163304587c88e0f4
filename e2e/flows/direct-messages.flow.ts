/*
 * Direct messages and the message center are tested here, with friends and strangers who either
 * sit at a second window or are played by the sandbox. Writing in one place has to change counts,
 * rows and notices in another, so nearly all checks poll. Badges are read as one joined text, and
 * the log of requests shows what the windows cannot, such as a message posted twice. Failures are
 * queued right before the step they should hit, and the same step is then repeated.
 */
import { CHEN, expect, flow, LIN, NURUL, type Visitor } from '@orlavo/e2e';
import { ARIF, MEI, PUTRI } from '../../sandbox/people/friends';

const AS_LIN = { as: LIN.phoneNumber };
const BELL = 'profile.notification_button.open_notifications';
const ROW = 'message-center.open_direct_conversation';
const FIELD = 'direct-message-input';
const SEND = 'direct-messaging.send_text';
const STRANGER_NOTICE = 'only one message can be sent';
const WAIT = 'Wait for a reply or follow before sending another message.';

async function write({ type, press }: Visitor, text: string) {
  await type(FIELD, text);
  await press(SEND);
}

/**
 * Joins the texts of all matching badges, so the number of badges is checked too: two of them
 * would read "1,2". An empty string means that no badge shows a number.
 */
const counts = ({ page }: Visitor, testID: string, count: string) =>
  expect.poll(async () => (await page.getByTestId(testID).allTextContents()).join()).toBe(count);

flow('two strangers write to each other, and what is unread is counted', AS_LIN, async (lin) => {
  const { sandbox } = lin;
  // The number is optional in the friend's type, hence the fallback.
  const putri = await lin.invite({ as: PUTRI.phoneNumber ?? '' });
  await putri.open('/profile');
  await lin.open('/relationships?tab=following');
  await lin.see(PUTRI.name);
  await lin.settle();
  // The buttons share one test id, so this relies on Putri standing last in the list.
  await lin.page.getByTestId('follow.follow_user_list_item.open_message').last().click();
  await lin.see(STRANGER_NOTICE);
  await lin.settle();
  await lin.type(FIELD, 'What did you dream?');
  // Two quick taps must send one message. Putri's count shows one, and the log below must hold one
  // intent and one authorization.
  await lin.doubleTap(SEND);
  await counts(putri, BELL, '1');
  const sent = (end: string) =>
    sandbox.requests.filter((request) => request.includes('/direct-messages/') && request.endsWith(end));
  expect(sent('/send-intents')).toHaveLength(1);
  expect(sent('/auth')).toHaveLength(1);

  // A stranger gets a single message until the other side replies. The refusal has to survive a
  // reload, so it cannot live in the window alone.
  await write(lin, 'Are you there?');
  await lin.see(WAIT);
  await lin.settle();
  await lin.reload();
  await lin.see(WAIT);
  await lin.checkAccessibility();
  await lin.press('direct-messaging.back');
  await lin.open('/profile');

  await putri.press(BELL);
  await counts(putri, 'message-center-conversation-unread', '1');
  await putri.checkAccessibility();
  await putri.press(ROW);
  await write(putri, 'Of a white hare.');
  await write(putri, 'It had your face!');
  // Putri's two replies are both unread for Lin. Her answer also lifts the limit, so the notice is
  // gone once Lin opens the conversation.
  await counts(lin, BELL, '2');
  await lin.press(BELL);
  await counts(lin, 'message-center-conversation-unread', '2');
  await lin.press('It had your face!');
  await lin.see('Of a white hare.');
  await lin.seeNo(STRANGER_NOTICE);
  await write(lin, 'That is a good sign.');
  await putri.see('That is a good sign.');

  for (const person of [lin, putri]) {
    await person.settle();
    await person.press('direct-messaging.back');
    // Opening the conversation was enough to mark it read, so neither the row nor the bell may
    // show a number now.
    await counts(person, 'message-center-conversation-unread', '');
    await person.press('message-center.back');
    await counts(person, BELL, '');
  }
});

flow('a friend answers, is blocked, and is unblocked', AS_LIN, async (lin) => {
  // In a tunnel: what is missing comes with the network.
  const reconnect = async () => {
    await lin.see('direct-messaging.retry');
    await lin.settle();
    await lin.goOffline();
    await lin.goOnline();
  };
  // Both failures are queued at the start and met one after the other. The first reconnection
  // creates the conversation and brings the field, the second authorizes it and brings the
  // messages.
  lin.sandbox.next('POST /direct-messages/conversations', { status: 503 });
  lin.sandbox.next('POST /direct-messages/conversations/*/auth', { status: 503 });
  await lin.open(`/direct-message?targetUserId=${MEI.id}`);
  await reconnect();
  await lin.see(FIELD);
  await reconnect();
  await lin.see('I drew The Star');
  await lin.seeNo('direct-messaging.retry');
  await write(lin, 'Saturday it is.');
  await lin.see('I was just thinking of you!');
  await lin.press('direct-messaging.open_report_and_block');
  await lin.press('master-chat-report-submit-button');
  await lin.see('You blocked this person.');
  await lin.press('direct-messaging.unblock_account');
  await lin.seeNo('You blocked this person.');
  // This emoji is two code points and four UTF-16 units, yet 500 of them are kept. The limit
  // therefore counts what a reader sees as one character and never cuts an emoji apart.
  await lin.type(FIELD, '👍🏽'.repeat(600));
  expect(await lin.page.getByTestId(FIELD).inputValue()).toBe('👍🏽'.repeat(500));
});

flow('a master answers with a card and a way to consult', AS_LIN, async (lin) => {
  await lin.open(`/direct-message?targetUserId=${CHEN.id}`);
  await lin.see('Talk With Me About Your Question');
  await write(lin, 'Good evening');
  await lin.see('you can reach me through 1V1 consultation');
  // The automatic answer must not bring Lin's own message a second time.
  expect(await lin.page.getByText('Good evening').count()).toBe(1);
  await lin.press('direct-messaging.open_master_card');
  await expect.poll(() => lin.page.url()).toContain('/master-detail?masterId=chen');
});

flow(
  'the center counts a follower, hides a conversation until it goes on, and is cleared',
  AS_LIN,
  async (lin) => {
    const { sandbox, page } = lin;
    sandbox.follow(PUTRI.id, LIN.id);
    await lin.open('/notifications');
    await counts(lin, 'message-center-unread-new_followers', '1');
    await lin.press('New followers');
    await lin.see(NURUL.name);
    await page.goBack();
    await counts(lin, 'message-center-unread-new_followers', '');

    await page.getByTestId(ROW).filter({ hasText: ARIF.name }).hover();
    // Measured after hover(), which may have scrolled the row into view; an earlier box could be
    // out of date.
    const row = await page.getByTestId(ROW).filter({ hasText: ARIF.name }).boundingBox();
    await page.mouse.down();
    // A swipe to the left along the middle of the row uncovers its hide button. A row at 300 that
    // is 80 high is dragged at 340.
    await page.mouse.move(40, (row?.y ?? 0) + (row?.height ?? 0) / 2, { steps: 5 });
    await page.mouse.up();
    await lin.press(`message-center-hide-${sandbox.directConversation(LIN.id, ARIF.id)}`);
    await lin.seeNo(ARIF.name);
    // Hiding lasts until the conversation goes on: a new message brings the row back by itself.
    sandbox.writeDirectMessage(ARIF.id, LIN.id, 'We open on Monday.');
    await lin.see('We open on Monday.');

    sandbox.next('POST /message-center/clear', { status: 503 });
    await lin.press('message-center-clear-button');
    await lin.press('message-center-clear-confirm');
    await lin.see('Unable to complete this action.');
    // The dialog stays open after the failure, so confirming again is enough.
    await lin.press('message-center-clear-confirm');
    await lin.see('No direct messages yet.');
    await lin.seeNo('A good evening to begin');
  },
);

flow(
  'a text that failed outlasts a return to the front, and what is read is told again',
  AS_LIN,
  async (lin) => {
    const { sandbox, page } = lin;
    const path = `/direct-messages/conversations/${sandbox.directConversation(LIN.id, MEI.id)}`;
    // Counts from the start of the flow, so later checks compare with a number taken before.
    const posted = (end: string) => sandbox.requests.filter((request) => request.endsWith(path + end)).length;
    // On a phone whose clock is ahead.
    await page.clock.install({ time: Date.parse(sandbox.now()) + 7_200_000 });
    await lin.open(`/direct-message?targetUserId=${MEI.id}`);
    await lin.see('I drew The Star');
    sandbox.next(`POST ${path}/send-intents`, { status: 503 });
    await write(lin, 'Saturday it is.');
    await lin.see('direct-message-failed');
    await expect.poll(() => lin.find(FIELD).inputValue()).toBe('Saturday it is.');
    await lin.settle();

    const [loads, marks] = [posted('/auth'), posted('/read')];
    // The state is read-only in a browser, so the property is redefined and the event sent by
    // hand. Being configurable lets the second round redefine it.
    for (const state of ['hidden', 'visible']) {
      await page.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
      await lin.settle();
    }
    // Coming back to the front must load the messages again and report them as read again.
    await expect.poll(() => posted('/auth')).toBeGreaterThan(loads);
    await expect.poll(() => posted('/read')).toBeGreaterThan(marks);
    sandbox.writeDirectMessage(MEI.id, LIN.id, 'Still there?');
    await lin.see('Still there?');
    const heightOf = async (text: string) => (await page.getByText(text).first().boundingBox())?.y;
    // A smaller distance from the top means higher up. The phone runs two hours ahead, so sorting
    // by its own clock would put the failed text below Mei's later message.
    expect(await heightOf('Saturday it is.')).toBeLessThan((await heightOf('Still there?')) ?? 0);
    await lin.see('direct-message-failed');
  },
);

flow('the center pages through conversations, and counts and clears offers', AS_LIN, async (lin) => {
  const { sandbox, page } = lin;
  // Twenty senders, 10 to 29, fill the first page of conversations exactly, so the older ones need
  // a second page.
  for (let index = 10; index < 30; index++) {
    const { user } = sandbox.signIn(`+601255500${index}`);
    sandbox.writeDirectMessage(user.id, LIN.id, `Greeting ${index}`);
  }
  sandbox.offerMarketing('in_app', 'gift');
  sandbox.offerMarketing('in_app', 'late');
  await lin.open('/notifications');
  await expect.poll(() => page.getByTestId('message-center-conversation-unread').count()).toBe(20);
  await lin.settle();
  // Taken once the page has settled, as the number to which the third offer adds one.
  const unread = Number(await page.getByTestId('message-center-unread-system').textContent());
  sandbox.offerMarketing('in_app', 'third');
  await counts(lin, 'message-center-unread-system', String(unread + 1));
  await lin.settle();

  // The summary fails while the next page is asked for. After the retry all 23 rows must be there:
  // the 20 new ones and three older ones.
  sandbox.next('GET /message-center/summary', { status: 400 });
  await lin.press('message-center.load_more_direct_conversations');
  await lin.press('message-center.retry');
  await expect.poll(() => page.getByTestId(ROW).count()).toBe(23);
  await lin.seeNo('message-center.load_more_direct_conversations');

  // Whoever leaves before the server has answered finds all of it cleared.
  sandbox.hold('POST /message-center/clear');
  await lin.press('message-center-clear-button');
  await lin.press('message-center-clear-confirm');
  await page.keyboard.press('Escape');
  await lin.press('message-center.back');
  // The answer is released only after the screen has gone, so the clearing has to finish without
  // it.
  await lin.seeNo('message-center-screen');
  sandbox.release();
  // The order is left open and other dismissals may be among them. The third offer counts too,
  // although it came after the center was opened.
  await expect
    .poll(() => sandbox.marketingEvents().filter((event) => event.endsWith(':dismiss')))
    .toEqual(expect.arrayContaining(['gift:dismiss', 'late:dismiss', 'third:dismiss']));
});
