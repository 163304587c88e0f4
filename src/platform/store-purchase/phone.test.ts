import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const library = vi.hoisted(() => ({
  Platform: { OS: 'android' },
  initConnection: vi.fn(async () => true),
  requestPurchase: vi.fn(),
  getAvailablePurchases: vi.fn(),
  finishTransaction: vi.fn(),
  listeners: new Set<(record: object) => void>(),
  errorListeners: new Set<(error: object) => void>(),
}));
vi.mock('react-native', () => library);
vi.mock('expo-iap', () => {
  const listenIn = (listeners: Set<unknown>) => (listener: unknown) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };
  return {
    ...library,
    purchaseUpdatedListener: listenIn(library.listeners),
    purchaseErrorListener: listenIn(library.errorListeners),
  };
});

const { appStore } = await import('./index.ts');

const recordOf = (purchaseState: string) => ({ productId: 'coins', purchaseToken: 'T', purchaseState });
const PAID = recordOf('purchased');
function tell(listeners: Set<(outcome: object) => void>, outcome: object) {
  for (const listener of listeners) listener(outcome);
}

beforeEach(() => {
  library.Platform.OS = 'android';
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

const refusal = { code: 'item-unavailable', message: 'Not sold here' };

test.each<[string, () => unknown, object]>([
  [
    'pays, as an event',
    () => tell(library.listeners, { ...PAID, appAccountToken: 'ORDER' }),
    { purchaseToken: 'T' },
  ],
  ['pays, in its answer', () => [PAID], { purchaseToken: 'T' }],
  [
    'pays, after its answer',
    () => void setTimeout(tell, 500, library.listeners, PAID),
    { purchaseToken: 'T' },
  ],
  ['waits for cash', () => tell(library.listeners, recordOf('pending')), { code: 'pending' }],
  [
    'waits for a parent',
    () => tell(library.errorListeners, { code: 'deferred-payment' }),
    { code: 'pending' },
  ],
  ['refuses, as an event', () => tell(library.errorListeners, refusal), refusal],
  ['refuses, in its answer', () => Promise.reject(refusal), refusal],
  [
    'has another purchase to tell of',
    () => tell(library.listeners, { ...PAID, productId: 'x' }),
    { code: 'unknown' },
  ],
  [
    'has an earlier order to tell of',
    () => tell(library.listeners, { ...PAID, appAccountToken: 'earlier' }),
    { code: 'unknown' },
  ],
  ['says nothing', () => [], { code: 'unknown' }],
  ['says nothing at all', () => null, { code: 'unknown' }],
])('a purchase ends when the store %s', async (_, answer, outcome) => {
  library.requestPurchase.mockImplementation(async () => answer());
  const order = { productId: 'coins', isSubscription: false, appAccountToken: 'order' };
  const buying = appStore.buy(order).catch((error) => error);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await buying).toMatchObject(outcome);
  expect([library.listeners.size, library.errorListeners.size, vi.getTimerCount()]).toEqual([0, 0, 0]);
});

test('a lookup of prices that fails under Apple’s open sheet doesn’t end the purchase', async () => {
  library.Platform.OS = 'ios';
  library.requestPurchase.mockImplementation(async () => {
    tell(library.errorListeners, { code: 'query-product', message: 'No network' });
    return PAID;
  });
  expect(await appStore.buy({ productId: 'coins', isSubscription: false })).toMatchObject({
    purchaseToken: 'T',
  });
});

test('only what is paid for can be finished, and a refusal to finish is told', async () => {
  library.getAvailablePurchases.mockResolvedValue([PAID, recordOf('pending'), recordOf('unknown')]);
  const [paid, ...unpaid] = await appStore.listUnfinished();
  expect([paid, ...unpaid].map((one) => one?.isPending ?? false)).toEqual([false, true, true]);
  for (const one of unpaid) await expect(appStore.finish(one, false)).rejects.toThrow('item-not-owned');
  expect(library.finishTransaction).not.toHaveBeenCalled();
  if (!paid) return;
  library.finishTransaction.mockRejectedValueOnce(new Error('The store is busy'));
  await expect(appStore.finish(paid, false)).rejects.toThrow('The store is busy');
  await expect(appStore.finish(paid, false)).rejects.toThrow('The store still has the purchase');
  library.getAvailablePurchases.mockResolvedValue([]);
  await appStore.finish(paid, false);
  expect(library.finishTransaction).toHaveBeenLastCalledWith({ purchase: PAID, isConsumable: true });
});
