/*
 * Drives whole consultations through a running sandbox, from opening to settlement. Customers and
 * masters call the HTTP API as signed-in people, while messages, coins and the passing of time go
 * through the sandbox's own switches. Each test gets a new sandbox in which Lin has 100 coins, so
 * what she paid can be read off her balance.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { DAY_MS, MINUTE_MS } from '../clock';
import { served } from '../masters/served';
import { AISYAH } from '../people/masters';
import { CHEN, LIN, NURUL } from '../people/seed';
import { logIn } from '../relay/logins';
import { type RunningSandbox, startSandbox } from '../server';
import { FIRST_REPLY_MS } from './orders';

const COINS = 100;
let sandbox: RunningSandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
  sandbox.setCoins(LIN.phoneNumber, COINS);
});
afterEach(async () => {
  // Every test also fails on a fault in the background or a ledger that doesn't add up, even if
  // its own checks pass.
  expect([...sandbox.faults, ...sandbox.auditLedger()]).toEqual([]);
  await sandbox.close();
});

/**
 * Signs in anew for each call. The fields of the answer are spread after the HTTP status, so a
 * body with its own top-level status would replace it.
 */
async function call(who: { phoneNumber: string | null }, route: string, body = {}, language = 'en') {
  const [method, path] = route.split(' ');
  const { accessToken } = await sandbox.signIn(who.phoneNumber ?? '');
  const answer = await fetch(`${sandbox.url}/api${path}`, {
    method,
    headers: { authorization: `Bearer ${accessToken}`, 'accept-language': language },
    body: method === 'POST' ? JSON.stringify(body) : undefined,
  });
  return { status: answer.status, ...((await answer.json()) as { session: { sessionId: string } }) };
}

/**
 * Only opens the consultation: there is no order and no charge until it is activated.
 */
const open = async (masterId = 'chen', language = 'en') =>
  (await call(LIN, 'POST /master-chat/sessions', { masterId }, language)).session.sessionId;
const activate = (id: string) => call(LIN, `POST /master-chat/sessions/${id}/activate`);
const sync = (id: string, body = {}, who: typeof LIN | typeof NURUL = LIN) =>
  call(who, `POST /billing/text/sessions/${id}/sync`, body);
const end = (id: string) => call(LIN, `POST /billing/text/sessions/${id}/end`);
const question = (id: string, text = 'When?') => sandbox.writeInConsultation(LIN.phoneNumber, id, text);
const answer = (id: string) => sandbox.writeInConsultation(CHEN.phoneNumber, id, 'Soon.');
/**
 * Measured against the 100 coins from the start, so it is wrong once a test sets the balance to
 * something else.
 */
const paid = () => COINS - sandbox.coinsOf(LIN.phoneNumber);

test('charges once, when the order has both its question and its activation', async () => {
  const id = await open();
  // Without an order there is nothing to sync yet.
  expect(await sync(id)).toMatchObject({ status: 404 });
  expect(await activate(id)).toMatchObject({ order: { status: 'WAIT_USER_FIRST_MESSAGE' } });
  // Until the order runs, only the customer's question is let through.
  expect(() => answer(id)).toThrow('not running');
  expect(paid()).toBe(0);

  const customerMessageId = question(id);
  // From here on, the sync and the second activation repeat what has already happened; the price
  // of 50 must still be taken only once.
  await sync(id, { customerMessageId });
  await activate(id);
  expect(await sync(id, { customerMessageId })).toMatchObject({ order: { status: 'ACTIVE' } });
  expect(paid()).toBe(50);
  // Nurul has no part in this consultation, so to her it doesn't exist.
  expect(await sync(id, {}, NURUL)).toMatchObject({ status: 404 });
  expect(
    await call(LIN, 'POST /billing/check-eligibility', { scene: 'TEXT', masterId: 'chen' }),
  ).toMatchObject({
    eligible: false,
    existingOrder: { status: 'ACTIVE' },
  });
});

test('an activation that lacked coins can be repeated after a recharge', async () => {
  const id = await open();
  question(id);
  // One coin less than the price of 50.
  sandbox.setCoins(LIN.phoneNumber, 49);
  expect(await activate(id)).toMatchObject({ code: 'INSUFFICIENT_BALANCE_ON_ACTIVATE' });
  // The failed order stays visible, and the same consultation is activated again below without a
  // new question.
  expect(await sync(id)).toMatchObject({ order: { status: 'FAILED' } });
  sandbox.setCoins(LIN.phoneNumber, COINS);
  expect(await activate(id)).toMatchObject({
    order: { status: 'ACTIVE' },
    walletSnapshot: { availableCoins: 50 },
  });
});

// Each row holds the end reason, the number of replies, what closes the order, and the coins the
// customer is out of in the end. In the last row nothing needs to be done, since the tenth reply
// itself closes the order.
test.each<[string, number, (id: string) => unknown, number]>([
  ['MASTER_NO_ANSWER_TIMEOUT', 0, () => sandbox.advanceClock(FIRST_REPLY_MS), 0],
  ['USER_CANCEL_BEFORE_TRIGGER', 0, end, 0],
  ['USER_HANGUP', 1, end, 50],
  ['TEXT_VALID_DURATION_EXPIRED', 1, () => sandbox.advanceClock(DAY_MS), 50],
  ['TEXT_MAX_REPLIES_REACHED', 10, () => {}, 50],
])('closes with %s after %i replies, and settles once', async (endReason, replies, close, cost) => {
  const id = sandbox.consult(LIN.phoneNumber, 'chen');
  for (let count = 0; count < replies; count++) answer(id);
  await close(id);
  // Ending an order that is already closed must keep its first end reason and report the same
  // settlement.
  expect(await end(id)).toMatchObject({
    order: { endReason },
    settlementSnapshot: { chargedCoins: cost, textMasterReplyCount: replies },
  });
  // Another day gives any timer left over from the order its chance to settle a second time.
  await sandbox.advanceClock(DAY_MS);
  expect(paid()).toBe(cost);
  const incomes = sandbox.store
    .get(served)
    .flatMap(({ sessionId, income }) => (sessionId === id ? [income] : []));
  // Exactly one income of 35 is recorded for a paid order of 50, and none at all when the customer
  // got the coins back.
  expect(incomes).toEqual(cost ? [35] : []);
  expect(() => question(id)).toThrow('not running');
});

test('lists an order as pending for its master until he replies, and as ongoing for its customer', async () => {
  const id = sandbox.consult(LIN.phoneNumber, 'chen');
  // Asks both sides at the same moment, since one reply has to change both lists.
  const lists = () =>
    Promise.all([
      call(CHEN, 'GET /master-chat/sessions/pending-alerts'),
      call(LIN, 'GET /orders/ongoing-consultations'),
    ]);
  expect(await lists()).toMatchObject([
    { alerts: [{ sessionId: id }] },
    { items: [{ state: 'waiting_first_reply' }] },
  ]);
  answer(id);
  expect(await lists()).toMatchObject([
    { alerts: [] },
    { items: [{ state: 'text_active', previewText: 'Soon.' }] },
  ]);
});

test("a seeded master answers in the customer's language, and one never does", async () => {
  const id = await open('aisyah', 'ms');
  question(id);
  await activate(id);
  // This is the master who never answers, so his order is left to run out while the other
  // conversation goes on.
  sandbox.consult(LIN.phoneNumber, 'sopheak');
  await sandbox.advanceClock(MINUTE_MS);
  // The consultation was opened in Malay, but the answer has to follow the language of this
  // question.
  question(id, '什么时候？');
  await sandbox.advanceClock(FIRST_REPLY_MS);
  expect(sandbox.consultationsOf(AISYAH.phoneNumber ?? '')[0]?.texts).toEqual([
    'When?',
    expect.stringContaining('Terima kasih, Lin Yue'),
    '什么时候？',
    expect.stringContaining('三个月'),
  ]);
  // A message of despair must be answered with words about emergency help.
  question(id, 'saya dah penat hidup');
  await sandbox.advanceClock(MINUTE_MS);
  expect(sandbox.consultationsOf(AISYAH.phoneNumber ?? '')[0]?.texts.at(-1)).toContain('kecemasan');
  // The newest consultation comes first, which is the unanswered one. Its deadline has passed by
  // now, and it cost nothing.
  expect(sandbox.consultationsOf(LIN.phoneNumber)[0]).toMatchObject({ status: 'EXPIRED', paidCoins: 0 });
});

test('Master Chen, alone in his window, gets a customer who stays for two replies', async () => {
  const consultations = () => sandbox.consultationsOf(CHEN.phoneNumber);
  sandbox.cast({ lively: true });
  await sandbox.advanceClock(2 * MINUTE_MS);
  // Chen has no window yet, so two minutes bring nobody.
  expect(consultations()).toEqual([]);

  // A bare connection that isn't the cast's is enough to make Chen count as being in a window.
  logIn(sandbox.store, { windowId: 'his', isCast: false, provenIds: new Set(), push() {}, drop() {} }, CHEN);
  for (let reply = 0; reply < 2; reply++) {
    await sandbox.advanceClock(MINUTE_MS);
    answer(consultations()[0]?.sessionId ?? '');
  }
  await sandbox.advanceClock(MINUTE_MS);
  // After the second reply the visitor hangs up by himself, and the price of 50 stays paid.
  expect(consultations()).toMatchObject([{ endReason: 'USER_HANGUP', replies: 2, paidCoins: 50 }]);
});
