import { createElement, Fragment } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { pushField } from '@/features/live-kit/testing/native';
import { LIVE_SUMMON_GIFT_BUSINESS_ID } from './gift-broadcast';
import { LiveSummonGiftEffects } from './LiveSummonGiftEffects';

const enqueue = vi.hoisted(() => vi.fn());
vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));
vi.mock('@/features/rooms/public/gift-catalog', () => ({
  useLiveGiftCatalog: () => ({ gifts: [{ giftId: 'tea', animationUrl: null, iconUrl: 'tea.webp' }] }),
}));
vi.mock('../../gifts/effects/GiftEffectHost', () => ({ GiftEffectHost: () => null }));
vi.mock('../../gifts/effects/use-gift-effect-queue', () => ({ useGiftEffectQueue: () => ({ enqueue }) }));

beforeEach(() => {
  vi.useFakeTimers();
  enqueue.mockReset();
});

const drawn = (orderId: string) => ({
  businessID: LIVE_SUMMON_GIFT_BUSINESS_ID,
  data: JSON.stringify({
    v: 1,
    kind: 'gifts',
    orderId,
    effects: [{ giftOrderId: orderId, giftId: 'tea', resourceUrl: 'https://elsewhere/seen-by' }],
  }),
});

test.each([
  ['nobody had written anything', []],
  ['others had drawn gifts', ['early']],
])('plays what is drawn after a viewer came, where %s', async (_, earlier) => {
  const liveID = `room-${earlier.length}`;
  const { render, act } = renderHook(useBarrageState, (chat) =>
    createElement(Fragment, null, chat, createElement(LiveSummonGiftEffects, { liveID, active: true })),
  );
  const tell = (orders: string[]) =>
    act(() => pushField('BarrageStore', 'messageList', orders.map(drawn), liveID));
  await render(liveID);
  await tell(earlier);
  await tell([...earlier, 'first']);
  expect(enqueue.mock.calls).toEqual([[{ eventKey: 'first', giftId: 'tea', resourceURL: 'tea.webp' }]]);
});
