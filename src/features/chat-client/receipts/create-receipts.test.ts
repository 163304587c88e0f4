/*
 * Drives the receipt queue with a fake send function and fake timers, so that retry delays of
 * several seconds pass at once. The session key sits in a mutable object, which lets a test renew
 * the token or sign the user out between two calls.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createReceipts } from './create-receipts';

const ID = '00000000-0000-4000-8000-000000000001';
const OWNER = { appUserId: 'lin', appSessionKey: 'token' };
const LETTER = {
  id: 'letter',
  type: 'text',
  direction: 'receive',
  text: 'Hello',
  attributes: {
    directMessageVersion: 1,
    conversationId: ID,
    clientMessageId: ID,
    sendOperationId: ID,
    serverSequence: 1,
    textHash: 'a'.repeat(64),
    provider: 'tencent',
    generation: 1,
  },
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function setUp() {
  const send = vi.fn(async () => {});
  const session = { key: 'token' as string | null };
  const onAcknowledged = vi.fn();
  return {
    send,
    session,
    onAcknowledged,
    ...createReceipts({ send, getSessionKey: () => session.key, onAcknowledged, clock: systemClock }),
  };
}

// The sent letter is filtered out by its direction. The two copies in one batch share one pending
// receipt and its running attempt, and the later copy finds the key among the acknowledged ones.
test('sends one receipt for a received letter, however often it arrives', async () => {
  const { send, acknowledgeReceivedDirectMessages: acknowledge } = setUp();
  await acknowledge([{ ...LETTER, direction: 'send' }], OWNER);
  expect(send).not.toHaveBeenCalled();
  await acknowledge([LETTER, LETTER], OWNER);
  expect(await acknowledge([LETTER], OWNER)).toBe(0);
  expect(send).toHaveBeenCalledOnce();
});

// A 404 is dropped after one attempt. The others get the first attempt and three timed retries,
// which makes 4, and the next connection adds one.
test.each([
  [{ status: 404 }, 1, 1],
  [{ status: 409, code: 'CHAT_SEND_RESULT_UNKNOWN' }, 4, 5],
  [new Error('offline'), 4, 5],
])(
  'failing with %j, it is sent %i times, and %i after the next connection',
  async (failure, before, after) => {
    const { send, ...receipts } = setUp();
    send.mockRejectedValue(failure);
    await receipts.acknowledgeReceivedDirectMessages([LETTER], OWNER);
    await vi.runAllTimersAsync();
    expect(send).toHaveBeenCalledTimes(before);
    await receipts.retryPendingDirectMessageReceipts(OWNER);
    // Cancels the timer that the fifth attempt has just set, so the count stays at 5.
    receipts.clearDirectMessageReceipts('lin');
    await vi.runAllTimersAsync();
    expect(send).toHaveBeenCalledTimes(after);
  },
);

test.each([
  ['a new token', 'renewed', 1],
  ['a sign-out', null, 0],
])('a resting receipt after %s', async (_, key, taken) => {
  const { send, session, onAcknowledged, ...receipts } = setUp();
  send.mockRejectedValue({ status: 500 });
  await receipts.acknowledgeReceivedDirectMessages([LETTER], OWNER);
  await vi.runAllTimersAsync();
  // Forgets the failure and the earlier calls, so that the counts below cover the retry alone.
  send.mockReset();
  session.key = key;
  await receipts.retryPendingDirectMessageReceipts({ ...OWNER, appSessionKey: 'renewed' });
  expect(send).toHaveBeenCalledTimes(taken);
  expect(onAcknowledged).toHaveBeenCalledTimes(taken);
});
