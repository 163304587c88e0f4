import { beforeEach, expect, test } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { wipeDevice } from '@/store/testing/device';
import {
  clearPendingReportPurchase as clear,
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
});

beforeEach(wipeDevice);

test('lives for a day to the millisecond, and for its user only', () => {
  write(commandOf('lin'));
  expect(read('chen', MADE_AT)).toBeNull();
  clear('another key');
  expect(read('lin', MADE_AT + 86_400_000)).toEqual(commandOf('lin'));
  expect(read('lin', MADE_AT + 86_400_001)).toBeNull();
  expect(keyValueStore.get(KEY)).toBeNull();
});

test('waits for its user while another one has the slot', () => {
  write(commandOf('lin'));
  write(commandOf('chen'));
  expect(read('lin', MADE_AT)).toEqual(commandOf('lin'));
  write({ ...commandOf('lin'), purchaseId: ' P9 ' });
  expect(read('lin', MADE_AT)?.purchaseId).toBe('P9');
  expect(read('chen', MADE_AT)).toEqual(commandOf('chen'));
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
  expect(read('lin', MADE_AT)).toEqual(commandOf('lin'));
  keyValueStore.set(KEY, '{');
  clear('key-of-lin');
  expect(keyValueStore.get(KEY)).toBe('{');
  expect(read('lin', MADE_AT)).toBeNull();
  expect(keyValueStore.get(KEY)).toBeNull();
});
