import { beforeEach, describe, expect, it, vi } from 'vitest';

const STORAGE_KEY = 'orlavo.kv.onboarding-draft.store';
const profile = {
  name: 'Ann',
  gender: 'female',
  birthTime: '1990-05-12T08:00+00:00',
  birthPlace: { address: 'Penang' },
  currentResidence: { address: 'Penang' },
  avatarUrl: 'https://cdn.example.com/a.png?Signature=abc#x',
};

// Each call is a start of the app on the same device.
async function start(userId = 'a') {
  vi.resetModules();
  const [runtime, { useOnboardingDraftStore }] = await Promise.all([
    import('./onboarding-runtime'),
    import('../state/onboarding-draft.store'),
  ]);
  // As in the app, the store may be there before the sign-in has been read.
  (await import('@/store/testing/device')).signInAs(userId);
  return { runtime, draft: () => useOnboardingDraftStore.getState() };
}

describe('what onboarding remembers', () => {
  beforeEach(() => {
    const values = new Map<string, string>();
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => values.get(key) ?? null,
      setItem: (key: string, value: string) => values.set(key, value),
      removeItem: (key: string) => values.delete(key),
    });
  });

  it('gives a draft back to its owner only, and asks for the interest again', async () => {
    let app = await start();
    app.runtime.synchronizeOnboardingRuntimeUser('a');
    app.draft().setInterest('a', 'career');
    app.draft().setProfileDraft('a', profile);
    const command = app.draft().freezeProfileCommand('a', { commandId: 'c1', expectedRevision: 1 });
    app.draft().setProfileDraft('a', { ...profile, name: 'Anna' });
    expect(app.draft().freezeProfileCommand('a', { commandId: 'c2', expectedRevision: 2 })).toBe(command);
    const stored = localStorage.getItem(STORAGE_KEY) ?? '';

    app = await start();
    app.runtime.synchronizeOnboardingRuntimeUser(null, { authHydrated: false });
    app.runtime.synchronizeOnboardingRuntimeUser('a');
    expect(app.draft().draft).toMatchObject({
      interest: null,
      profile: { name: 'Ann', relationship: 'self', avatarUrl: 'https://cdn.example.com/a.png' },
      frozenProfileCommand: { commandId: 'c1' },
      pendingProfileEdits: { name: 'Anna' },
    });

    localStorage.setItem(STORAGE_KEY, stored.replace('"commandId":"c1"', '"commandId":""'));
    app = await start();
    app.runtime.synchronizeOnboardingRuntimeUser('a');
    expect(app.draft().draft).toMatchObject({ profile: null, frozenProfileCommand: null });

    localStorage.setItem(STORAGE_KEY, stored);
    app = await start('b');
    app.runtime.synchronizeOnboardingRuntimeUser('b');
    expect(app.draft().draft).toMatchObject({ ownerUserId: 'b', profile: null });
    expect(localStorage.getItem(STORAGE_KEY)).not.toContain('Ann');
  });

  it('holds the first approved route for its user and gives it out once', async () => {
    const { runtime } = await start();
    runtime.holdOnboardingDeferredRoute('a', '/user-profile-edit', { profileId: 'p1', flow: 'x' });
    runtime.holdOnboardingDeferredRoute('a', '/report-preview', { reportId: '_r1' });
    runtime.holdOnboardingDeferredRoute('a', '/report-preview', { reportId: ' r1 ', flow: undefined });
    runtime.holdOnboardingDeferredRoute('a', '/language');
    expect(runtime.consumeOnboardingDeferredRoute('a')).toEqual({
      pathname: '/report-preview',
      params: { reportId: 'r1' },
    });
    expect(runtime.consumeOnboardingDeferredRoute('a')).toBeNull();
  });

  it('forgets a skip when another user signs in, and ignores a late clean-up', async () => {
    const { runtime, draft } = await start();
    runtime.markOnboardingSkippedLocally(' a ');
    expect(runtime.hasLocallySkippedOnboarding('a')).toBe(true);
    runtime.synchronizeOnboardingRuntimeUser('b');
    draft().setInterest('b', 'wealth');
    runtime.clearOnboardingRuntimeState('a');
    expect(draft().draft).toMatchObject({ ownerUserId: 'b', interest: 'wealth' });
    expect(runtime.hasLocallySkippedOnboarding('a')).toBe(false);
  });
});
