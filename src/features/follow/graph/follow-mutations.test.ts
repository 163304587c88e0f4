/*
 * Runs the real follow and unfollow hooks against the app's shared query client, with only the API
 * calls and the dialog mocked. Each test seeds the following list and the signed-in user's count
 * through `mount`, runs mutations inside `act`, then reads the cache back through `list`, `count`
 * and `isListStale`. The client, the app id and the sign-in are state shared between tests, so
 * `beforeEach` has to put them back. Switching the user with `signInAs` in the middle of a call is
 * how the session fence is exercised.
 */
import { QueryClientProvider, QueryObserver } from '@tanstack/react-query';
import { createElement } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { renderHook } from '@/core/testing/render-hook';
import { appInfo } from '@/platform/app-info';
import { showDialog } from '@/platform/dialogs';
import { apiDelete, apiPost, apiPut } from '@/services/api';
import { ME_QUERY_KEY, type Me } from '@/services/me';
import { signInAs } from '@/store/testing/device';
import { followUser } from './follow.service';
import { useFollowUser, useUnfollowUser } from './follow-mutations';
import { buildFollowStatusQueryKey, FOLLOWING_QUERY_KEY, type FollowList } from './follow-queries';

vi.mock('@/platform/dialogs', () => ({ showDialog: vi.fn() }));
// The real `api-path` module is spread in, so the encoding of ids is tested for real; only the
// network calls are replaced.
vi.mock('@/services/api', async () => ({
  ...(await import('@/services/api/api-path')),
  // Returning the path untouched lets the assertions compare plain paths without a host.
  buildApiUrl: (path: string) => path,
  apiPost: vi.fn(),
  apiPut: vi.fn(),
  apiDelete: vi.fn(),
}));

const person = (userId: string) => ({ userId, name: userId, bio: null, avatarUrl: null });
const [a, b] = [person('a'), person('b')];
const ofA = { targetUserId: 'a', summary: a };
const answer = (following: boolean) => ({ targetUserId: 'a', following });

const list = () => queryClient.getQueryData<FollowList>(FOLLOWING_QUERY_KEY)?.items;
const count = () => queryClient.getQueryData<Me>(ME_QUERY_KEY)?.stats.followingCount;
const isListStale = () => queryClient.getQueryState(FOLLOWING_QUERY_KEY)?.isInvalidated;

/**
 * The list starts with b alone, so a row for a can only come from the mutation under test. The
 * count of 5 is independent of the list's length.
 */
async function mount(followingCount = 5) {
  queryClient.setQueryData(FOLLOWING_QUERY_KEY, { items: [b] });
  queryClient.setQueryData(ME_QUERY_KEY, { stats: { followingCount } });
  const hook = renderHook(
    () => ({ follow: useFollowUser(), unfollow: useUnfollowUser() }),
    (children) => createElement(QueryClientProvider, { client: queryClient }, children),
  );
  return { act: hook.act, ...(await hook.render(undefined)) };
}

beforeEach(() => {
  // The reset also drops implementations, so the default answers have to be set after it, not
  // before.
  vi.resetAllMocks();
  vi.mocked(apiPost).mockResolvedValue(answer(true));
  vi.mocked(apiDelete).mockResolvedValue(answer(false));
  appInfo.applicationId = 'tech.orlavo.app';
  signInAs('lin');
  queryClient.clear();
});

it('lets no id turn a follow into another call', async () => {
  // A blank id and a padded `..` are both refused, by a rejected promise rather than a request.
  for (const id of ['   ', ' .. ']) await expect(followUser(id)).rejects.toThrow();
  await followUser('../auth/account/deactivate');
  // Padding is trimmed: ' u1 ' is sent as `/follows/u1`.
  await followUser(' u1 ');
  expect(vi.mocked(apiPost).mock.calls).toEqual([
    ['/follows/..%2Fauth%2Faccount%2Fdeactivate'],
    ['/follows/u1'],
  ]);
});

it('counts and offers reminders once, and keeps the row after an unfollow', async () => {
  const { act, follow, unfollow } = await mount();
  await act(() => follow.mutateAsync(ofA));
  // The second follow finds a already followed, so the count goes from 5 to 6 once and the dialog
  // isn't shown again.
  await act(() => follow.mutateAsync(ofA));
  expect(queryClient.getQueryData(buildFollowStatusQueryKey('a'))).toEqual(answer(true));
  expect(list()).toEqual([{ ...a, isFollowing: true, livePushEnabled: false }, b]);
  expect([count(), isListStale()]).toEqual([6, false]);
  expect(showDialog).toHaveBeenCalledOnce();

  await act(() => unfollow.mutateAsync(ofA));
  expect(list()).toEqual([{ ...a, isFollowing: false, livePushEnabled: false }, b]);
  expect([count(), isListStale()]).toEqual([5, false]);
});

it('lets no list that was under way undo an unfollow', async () => {
  const { act, unfollow } = await mount();
  // A placeholder until the promise below hands over its `resolve`.
  let arrive = (_: FollowList) => {};
  const earlier = new Promise((resolve) => {
    arrive = resolve;
  });
  // The first fetch hangs until `arrive` is called; a later one would get the list without a.
  const queryFn = vi
    .fn()
    .mockReturnValueOnce(earlier)
    .mockResolvedValue({ items: [b] });
  const leave = new QueryObserver(queryClient, { queryKey: FOLLOWING_QUERY_KEY, queryFn }).subscribe(
    () => {},
  );
  await act(() => unfollow.mutateAsync(ofA));
  // The answer from before the unfollow comes in last and still names a. It must not replace [b].
  arrive({ items: [a, b] });
  await expect.poll(() => queryClient.isFetching()).toBe(0);
  expect(list()).toEqual([b]);
  leave();
});

it('believes a server that answers a follow with no, and never counts below zero', async () => {
  vi.mocked(apiPost).mockResolvedValue(answer(false));
  // With a count of 0, a wrong decrement would show up as -1.
  const { act, follow } = await mount(0);
  await act(() => follow.mutateAsync(ofA));
  expect([list(), count()]).toEqual([[b], 0]);
  expect(showDialog).not.toHaveBeenCalled();
});

it('offers no reminders on other builds, and asks for the list when it has no summary', async () => {
  appInfo.applicationId = 'tech.orlavo.other';
  const { act, follow } = await mount();
  // Without a summary there is nothing to build a row from, so the list must be marked stale
  // instead.
  await act(() => follow.mutateAsync({ targetUserId: 'a' }));
  expect(isListStale()).toBe(true);
  expect(showDialog).not.toHaveBeenCalled();
});

it('leaves the next user’s cache alone', async () => {
  const { act, follow } = await mount();
  // The user changes while the request is under way, so the answer belongs to somebody who has
  // left.
  vi.mocked(apiPost).mockImplementation(async () => {
    signInAs('chen');
    return answer(true);
  });
  const onSettled = vi.fn();
  await act(() => follow.mutateAsync(ofA, { onSettled }));
  expect([list(), count(), isListStale()]).toEqual([[b], 5, false]);
  expect(onSettled).not.toHaveBeenCalled();
  expect(showDialog).not.toHaveBeenCalled();
});

it('sends nothing in the next user’s name', async () => {
  const { act, follow, unfollow } = await mount();
  await act(() => follow.mutateAsync(ofA));
  await act(async () => {
    // The call notes its sign-in at once, and the switch on the next line comes before anything is
    // sent.
    const call = unfollow.mutateAsync(ofA);
    signInAs('chen');
    await expect(call).rejects.toThrow('Follow operation session changed');
  });
  // Button 1 is the one that turns reminders on. It was offered to the former user, so pressing it
  // now must send nothing.
  vi.mocked(showDialog).mock.lastCall?.[0].buttons[1]?.onPress?.();
  expect(apiDelete).not.toHaveBeenCalled();
  expect(apiPut).not.toHaveBeenCalled();
});
