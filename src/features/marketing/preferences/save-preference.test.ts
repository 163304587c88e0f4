/*
 * Runs a preference save against a real query client and an update that is refused, and checks the
 * cache right after the call and again once the save has failed. startSave returns while the
 * update is still pending, so a test can look at the early state or change the owner before the
 * refusal arrives.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { marketingKeys } from '../content/marketing-keys';
import { ALL_ON } from '../testing/items';
import { saveMarketingPreference } from './save-preference';

vi.mock('@/services/api', () => ({}));

const KEY = marketingKeys.preferences('lin');
const BANNERS = ['home-banners', 'MY', 'lin'];

function startSave() {
  const client = new QueryClient();
  client.setQueryData(KEY, ALL_ON);
  // The save has to drop the targeted banner at once and leave the other in place.
  client.setQueryData(BANNERS, [{ bannerId: 'own', isTargeted: true }, { bannerId: 'all' }]);
  const getOwner = vi.fn(() => 'lin:1');
  const update = vi.fn().mockRejectedValue(new Error('Conflict'));
  const save = (enabled: boolean) =>
    saveMarketingPreference({
      client,
      userId: 'lin',
      owner: 'lin:1',
      getOwner,
      channel: 'email',
      enabled,
      update,
    });
  return { client, getOwner, update, save, saving: save(false) };
}

test('shows a choice at once, sends one at a time, and takes a refused one back', async () => {
  const { client, update, save, saving } = startSave();
  expect(client.getQueryData<typeof ALL_ON>(KEY)?.preferences[0]?.enabled).toBe(false);
  expect(client.getQueryData(BANNERS)).toEqual([{ bannerId: 'all' }]);
  // This choice joins the running save and gets the same promise, so its true is not sent.
  expect(save(true)).toBe(saving);
  await expect(saving).rejects.toThrow('Conflict');
  expect(update.mock.calls).toMatchObject([['email', { enabled: false, expectedVersion: 3 }]]);
  expect(client.getQueryState(KEY)).toMatchObject({ data: ALL_ON, isInvalidated: true });
});

test('writes nothing once somebody else has signed in', async () => {
  const { client, getOwner, saving } = startSave();
  getOwner.mockReturnValue('mei:2');
  // The cache is emptied while the update is pending, so a late write by the save would show up as
  // a new query.
  client.clear();
  await expect(saving).rejects.toThrow();
  expect(client.getQueryCache().getAll()).toEqual([]);
});
