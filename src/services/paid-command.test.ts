/*
 * Checks above all which idempotency key each request carries, since a repeated key marks the same
 * purchase and a new key another one. The commands share the device's storage but not their
 * memory, and `send` records what goes out. It answers 'paid' unless a test says otherwise for a
 * call. Most tests bring a first run to some outcome and then compare the key of a later run with
 * it.
 */
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { z } from 'zod';
import { keyValueStore, NotStoredError, onNotStored } from '@/platform/key-value-store';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { removeSessionRecords } from '@/store/stored/session-records';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { OrderRefused, paidCommand } from './paid-command';

vi.mock('@/platform/window-lock', () => import('@/platform/window-lock/testing/windows'));

const schema = z.strictObject({ idempotencyKey: z.uuid(), gift: z.string(), price: z.number() });
const ROSE = { gift: 'rose', price: 10 };

const send = vi.fn<(request: z.infer<typeof schema>) => Promise<string>>();
const sent = () => send.mock.calls.map(([request]) => request);

// Each is the app after a restart, or in another window.
const open = () =>
  paidCommand({
    name: 'gift',
    schema,
    // The gift alone, without the price: a run for a rose at 12 repeats an unsettled request for
    // one at 10.
    subject: ({ gift }) => gift,
    send,
    openCodes: ['IN_FLIGHT'],
    isSettled: (status) => status !== 'pending',
  });

beforeEach(() => {
  vi.restoreAllMocks();
  send.mockReset().mockResolvedValue('paid');
  wipeDevice();
  signInAs('lin');
});

// Each row has the result, the outcome and whether the second run repeats the first request.
// IN_FLIGHT is among the open codes, so that 409 is unknown, while the 402 is a refusal and frees
// the key. 401, 408, 429 and 503 don't prove that nothing was charged, so they keep it.
it.each([
  ['paid', 'answered', false],
  ['pending', 'answered', true],
  [{ status: 402 }, 'refused', false],
  [{ status: 409, code: 'IN_FLIGHT' }, 'unknown', true],
  [new OrderRefused('SOLD_OUT'), 'refused', false],
  [{ status: 401 }, 'unknown', true],
  [{ status: 408 }, 'unknown', true],
  [{ status: 429 }, 'unknown', true],
  [{ status: 503 }, 'unknown', true],
  [new Error('no answer'), 'unknown', true],
])('takes %o as %s, and repeats the request: %s', async (result, outcome, isRepeated) => {
  if (typeof result === 'string') send.mockResolvedValueOnce(result);
  else send.mockRejectedValueOnce(result);
  expect(await open().run(ROSE)).toMatchObject({ outcome });
  await open().run({ ...ROSE, price: 12 });
  const [first, second] = sent();
  expect(second?.idempotencyKey === first?.idempotencyKey).toBe(isRepeated);
  expect(second?.price).toBe(isRepeated ? 10 : 12);
  // The second run is answered 'paid', which releases its key in each of the cases.
  expect(open().unsettled()).toEqual([]);
});

it('has the key on the device before the request, and sends a double press once', async () => {
  send.mockImplementation(async (request) => {
    // Read through another command, so the request must be in the storage and not just in the
    // memory of the one that sends it.
    expect(open().unsettled()).toContainEqual(request);
    return 'paid';
  });
  const command = open();
  // The two roses have the same subject and share one promise. The star is another subject and
  // gets a request of its own.
  const results = await Promise.all([ROSE, ROSE, { ...ROSE, gift: 'star' }].map(command.run));
  expect(results.map(({ outcome }) => outcome)).toEqual(['answered', 'answered', 'answered']);
  expect(sent().map(({ gift }) => gift)).toEqual(['rose', 'star']);
});

it('pays nothing while it asks for an outcome that another window has heard', async () => {
  const [first, second] = [open(), open()];
  send.mockRejectedValueOnce(new Error('no answer'));
  await first.run(ROSE);
  // The second window repeats the stored request and settles it. The first finds it gone from the
  // journal, but still learns of it and repeats it, so three sends carry one key.
  for (const window of [second, first]) expect(await window.run(ROSE)).toMatchObject({ outcome: 'answered' });
  const countKeys = () => new Set(sent().map(({ idempotencyKey }) => idempotencyKey)).size;
  expect(countKeys()).toBe(1);
  // The first window has now heard the outcome, so this is a new purchase.
  await first.run(ROSE);
  expect(countKeys()).toBe(2);
});

it('asks no more about an answer that another window has shown to its end', async () => {
  const look = () =>
    paidCommand({ name: 'gift', schema, subject: ({ gift }) => gift, send, staysUntilSeen: true });
  const [first, second] = [look(), look()];
  await first.run(ROSE);
  await first.run(ROSE);
  // With `staysUntilSeen` the answered request stays stored, which is why the second run repeated
  // it. This release from the other window frees the subject for a new key.
  for (const { idempotencyKey } of second.unsettled()) second.release(idempotencyKey);
  await first.run(ROSE);
  const [shown, again, next] = sent();
  expect(again).toEqual(shown);
  expect(next?.idempotencyKey).not.toBe(shown?.idempotencyKey);
});

it.each(['answered', 'refused'])(
  'pays once for a press in two windows at once, when it is %s',
  async (outcome) => {
    if (outcome === 'refused') send.mockRejectedValue({ status: 402 });
    const results = await Promise.all([
      open().run(ROSE),
      open().run(ROSE),
      open().run({ ...ROSE, gift: 'star' }),
    ]);
    expect(results).toMatchObject([{ outcome }, { outcome }, { outcome }]);
    // These commands share no running promise, so the second rose is sent as well, but with the
    // first one's key. The run after them is a new purchase with a new key.
    const [first, second, other] = sent();
    expect(second).toEqual(first);
    expect(other?.gift).toBe('star');
    await open().run(ROSE);
    expect(sent()[3]?.idempotencyKey).not.toBe(first?.idempotencyKey);
  },
);

it('asks first what has become of a request, and sends it again where nobody knows', async () => {
  const find = vi.fn();
  const look = () => paidCommand({ name: 'gift', schema, subject: ({ gift }) => gift, send, find }).run(ROSE);
  send.mockRejectedValueOnce(new Error('no answer'));
  await look();
  // Being refused an answer about the order doesn't refuse the order itself: the outcome stays
  // unknown and nothing is sent.
  find.mockRejectedValueOnce({ status: 403 });
  expect(await look()).toMatchObject({ outcome: 'unknown' });
  expect(sent()).toHaveLength(1);
  // Null says that the server knows no such order, so the same request goes out again. Once `find`
  // brings an answer, that is the outcome, without a third send.
  find.mockResolvedValueOnce(null);
  send.mockRejectedValueOnce(new Error('no answer'));
  await look();
  expect(sent()[1]).toEqual(sent()[0]);
  find.mockResolvedValueOnce('found');
  expect(await look()).toEqual({ outcome: 'answered', answer: 'found' });
  expect(sent()).toHaveLength(2);
});

it('keeps a key for its user when somebody else signs in under the request', async () => {
  send.mockImplementationOnce(async () => {
    removeSessionRecords();
    signInAs('chen');
    return 'paid';
  });
  const command = open();
  // The request was made for lin but answered under chen, so its answer isn't passed on and lin's
  // key stays stored. The same command then makes a separate request for chen, and lin's next run
  // repeats the first.
  expect(await command.run(ROSE)).toMatchObject({ outcome: 'unknown' });
  await command.run(ROSE);
  signInAs('lin');
  await command.run(ROSE);
  const [lins, chens, linsAgain] = sent();
  expect(chens).not.toEqual(lins);
  expect(linsAgain).toEqual(lins);
});

it('sends nothing on a device that is full, and says so', async () => {
  const tell = vi.fn();
  // Stops the listening when the test ends, so `tell` hears nothing from later tests.
  onTestFinished(onNotStored(tell));
  fillDevice();
  // What doesn't guard money goes on in memory.
  keyValueStore.set('draft', 'Dear moon');
  expect(keyValueStore.get('draft')).toBe('Dear moon');
  // The key has to be stored before anything is sent, so the run rejects instead of giving an
  // outcome. The listener is told once, and no unsettled request is left behind.
  await expect(open().run(ROSE)).rejects.toThrow(NotStoredError);
  expect([send.mock.calls.length, tell.mock.calls.length, open().unsettled()]).toEqual([0, 1, []]);
});
