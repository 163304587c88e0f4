import { answerPayment, CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';

const AS_LIN = { as: LIN.phoneNumber };
const CONSULT = '/master-chat/consult?masterId=chen';
const START = 'master-chat-consult-now-button';
const FIELD = 'master-chat-consult-question-input';
const QUESTION = 'Should I take the job in Penang?';
const PAID_ONCE = [{ status: 'ACTIVE', paidCoins: 50, texts: [QUESTION] }];

const reachRoom = ({ page }: Visitor) =>
  expect.poll(() => page.url()).toMatch(/master-chat\/[\da-f-]{36}\?peerUserId=tencent/);

flow('asks a master from her page, pays once, and finds the way back in', AS_LIN, async (stage) => {
  const { open, press, doubleTap, type, see, sandbox, checkAccessibility } = stage;
  sandbox.setCoins(LIN.phoneNumber, 120);
  await open('/master-detail?masterId=chen');
  await press('master.master_detail.consult_text');
  await see('Balance: 120');
  await press(START);
  await see('Write your question first.');
  await type(FIELD, ` ${QUESTION} `);
  await checkAccessibility();
  await doubleTap(START);
  await reachRoom(stage);

  await open('/master-detail?masterId=chen');
  await press('master.master_detail.consult_text');
  await reachRoom(stage);
  await open(CONSULT);
  await reachRoom(stage);
  expect(sandbox.consultationsOf(LIN.phoneNumber)).toMatchObject(PAID_ONCE);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(70);
});

flow('keeps the question over a recharge and a failed activation', AS_LIN, async (stage) => {
  const { open, press, type, see, find, page, sandbox } = stage;
  sandbox.setCoins(LIN.phoneNumber, 10);
  await open(CONSULT);
  await see('Balance: 10');
  await type(FIELD, QUESTION);
  await press(START);
  sandbox.next('POST /master-chat/sessions/*/activate', { status: 503 });
  await press('master-chat.consult.recharge.start_recharge');
  await answerPayment(page);

  await see('Retry');
  expect(await find(FIELD).inputValue()).toBe(QUESTION);
  expect(await find(FIELD).isEditable()).toBe(false);
  await press(START);
  await reachRoom(stage);
  expect(sandbox.consultationsOf(LIN.phoneNumber)).toMatchObject(PAID_ONCE);
});

flow(
  "shows a master what is unread, also while messages can't be reached",
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, reload, press, see, sandbox, checkAccessibility } = stage;
    sandbox.consult(LIN.phoneNumber, 'chen', QUESTION);
    await open('/master-chat/inbox');
    await see(QUESTION);
    await checkAccessibility();
    await press('Show read');
    await see('No read messages');

    sandbox.hold('POST /master-chat/sessions/*/auth', { status: 503 });
    await reload();
    await see('Unable to load the received conversations.');
    sandbox.release();
    await press(QUESTION);
    await reachRoom(stage);
  },
);
