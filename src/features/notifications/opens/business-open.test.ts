import { expect, it, vi } from 'vitest';
import { ApiError } from '@/services/api';
import { type BusinessOpenDependencies, executeBusinessNotificationOpen } from './business-open';

type Detail = Awaited<ReturnType<BusinessOpenDependencies['loadNotificationDetail']>>;

/**
 * The ids in these actions match what `setUp` answers. A row that swaps one for `earlier`
 * describes something since overtaken, and expects the general page.
 */
const REVIEW = { type: 'open_master_review', masterId: 'm', reviewId: 'r' } as const;
const CALL = { type: 'open_realtime_call_invitation', invitationId: 'i' } as const;
const CHAT = { type: 'open_master_chat_session', sessionId: 's', orderId: 'o' } as const;

const PAYOUT = { type: 'open_withdraw_history' } as const;
/**
 * The id tells the source: `setUp` counts only `gifts` as user earnings.
 */
const payoutOf = (withdrawalId: string) =>
  ({ type: 'withdrawal', withdrawalId, status: 'succeeded' }) as const;

/**
 * `reviewed` is the status of the master whose latest review is `r`; by default it was rejected,
 * which leads back to the application.
 */
function setUp(load: () => Promise<Detail>, reviewed = 'rejected') {
  const done: string[] = [];
  const app = {
    getAuthSession: vi.fn(() => ({ userId: 'lin', accessToken: 't' })),
    loadNotificationDetail: load,
    markNotificationRead: async () => done.push('read'),
    getCurrentMaster: async () => ({ id: 'm', status: reviewed, latestReviewId: 'r' }),
    // Still pending, so the matching call expects `read` and no page: the sync alone is enough.
    syncRealtimeInvitation: async () => ({
      direction: 'incoming',
      invitation: { invitationId: 'i', status: 'pending' },
    }),
    syncTextConsultation: async () => ({ order: { orderId: 'o', status: 'ACTIVE' } }),
    isOfUserEarnings: async (withdrawalId: string) => withdrawalId === 'gifts',
    navigate: (path: string) => done.push(path),
    notifyStale: () => done.push('stale'),
  };
  // `open` passes on this very `app`, so a test can change a mock after the opening has started.
  return { app, done, open: () => executeBusinessNotificationOpen('n', app) };
}

// Each row holds a detail without its id, and the entries of `done` joined by spaces. An expiry
// that is no date is expected to count as passed, and a chat with another order to show the stale
// notice before the general page.
it.each<[Omit<Detail, 'id'>, string]>([
  [{}, 'read /notifications'],
  [{ action: PAYOUT }, 'read /master-withdraw-history'],
  [{ action: PAYOUT, resource: payoutOf('consultations') }, 'read /master-withdraw-history'],
  [{ action: PAYOUT, resource: payoutOf('gifts') }, 'read /user-withdraw-history'],
  [{ action: REVIEW }, 'read /become-a-master'],
  [{ action: { ...REVIEW, reviewId: 'earlier' } }, 'read /notifications'],
  [{ action: { type: 'open_master', masterId: 'mali' } }, 'read /master-detail?masterId=mali'],
  [{ action: CALL }, 'read'],
  [{ action: { ...CALL, invitationId: 'earlier' } }, 'read /notifications'],
  [{ action: CHAT, expiresAt: '2999-01-01T00:00:00Z' }, 'read /master-chat/s'],
  [{ action: CHAT, expiresAt: 'no date' }, 'read /notifications'],
  [{ action: { ...CHAT, orderId: 'earlier' } }, 'read stale /notifications'],
])('opens %j: %s', async (detail, expected) => {
  const { open, done } = setUp(async () => ({ id: 'n', ...detail }));
  await open();
  expect(done.join(' ')).toBe(expected);
});

// The review id matches in both, so the status alone makes the difference.
it.each([
  ['approved', '/master-center'],
  ['pending', '/notifications'],
])('leads an applicant who is %s to %s', async (status, path) => {
  const { open, done } = setUp(async () => ({ id: 'n', action: REVIEW }), status);
  await open();
  expect(done).toEqual(['read', path]);
});

// When the source can't be asked for, being a master decides. A failed master lookup isn't taken
// for a no: it leads to the master's history, while null leads to the user's.
it.each([
  ['a master', async () => ({ id: 'm', status: 'approved' }), '/master-withdraw-history'],
  ['somebody who is none', async () => null, '/user-withdraw-history'],
  ['somebody who may be one', () => Promise.reject(new Error('offline')), '/master-withdraw-history'],
])('opens a payout to %s, also when its source can’t be asked for', async (_, getCurrentMaster, path) => {
  const { app, done } = setUp(async () => ({ id: 'n', action: PAYOUT, resource: payoutOf('gifts') }));
  const isOfUserEarnings = () => Promise.reject(new Error('offline'));
  await executeBusinessNotificationOpen('n', { ...app, getCurrentMaster, isOfUserEarnings });
  expect(done).toEqual(['read', path]);
});

// The failed call leaves no `read` in `done`, and the navigation follows all the same.
it('opens what can’t be marked as read', async () => {
  const { app, done } = setUp(async () => ({ id: 'n', action: PAYOUT }));
  const markNotificationRead = () => Promise.reject(new Error('offline'));
  await executeBusinessNotificationOpen('n', { ...app, markNotificationRead });
  expect(done).toEqual(['/master-withdraw-history']);
});

// The error code alone isn't enough: without `businessStatus` the same error is thrown on to the
// caller. With it, the user sees the stale notice and the general page, and nothing is marked as
// read.
it('takes a notification for gone only on the server’s full word', async () => {
  const refusing = (data: object) =>
    setUp(() => Promise.reject(new ApiError('Gone', { code: 'NOTIFICATION_NOT_FOUND', data })));
  const gone = refusing({ businessStatus: 'not_found' });
  await gone.open();
  expect(gone.done).toEqual(['stale', '/notifications']);
  await expect(refusing({}).open()).rejects.toThrow('Gone');
});

it('does nothing for a user who has left meanwhile', async () => {
  const { app, open, done } = setUp(async () => ({ id: 'n', action: CHAT }));
  // Not awaited yet: the session changes to `mei` while the detail is loading, so what comes after
  // must notice and neither mark nor navigate.
  const opening = open();
  app.getAuthSession.mockReturnValue({ userId: 'mei', accessToken: 'u' });
  await opening;
  expect(done).toEqual([]);
});
