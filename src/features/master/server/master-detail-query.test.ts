/*
 * Checks how masterDetailQuery uses a cached list: for the first view, for finding the master id
 * and for a missing picture. A real QueryClient is seeded with a list and watched by an observer,
 * while the service is mocked.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { beforeEach, expect, test, vi } from 'vitest';
import { AVAILABLE_MASTERS_QUERY_KEY, NEWCOMER_FEATURED_MASTERS_QUERY_KEY } from './keys';
import { getMasterDetail } from './master.service';
import { masterDetailQuery } from './master-detail-query';

vi.mock('./master.service', () => ({ getMasterDetail: vi.fn() }));
// Clears both calls and answers, since the second test expects no call whatever.
beforeEach(() => void vi.mocked(getMasterDetail).mockReset());

function watchByUserId(listKey: readonly string[]) {
  const client = new QueryClient();
  const summary = { id: 'mali', userId: 'user-1', avatarUrl: 'face.webp' };
  // The summary sits on the second page, so the lookup has to go through all pages. The extra key
  // parts show that the list is found by its prefix.
  client.setQueryData([...listKey, 20, false], { pages: [{ masters: [] }, { masters: [summary] }] });
  const observer = new QueryObserver(client, masterDetailQuery(client, { masterUserId: 'user-1' }));
  observer.subscribe(() => {});
  return () => observer.getCurrentResult();
}

test('shows a listed master at once, and keeps her picture when the detail has none', async () => {
  vi.mocked(getMasterDetail).mockResolvedValue({
    master: { id: 'mali', avatarUrl: null, chatPrice: 40 },
  } as never);
  const result = watchByUserId(AVAILABLE_MASTERS_QUERY_KEY);
  // Read before the request has answered, so this is the placeholder, where prices are null.
  expect(result().data).toMatchObject({ id: 'mali', chatPrice: null });
  await expect.poll(() => result().data).toMatchObject({ chatPrice: 40, avatarUrl: 'face.webp' });
  // Only the user id was given; the master id must have come from the list.
  expect(getMasterDetail).toHaveBeenCalledExactlyOnceWith('mali');
});

test("doesn't look among the newcomers' masters, and asks for nobody", () => {
  expect(watchByUserId(NEWCOMER_FEATURED_MASTERS_QUERY_KEY)()).toMatchObject({
    data: undefined,
    isLoading: false,
  });
  expect(getMasterDetail).not.toHaveBeenCalled();
});
