/*
 * Plays whole calls between a customer, Lin, and the masters against a running sandbox, and checks
 * what they cost and why they end. Requests go over HTTP, while the sandbox's own helpers place
 * calls, set coins and move the clock, so minutes of talk pass without waiting. Each test gets a
 * fresh sandbox with the same few coins, and `connect` brings most of them to the point where the
 * first step has been paid.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { actAs } from '../cast/actor';
import { goOnAir } from '../cast/speech';
import { MINUTE_MS } from '../clock';
import { readHistory, sendMessage } from '../im/messages';
import { availabilityOf, knownMaster } from '../masters/masters';
import { served } from '../masters/served';
import { CHEN, LIN } from '../people/seed';
import { type RunningSandbox, startSandbox } from '../server';
import { JOIN_WITHIN_MS, RING_MS } from './invitations';
import { GRACE_MS } from './presence';

const COINS = 10;
/**
 * Ten coins at 3 a step pay for three steps and leave 1 coin, too little for a fourth.
 */
const PRICE = 3;
let sandbox: RunningSandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
  sandbox.setCoins(LIN.phoneNumber, COINS);
});
afterEach(async () => {
  // Checked after each test, so a fault or a ledger that doesn't add up fails even a test that
  // never looks at either.
  expect([...sandbox.faults, ...sandbox.auditLedger()]).toEqual([]);
  await sandbox.close();
});

async function post(who: { phoneNumber: string }, path: string, body = {}) {
  const { accessToken } = await sandbox.signIn(who.phoneNumber);
  const headers = { authorization: `Bearer ${accessToken}` };
  const answer = await fetch(`${sandbox.url}/api/realtime-call${path}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  // The status sits beside the body's fields, so one `toMatchObject` can check both.
  return { http: answer.status, ...((await answer.json()) as object) };
}

const lin = () => actAs(sandbox.store, LIN);
const lastCall = () => sandbox.callsOf(LIN.phoneNumber)[0];
/**
 * Holds as long as the test hasn't set Lin's coins again since `beforeEach`.
 */
const paid = () => COINS - sandbox.coinsOf(LIN.phoneNumber);

/** Lin's window never says that it has entered: whoever is in the media room is heard. */
async function connect() {
  const id = sandbox.placeCall(LIN.phoneNumber, 'chen');
  sandbox.pickUpCall(LIN.phoneNumber);
  // Timers set for this very moment need the clock to move before they run, such as a played
  // side's entry into the room.
  await sandbox.advanceClock(1);
  // Being answered costs nothing yet; the first step is taken when Lin goes on air.
  expect(paid()).toBe(0);
  goOnAir(lin(), id);
  return id;
}

test('bills step by step, and the summary, the wallet and the earnings agree', async () => {
  const id = await connect();
  expect(paid()).toBe(PRICE);
  // The second step begins at 60 seconds, so a call of 65 seconds costs 6 coins.
  await sandbox.advanceClock(65_000);
  const settled = {
    ended: true,
    autoClosed: false,
    order: { status: 'ENDED', endReason: 'MASTER_HANGUP' },
    settlementSnapshot: { consumedCoins: 2 * PRICE },
  };
  expect(await post(CHEN, `/sessions/${id}/end`)).toMatchObject(settled);
  // Well past several more steps: an ended call must charge nothing further, and Lin's own late
  // request to end it must not replace the master's reason.
  await sandbox.advanceClock(5 * MINUTE_MS);
  expect(await post(LIN, `/sessions/${id}/end`)).toMatchObject(settled);
  expect(await post(LIN, `/sessions/${id}/summary`)).toMatchObject(settled);
  expect(await post(LIN, `/sessions/${id}/chat-auth`)).toMatchObject({ canSend: false });
  expect(paid()).toBe(2 * PRICE);
  // There must be exactly one record for the order, with the master's part of the 6 coins rounded
  // to a whole number.
  expect(sandbox.store.get(served).filter(({ orderId }) => orderId === lastCall()?.orderId)).toMatchObject([
    { income: 4 },
  ]);
  expect([sandbox.channelsOf(LIN.phoneNumber), knownMaster(sandbox.store, 'chen').isBusy]).toEqual([
    [],
    false,
  ]);
});

test('ends when the coins run out', async () => {
  await connect();
  // Far longer than the coins last. Steps begin at 0, 60 and 120 seconds, and the one due at 180
  // can't be paid, so the call ends there and not after ten minutes.
  await sandbox.advanceClock(10 * MINUTE_MS);
  expect(lastCall()).toMatchObject({
    endReason: 'INSUFFICIENT_BALANCE_ON_NEXT_STEP',
    paidCoins: 9,
    seconds: 180,
  });
});

test('begins no step while somebody is away, and ends when they stay away', async () => {
  const channel = await connect();
  await sandbox.advanceClock(50_000);
  lin().call('channel.leave', { channel });
  // Now at 70 seconds. The step due at 60 wasn't taken, because Lin has been away since 50.
  await sandbox.advanceClock(20_000);
  expect(paid()).toBe(PRICE);
  goOnAir(lin(), channel);
  // The second step began on the return at 70 and lasts until 130. Now it is 120, when a third
  // would be due if steps were counted from 60.
  await sandbox.advanceClock(50_000);
  expect(lastCall()).toMatchObject({ status: 'ACTIVE', paidCoins: 2 * PRICE });
  lin().call('channel.leave', { channel });
  await sandbox.advanceClock(GRACE_MS);
  expect(lastCall()).toMatchObject({ endReason: 'SYSTEM_FORCE_CLOSE', paidCoins: 2 * PRICE });
});

test('ends when the heartbeats stop', async () => {
  const id = await connect();
  // Heartbeats are kept by the machine's time, so moving the sandbox's clock can't make them old.
  // The one posted next has to keep the call alive.
  sandbox.ageHeartbeats(LIN.phoneNumber);
  await post(LIN, `/sessions/${id}/heartbeat`);
  await sandbox.advanceClock(10_000);
  expect(lastCall()?.status).toBe('ACTIVE');
  sandbox.ageHeartbeats(LIN.phoneNumber);
  await sandbox.advanceClock(10_000);
  expect(lastCall()?.endReason).toBe('SYSTEM_FORCE_CLOSE');
});

test('the master answers what the customer writes, in their language', async () => {
  const conversationId = await connect();
  // `group` is declared on the next line, which works because `write` isn't called before then.
  const write = (text: string) => sendMessage(sandbox.store, LIN.id, { ...group, text });
  const group = { conversationId, conversationType: 'group' } as const;
  const last = () => readHistory(sandbox.store, LIN.id, { ...group, limit: 1 }).messages[0]?.text;
  write('几月搬家好？');
  await sandbox.advanceClock(5000);
  // Without an answer the last message would be the question itself, which has no digit before 月
  // and so can't match.
  expect(last()).toMatch(/\d+月/);
  write('I don’t want to live any more');
  await sandbox.advanceClock(5000);
  // The reply has switched to English with the customer, and a message like this one must be met
  // with help.
  expect(last()).toContain('emergency number');
});

// The first master never answers; the second does, but Lin never enters the room. The doubled wait
// leaves room for the time before the pick-up.
test.each([
  ['sopheak', RING_MS, { invitation: 'expired', endReason: 'MASTER_NO_ANSWER_TIMEOUT' }],
  ['aisyah', 2 * JOIN_WITHIN_MS, { invitation: 'accepted', endReason: 'CALL_JOIN_TIMEOUT' }],
])('a call to %s that never connects costs nothing', async (masterId, waitMs, outcome) => {
  sandbox.placeCall(LIN.phoneNumber, masterId);
  await sandbox.advanceClock(waitMs);
  expect([lastCall(), paid()]).toMatchObject([outcome, 0]);
});

// The steps build on each other: the live room must be closed before Chen can be rung, and the
// open invitation withdrawn before the last attempt, or an earlier refusal would hide the one
// being tested.
test('refuses who may not ring, answer or listen', async () => {
  const ring = (masterId: string, who: { phoneNumber: string } = LIN) =>
    post(who, '/invitations', { calleeUserId: knownMaster(sandbox.store, masterId).userId });
  expect(await ring('mali')).toMatchObject({ http: 409, code: 'MASTER_VOICE_CALL_ACTIVE' });
  expect(await ring('chen', CHEN)).toMatchObject({ http: 400 });
  const availability = () => availabilityOf(sandbox.store, knownMaster(sandbox.store, 'chen'));
  const live = sandbox.goLive(CHEN.phoneNumber);
  expect(availability()).toBe('busy');
  expect(await ring('chen')).toMatchObject({ http: 409, code: 'MASTER_LIVE_HOST_BUSY' });
  sandbox.endLive(live.roomId);
  expect(availability()).toBe('online');
  await ring('chen');
  expect(await ring('aisyah')).toMatchObject({
    message: 'You already have an active realtime call invitation',
  });
  const { invitationId, sessionId } = lastCall() ?? {};
  // Lin takes part in the call but isn't the one being called, hence 403; the stranger below gets
  // 404, as if there were no call.
  expect(await post(LIN, `/invitations/${invitationId}/accept`)).toMatchObject({ http: 403 });
  expect(await post({ phoneNumber: '+60 123009999' }, `/sessions/${sessionId}/join`)).toMatchObject({
    http: 404,
  });
  await post(LIN, `/invitations/${invitationId}/cancel`);
  expect(await post(CHEN, `/invitations/${invitationId}/accept`)).toMatchObject({ http: 409 });
  // One coin short of a single step.
  sandbox.setCoins(LIN.phoneNumber, PRICE - 1);
  expect(await ring('chen')).toMatchObject({ code: 'INSUFFICIENT_BALANCE' });
});
