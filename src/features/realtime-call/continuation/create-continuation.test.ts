/*
 * Runs the continuation with mocked dependencies and numbered ids, which tell a repeated command
 * from a new one. One test follows a row of unclear outcomes up to a refusal, the other maps
 * single answers and refusals to the status they leave behind.
 */
import { expect, test, vi } from 'vitest';
import { getErrorCode } from '@/core/failure';
import { createContinuation } from './create-continuation';

function setUp() {
  let ids = 0;
  const spies = {
    send: vi.fn(),
    apply: vi.fn(),
    leave: vi.fn(),
    onUnknownOutcome: vi.fn(),
    onFailure: vi.fn(),
  };
  const continuation = createContinuation({
    ...spies,
    newId: () => `id-${++ids}`,
    readErrorCode: getErrorCode,
  });
  return { ...spies, ...continuation, status: () => continuation.store.getState().status };
}

test('a press whose outcome is unknown is checked, and repeated as the same command', async () => {
  const { send, continuePaid, noteCallState, status, onUnknownOutcome, onFailure } = setUp();
  for (const failure of [new Error('Network Error'), { status: 500 }, { status: 409 }])
    send.mockRejectedValueOnce(failure);
  send.mockResolvedValue({ status: 'paid_active' });
  // The second press finds the status at "processing" and returns, so the two make one send.
  await Promise.all([continuePaid(), continuePaid()]);
  for (let press = 2; press <= 3; press++) {
    // A press during "checking" sends nothing: in the first round the count is still 1. Only the
    // press after noteCallState goes out.
    await continuePaid();
    expect([status(), send.mock.calls.length]).toEqual(['checking', press - 1]);
    noteCallState();
    await continuePaid();
  }
  expect([status(), onUnknownOutcome.mock.calls.length, onFailure.mock.calls.length]).toEqual(['idle', 2, 1]);
  await continuePaid();
  // Three sends share id-1 because the first two outcomes were unclear. The 409 settles the
  // command, so the next press gets id-2.
  expect(send.mock.calls.flat()).toEqual(['id-1', 'id-1', 'id-1', 'id-2']);
});

test.each([
  [{ status: 'processing' }, 'processing', 0],
  [{ status: 'insufficient_balance' }, 'insufficient_balance', 0],
  [{ status: 409, code: 'CONTINUATION_INSUFFICIENT_BALANCE' }, 'insufficient_balance', 0],
  [{ status: 'window_closed' }, 'processing', 1],
  [{ status: 409, code: 'CONTINUATION_WINDOW_CLOSED' }, 'processing', 1],
])('after %j', async (outcome, expected, leaves) => {
  const { send, continuePaid, status, leave, onFailure } = setUp();
  // Rows with a code are refusals and reject; the others are answers.
  send.mockReturnValue('code' in outcome ? Promise.reject(outcome) : Promise.resolve(outcome));
  await continuePaid();
  expect([status(), leave.mock.calls.length, onFailure.mock.calls]).toEqual([expected, leaves, []]);
});
