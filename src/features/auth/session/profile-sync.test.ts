/*
 * Tests when createProfileSync asks for profiles, whose profiles it clears first and which answer
 * counts as synced. setUp builds a store whose remote syncs stay open until a test settles them
 * through answers, so a test can change the user or language while one is under way.
 */
import { expect, it, vi } from 'vitest';
import { createProfileSync } from './profile-sync';

function setUp(owner?: string) {
  // One resolver for each syncFromRemote call, in call order: answers[0] ends the first sync.
  const answers: (() => void)[] = [];
  const store = {
    profiles: owner ? [{ userId: owner }] : [],
    syncError: null as Error | null,
    syncFromRemote: vi.fn(() => new Promise<void>((resolve) => answers.push(resolve))),
    invalidateLocalizedDisplayFields: vi.fn(),
    selectDefaultProfile: vi.fn(),
  };
  const clearUserProfileState = vi.fn(() => {
    store.profiles = [];
  });
  const feature = { useUserProfileStore: { getState: () => store }, clearUserProfileState };
  const sync = createProfileSync(async () => feature);
  // Polls, because follow returns before the feature has loaded and the sync has begun.
  const asked = (times: number) => expect.poll(() => store.syncFromRemote).toHaveBeenCalledTimes(times);
  return { sync, store, answers, asked, clearUserProfileState };
}

const user = (userId: string, locale = 'en') => ({ userId, locale, hasAcceptedTerms: true });

it('asks for nothing before the terms are accepted, then once', async () => {
  const { sync, store, answers, asked } = setUp('local-user');
  sync.follow({ ...user('a'), hasAcceptedTerms: false });
  await Promise.resolve();
  expect(store.syncFromRemote).not.toHaveBeenCalled();
  sync.follow(user('a'));
  // The first sync is still open here, so the running key is what holds back a second request.
  sync.follow(user('a'));
  await asked(1);
  answers[0]?.();
  await expect.poll(() => sync.getSyncedKey()).toBe('a:en');
  expect(store.selectDefaultProfile).toHaveBeenCalledOnce();
});

it('clears the profiles of another account, but not those made on the device', async () => {
  const foreign = setUp('b');
  foreign.sync.follow(user('a'));
  await foreign.asked(1);
  expect(foreign.clearUserProfileState).toHaveBeenCalledOnce();

  const local = setUp('local-user');
  local.sync.follow(user('a'));
  await local.asked(1);
  expect(local.clearUserProfileState).not.toHaveBeenCalled();
});

it('lets no sync of an earlier user or language count', async () => {
  const { sync, store, answers, asked } = setUp('a');
  sync.follow(user('a'));
  await asked(1);
  sync.follow(user('a', 'th'));
  await asked(2);
  answers[0]?.();
  // Gives the outdated sync a full turn to run to its end. Checked at once, the key would be null
  // whether or not that sync counted.
  await new Promise((resolve) => setTimeout(resolve));
  expect(sync.getSyncedKey()).toBeNull();
  expect(store.selectDefaultProfile).not.toHaveBeenCalled();
  answers[1]?.();
  await expect.poll(() => sync.getSyncedKey()).toBe('a:th');

  sync.follow(null);
  expect(sync.getSyncedKey()).toBeNull();
});
