/*
 * Checks how the catalog loader copes with servers that apply, ignore or refuse the payment policy
 * field. Each row holds the first answer, the query strings expected in order, and the context
 * expected on the first item, or 'failed'.
 */
import { expect, test, vi } from 'vitest';
import { ApiError, apiGet } from '@/services/api';
import { resolveReportCatalogClientContext } from './client-context';
import { loadReportCatalog } from './report-catalog.service';

// The rest of the module stays real, because the loader tests errors with `instanceof ApiError`.
vi.mock('@/services/api', async (original) => ({ ...(await original()), apiGet: vi.fn() }));

const DEVICE = resolveReportCatalogClientContext({
  appVersion: '1.4',
  buildProfile: 'production-gp',
  market: 'ROW',
  platform: 'android',
});
const WITH_POLICY = { ...DEVICE, paymentCapabilityPolicy: 'device-v1' as const };
const PLAIN = 'locale=th&appVersion=0.0.0&distributionChannel=google-play&market=ROW&platform=android';
const FULL = `${PLAIN}&paymentCapabilityPolicy=device-v1`;

const items = [
  {
    reportId: 'r',
    title: 't',
    summary: 's',
    coverImageUrl: 'https://a.example/b',
    priceCoins: 1,
    displayUnlockedCount: 0,
    isNew: false,
  },
];
const APPLIED = { items, paymentCapabilityPolicy: 'device-v1' };
/**
 * With status 400 this body counts as a refusal of the policy although it names no field; with 422
 * it doesn't.
 */
const data = { message: 'Validation failed', errors: { formErrors: [], fieldErrors: {} } };

test.each([
  ['applies the policy', APPLIED, [FULL], WITH_POLICY],
  ['ignores it', { items }, [FULL], DEVICE],
  ['refuses an unknown field', new ApiError(data.message, { status: 400, data }), [FULL, PLAIN], DEVICE],
  ['refuses it by name', new ApiError('No paymentCapabilityPolicy', { status: 422 }), [FULL, PLAIN], DEVICE],
  ['refuses something else', new ApiError(data.message, { status: 422, data }), [FULL], 'failed'],
])('the catalog of a server that %s', async (_, first, searches, context) => {
  const get = vi.mocked(apiGet).mockReset().mockResolvedValue(APPLIED);
  // Only the first call gets the row's answer. A retry gets `APPLIED`, yet the context must come
  // out without the policy, since the retry didn't ask for it.
  get.mockImplementationOnce(() => (first instanceof Error ? Promise.reject(first) : Promise.resolve(first)));
  const loaded = await loadReportCatalog('th', WITH_POLICY).then(
    (catalog) => catalog.items[0]?.purchaseClientContext,
    () => 'failed',
  );
  expect(loaded).toEqual(context);
  expect(get.mock.calls.map(([url]) => url.split('?')[1])).toEqual(searches);
});
