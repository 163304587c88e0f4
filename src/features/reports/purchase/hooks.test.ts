import type { ReportPurchaseSnapshot } from '@orlavo/shared-types/report-purchase';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { createElement, type ReactElement, useEffect } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { appI18n } from '@/i18n';
import { ApiError } from '@/services/api';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { hideToast, useToastStore } from '@/store/toast.store';
import { useReportPurchaseHistory } from '../history/use-report-purchase-history';
import { deliverStoreOrders } from '../store-orders/deliver-store-orders';
import { announceReport } from './announce-report';
import { commandOf } from './new-command';
import { commandsInWriting } from './pending-command';
import {
  createReportPurchase,
  getReportPurchase,
  listReportPurchaseHistory,
} from './report-purchases.service';
import { useReportPurchase } from './use-report-purchase';

vi.mock('./report-purchases.service');
vi.mock('@/platform/store-purchase', () => ({}));
vi.mock('@/platform/wallet-apps', () => ({}));
vi.mock('@/features/billing/public/snapshot', () => ({ refreshBillingSnapshot: async () => {} }));
vi.mock('expo-router', () => ({ useFocusEffect: (effect: () => undefined) => useEffect(effect, [effect]) }));
vi.mock('@/platform/app-state', () => ({
  getAppActivity: () => 'active',
  subscribeAppActivity: () => () => {},
}));
vi.mock('@/i18n', async (original) => ({
  ...(await original()),
  useTranslation: () => ({ t: (key: string) => key }),
}));

const FREE = { reportId: 'love_2026', profileIds: ['p'], paymentMethod: 'new-user-benefit' as const };
const POLL = { type: 'poll_status', retryAfterMs: 500 };
const answer = (fields: object) =>
  ({ ...FREE, purchaseId: 'P1', reportDocumentId: null, ...fields }) as unknown as ReportPurchaseSnapshot;

let client: QueryClient;
const inApp = (children: ReactElement) => createElement(QueryClientProvider, { client }, children);

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  client = new QueryClient();
  wipeDevice();
  signInAs('lin');
});
afterEach(() => void vi.useRealTimers());

test('tells each step of a free report, and outdates what shows the benefit once for each', async () => {
  const invalidate = vi.spyOn(client, 'invalidateQueries');
  vi.mocked(createReportPurchase).mockResolvedValue(answer({ status: 'paid', nextAction: POLL }));
  vi.mocked(getReportPurchase)
    .mockResolvedValueOnce(answer({ status: 'paid', nextAction: POLL, updatedAt: 'later' }))
    .mockResolvedValue(answer({ status: 'completed', reportDocumentId: 'D1', nextAction: { type: 'none' } }));
  const hook = renderHook(useReportPurchase, inApp);
  const { start } = await hook.render(undefined);
  await hook.act(() => void start(FREE));
  expect(await hook.wait(500)).toMatchObject({ isSubmitting: true, statusMessage: 'purchase.status.paid' });
  expect(await hook.wait(500)).toMatchObject({
    isSubmitting: false,
    statusMessage: null,
    navigatedDocumentId: 'D1',
  });
  expect(invalidate.mock.calls.map(([filters]) => filters?.queryKey?.[0])).toEqual([
    'onboarding',
    'onboarding',
    'report-purchases',
    'report-catalog',
  ]);
});

function noteInWriting(isWritten = false) {
  const clientContext = {
    appVersion: '1.0.0',
    distributionChannel: 'app-store',
    market: 'ROW',
    platform: 'ios',
  } as const;
  const command = commandOf('lin', { ...FREE, reportId: 'other', idempotencyKey: 'key', clientContext }, 0);
  commandsInWriting.add({ ...command, purchaseId: 'P1', isWritten });
}

test('says nothing of a report that was there already when another was bought', async () => {
  noteInWriting(true);
  await deliverStoreOrders();
  expect([vi.mocked(getReportPurchase).mock.calls.length, commandsInWriting.list().length]).toEqual([0, 1]);
});

test('asks only once after a report that the server doesn’t know', async () => {
  noteInWriting();
  vi.mocked(getReportPurchase).mockRejectedValue(new ApiError('Not found', { status: 404 }));
  await announceReport('P1');
  expect(commandsInWriting.list()).toEqual([]);
});

test.each([
  ['is ready', { status: 'generating', reportDocumentId: 'D1' }, 'purchase.ready'],
  ['has failed', { status: 'generation_failed' }, 'purchase.status.generationFailed'],
])('says that a report %s when its screen has gone, and lets it be bought again', async (_, end, message) => {
  noteInWriting();
  vi.mocked(createReportPurchase).mockResolvedValue(answer({ status: 'paid', nextAction: POLL }));
  vi.mocked(getReportPurchase)
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(answer({ status: 'paid', nextAction: POLL }))
    .mockResolvedValue(answer(end));
  hideToast();
  const hook = renderHook(useReportPurchase, inApp);
  const { start } = await hook.render(undefined);
  await hook.act(() => void start(FREE));
  await hook.close();
  await hook.wait(9000);
  expect([useToastStore.getState().toast, commandsInWriting.list().length]).toEqual([null, 1]);
  await hook.wait(60_000);
  expect(useToastStore.getState().toast).toMatchObject({ message: appI18n.t(`reports:${message}` as never) });
  expect([vi.mocked(getReportPurchase).mock.calls.length, commandsInWriting.list()]).toEqual([3, []]);
});

test.each([
  ['orlavo-coins', 3],
  ['new-user-benefit', 1],
])(
  'a history with a failed report by %s is asked for %i times in ten seconds',
  async (paymentMethod, times) => {
    const items = [{ status: 'generation_failed', paymentMethod }] as never;
    vi.mocked(listReportPurchaseHistory).mockResolvedValue({ items, nextCursor: null, hasMore: false });
    const hook = renderHook(() => useReportPurchaseHistory(true), inApp);
    await hook.render(undefined);
    await hook.wait(0);
    await hook.wait(10_000);
    expect(listReportPurchaseHistory).toHaveBeenCalledTimes(times);
  },
);
