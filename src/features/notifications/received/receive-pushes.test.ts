/*
 * Checks which cached queries a push or an absence marks for refetching, and that copies of a push
 * count once. The real query client is used, and its invalidated flag is the evidence.
 */
import { expect, it, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { MASTER_DETAIL_QUERY_KEY } from '@/features/master/public/query-keys';
import { ME_QUERY_KEY } from '@/services/me';
import { refreshNotifications } from '../list/refresh-notifications';
import { catchUpWithPushes, createPushReceiver } from './receive-pushes';

vi.mock('../list/refresh-notifications', () => ({ refreshNotifications: vi.fn() }));
vi.mock('@/features/push/public/tray', () => ({}));
vi.mock('@/core/foreground', () => ({}));

it('counts a notification once among the last 64, and never another user’s', () => {
  const receive = createPushReceiver('lin');
  const deliver = (id: string, data: Record<string, string>) =>
    receive({ id, data, title: null, body: null, receivedAt: 0 });
  deliver('by-messaging', { notificationId: 'n' });
  deliver('by-chat', { notificationId: 'n', recipientUserId: 'lin' });
  deliver('astray', { notificationId: 'm', recipientUserId: 'mei' });
  // The second delivery shares the notificationId of the first, and the third is addressed to mei,
  // so only one counts.
  expect(refreshNotifications).toHaveBeenCalledTimes(1);
  for (let other = 0; other < 64; other++) deliver(String(other), {});
  deliver('again', { notificationId: 'n' });
  // One from before, 64 others and the repeated 'n' make 66. The 64 have pushed 'n' out of the
  // remembered keys; otherwise it would be 65.
  expect(refreshNotifications).toHaveBeenCalledTimes(66);
});

// A push without a type counts as 'legacy', which is how an approval arrives.
it.each([
  [undefined, true],
  ['master_review_rejected', true],
  ['text_consultation_order', false],
])('asks anew who the user is after a push of type %s: %s', (type, isAsked) => {
  // Setting the data also clears the invalidated mark that an earlier case left.
  queryClient.setQueryData(ME_QUERY_KEY, { masterStatus: 'pending' });
  createPushReceiver('lin')({ id: 'n', data: { type }, title: null, body: null, receivedAt: 0 });
  expect(queryClient.getQueryState(ME_QUERY_KEY)?.isInvalidated).toBe(isAsked);
});

// Only a pending application can have been decided in the meantime, so an approved master isn't
// asked about again.
it.each([
  ['pending', true],
  ['approved', false],
])('asks anew after an absence who the user is while that is %s: %s', (masterStatus, isAsked) => {
  queryClient.setQueryData(ME_QUERY_KEY, { masterStatus });
  catchUpWithPushes('lin');
  expect(queryClient.getQueryState(ME_QUERY_KEY)?.isInvalidated).toBe(isAsked);
});

it.each([
  ['a push', () => createPushReceiver('lin')({ id: 'n', data: {}, title: null, body: null, receivedAt: 0 })],
  ['an absence', () => catchUpWithPushes('lin')],
])('asks anew after %s whether the master in view takes calls', (_, arrive) => {
  // The longer key shows that invalidating the shared prefix reaches the page of a single master.
  const page = [...MASTER_DETAIL_QUERY_KEY, 'mali'];
  queryClient.setQueryData(page, {});
  arrive();
  expect(queryClient.getQueryState(page)?.isInvalidated).toBe(true);
});
