/*
 * Checks which requests the service sends when the server refuses or the input is bad. Only the
 * calls to the network are replaced, so the schemas, the path building and the error class take
 * part as they are.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ApiError, apiGet, apiPost } from '@/services/api';
import { loadTarotPackOrders, releaseTarotUsage, reserveTarotUsage } from './tarot-credits.service';

vi.mock('@/services/api', async (original) => ({
  ...(await original<object>()),
  apiGet: vi.fn(),
  apiPost: vi.fn(),
  buildApiUrl: (path: string) => path,
}));

const get = vi.mocked(apiGet);
const post = vi.mocked(apiPost);
/**
 * The tests pass only the cursor, so the status and the limit here come from the defaults of the
 * query schema. The slash in 'a/b' must arrive as %2F.
 */
const ORDERS = '/chat/tarot/pack-orders?usageStatus=active&limit=20&cursor=a%2Fb';
const NUMBERED = `${ORDERS}&includeDisplayOrderNo=true`;

beforeEach(() => void vi.resetAllMocks());

test.each([
  [400, 'true', [NUMBERED, ORDERS]],
  [500, 'true', [NUMBERED]],
  [400, undefined, [ORDERS]],
] as const)(
  'asks for orders again only without refused numbers (%s, %s)',
  async (status, includeDisplayOrderNo, asked) => {
    get.mockRejectedValue(new ApiError('Refused', { status }));
    await expect(loadTarotPackOrders({ cursor: 'a/b', includeDisplayOrderNo })).rejects.toThrow('Refused');
    expect(get.mock.calls.map(([url]) => url)).toEqual(asked);
  },
);

test('sends no invalid reservation, and keeps an id within its part of the path', async () => {
  await expect(
    reserveTarotUsage({ operationId: '1', conversationId: '2', spreadId: 3, topicId: 5 }),
  ).rejects.toThrow();
  // The request is sent, but the reset mock answers undefined, which the response schema refuses.
  await expect(releaseTarotUsage('a/b', { reason: 'mode_changed' })).rejects.toThrow();
  // One call in all: the reservation failed its request schema before it reached post.
  expect(post.mock.calls).toEqual([
    [
      '/chat/tarot/usage-operations/a%2Fb/release',
      { reason: 'mode_changed' },
      { skipGlobalErrorToast: true },
    ],
  ]);
});
