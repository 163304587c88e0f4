import { beforeEach, expect, test } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { wipeDevice } from '@/store/testing/device';
import {
  clearPendingReportPurchase as clear,
  hasExpired,
  REPORT_PURCHASE_PENDING_STORAGE_KEY as KEY,
  type PendingReportPurchaseCommand,
  readPendingReportPurchase as read,
  writePendingReportPurchase as write,
} from './pending-command';

const MADE_AT = Date.parse('2026-03-01T10:00:00Z');

const commandOf = (userId: string, reportId = 'love_2026'): PendingReportPurchaseCommand => ({
  userId,
  createdAt: new Date(MADE_AT).toISOString(),
  request: {
    idempotencyKey: `key-of-${userId}`,
    reportId,
    profileIds: ['p'],
    paymentMethod: 'orlavo-coins',
    clientContext: {
      appVersion: '1.0.0',
      distributionChannel: 'google-play',
      market: 'ROW',
      platform: 'android',
    },
  },
  purchaseId: null,
  providerTransactionId: null,
  confirmation: null,
  nativeTransactionId: null,
  finishPending: false,
  nativeAttempted: false,
  isWritten: false,
});

beforeEach(wipeDevice);

test.each([
  [86_400_000, false],
  [86_400_001, true],
  // The clock was ahead when it was made.
  [-86_400_001, true],
])('keeps an order for its user alone, and %i ms later calls it outdated: %s', (laterMs, isOutdated) => {
  write(commandOf('lin'));
  expect(read('chen')).toBeNull();
  clear('another key');
  expect(read('lin')).toEqual(commandOf('lin'));
  expect(hasExpired(commandOf('lin'), MADE_AT + laterMs)).toBe(isOutdated);
});

test('waits for its user while another one has the slot', () => {
  write(commandOf('lin'));
  write(commandOf('chen'));
  expect(read('lin')).toEqual(commandOf('lin'));
  write({ ...commandOf('lin'), purchaseId: ' P9 ' });
  expect(read('lin')?.purchaseId).toBe('P9');
  expect(read('chen')).toEqual(commandOf('chen'));
  clear('key-of-chen');
  clear('key-of-lin');
  expect(keyValueStore.keys()).toEqual([]);
});

test('forgives a bad flag, drops what is damaged when it reads, and writes nothing malformed', () => {
  keyValueStore.set(
    KEY,
    JSON.stringify({ ...commandOf('lin'), finishPending: 'true', nativeAttempted: undefined }),
  );
  expect(() => write(commandOf('lin', ''))).toThrow('Cannot persist a malformed report purchase command');
  expect(read('lin')).toEqual(commandOf('lin'));
  keyValueStore.set(KEY, '{');
  clear('key-of-lin');
  expect(keyValueStore.get(KEY)).toBe('{');
  expect(read('lin')).toBeNull();
  expect(keyValueStore.get(KEY)).toBeNull();
});
