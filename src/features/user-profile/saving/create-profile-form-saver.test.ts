/*
 * Checks which problem stops a form, what reaches the store's queue, and how a save behaves when
 * it is repeated or overtaken by another sign-in. The open helper builds a saver around fakes, and
 * a test replaces only the dependency it is about. Drafts for the queue are collected in one
 * array, so the tests can read the order, the profile ids and the intents of the saves. The saver
 * remembers things between saves, so a test about repeating must use one save function throughout.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { describe, expect, it, vi } from 'vitest';
import type { ProfileEditing } from '../editor/editor-purpose';
import { createEmptyForm, type UserProfileForm } from '../editor/profile-form';
import type { SaveUserProfileDraft, UserProfileState } from '../store/user-profile-state';
import { createProfileFormSaver, type ProfileFormSaverDependencies } from './create-profile-form-saver';

const PENANG = { address: 'George Town, Penang', latitude: 5.41, longitude: 100.33 };
/**
 * The blanks around the name are there to be trimmed. No gender is set here, so the saves that
 * succeed rely on createEmptyForm to supply one.
 */
const filled: UserProfileForm = {
  ...createEmptyForm(),
  name: ' Ann ',
  relationship: 'Friend',
  birthDate: '1990-05-12',
  birthTime: '08:00',
  birthPlaceQuery: PENANG.address,
  birthPlace: PENANG,
  currentResidenceQuery: PENANG.address,
  currentResidence: PENANG,
  birthdayReminder: true,
};
/**
 * The three purposes take different roads: this one is queued without an intent, the newcomer is
 * queued with an intent and then updates the account, and the completion goes through
 * saveOwnProfile.
 */
const somebodyElse: ProfileEditing = { kind: 'add', isOwn: false };
const newcomer: ProfileEditing = { kind: 'onboarding', isOwn: true, isNewAccount: true };
const completion: ProfileEditing = { kind: 'completion', isOwn: true };
const stored = (change: Partial<UserProfile>): UserProfile => ({
  id: 'p1',
  userId: 'u1',
  name: 'Ann',
  relationship: 'self',
  gender: 'female',
  birthTime: '1990-05-12T08:00+00:00',
  birthPlace: PENANG,
  currentResidence: PENANG,
  specialAttention: false,
  birthdayReminder: false,
  defaultUserProfile: true,
  avatarUrl: null,
  createdAt: '2026-01-01T00:00:00Z',
  updatedAt: '2026-01-01T00:00:00Z',
  ...change,
});

function open(change: Partial<ProfileFormSaverDependencies> = {}) {
  const queued: SaveUserProfileDraft[] = [];
  let isCurrent = true;
  // Holds just the parts of the store that the saver touches, hence the cast further down. It is
  // one mutable object, so a test can change its profiles or replace a method after the saver has
  // been made.
  const state = {
    profiles: [] as UserProfile[],
    pendingMutations: [],
    syncError: null,
    saveDraftToQueue: async (draft: SaveUserProfileDraft) => {
      queued.push(draft);
      // Answers with the id of the draft, or p1 for a new profile. A second save that sends p1 has
      // therefore learned it from the first.
      return stored({ ...(draft.input as Partial<UserProfile>), id: draft.profileId ?? 'p1' });
    },
    syncFromRemote: async () => {},
    selectProfile: vi.fn(),
    convergeServerConfirmedPersonalProfile: vi.fn(),
  };
  const save = createProfileFormSaver({
    store: () => state as unknown as UserProfileState,
    searchPlaces: async () => [],
    saveOwnProfile: async () => ({ profile: stored({}), profiles: [stored({})], submissionConfirmed: true }),
    captureSession: () => ({ ownerUserId: 'u1', isCurrent: () => isCurrent }),
    // The number is the queue length at the moment of creation. A first save gets 0; a save after
    // one queued draft would get 1 unless the previous intent is handed in, so equal intents prove
    // that it was reused.
    createIntent: (previous) =>
      previous ?? {
        type: 'registrationProfileSubmitted',
        ownerUserId: 'u1',
        operationId: `${queued.length}`,
      },
    confirmSubmission: () => {},
    signedIn: () => ({ userId: 'u1', accessToken: 'token' }),
    updateAccount: async () => {},
    refreshMe: async () => {},
    reportCreated: () => {},
    forgetReadings: () => {},
    ...change,
  });
  // Changes the answer of sessions that were captured earlier too, because they read the same
  // variable.
  const signOut = () => {
    isCurrent = false;
  };
  return { save, queued, state, signOut };
}

describe('saving the profile form', () => {
  // Each change is laid over the filled form, so the named problem is the first one that the saver
  // meets. In the case without places the residence still has its typed text, which becomes a
  // manual location, and only the birth place is missing.
  it.each<[string, Partial<UserProfileForm>, string]>([
    ['without anything', createEmptyForm(), 'nameRequired'],
    ['with a blank name', { name: '  ' }, 'nameRequired'],
    ['with a name of 21 letters', { name: 'x'.repeat(21) }, 'nameTooLong'],
    ['without a time of birth', { birthTime: '' }, 'birthTimeRequired'],
    [
      'without places',
      { birthPlace: undefined, birthPlaceQuery: ' ', currentResidence: undefined },
      'birthPlaceRequired',
    ],
    [
      'without a residence',
      { currentResidence: undefined, currentResidenceQuery: '' },
      'currentResidenceRequired',
    ],
    ['with a picture that has no address', { avatarUrl: 'a.png' }, 'saveFailed'],
  ])('stops %s', async (_case, change, problem) => {
    const { save, queued } = open();
    await expect(save({ ...filled, ...change }, somebodyElse)).rejects.toMatchObject({ problem });
    // A refused form must not leave a draft behind, since a queued draft would be sent later.
    expect(queued).toEqual([]);
  });

  it('keeps the wall clock of the birth, and what was typed for a place that nobody finds', async () => {
    // A failing search counts as one without hits, so the trimmed text becomes the address and the
    // save goes on.
    const { save, queued } = open({ searchPlaces: () => Promise.reject(new Error('Network Error')) });
    await save({ ...filled, birthPlace: undefined, birthPlaceQuery: ' Ulu Tiram ' }, somebodyElse);
    expect(queued[0]?.input).toMatchObject({
      name: 'Ann',
      relationship: 'Friend',
      birthTime: '1990-05-12T08:00+00:00',
      birthPlace: { address: 'Ulu Tiram' },
      birthdayReminder: true,
    });
  });

  it('goes on with the profile of a save that stopped half way', async () => {
    // The account update comes after the draft is queued, so this failure leaves a stored profile
    // p1 behind an unfinished save.
    const updateAccount = vi.fn(async () => {}).mockRejectedValueOnce(new Error('Try again later'));
    const { save, queued } = open({ updateAccount });
    await expect(save(filled, newcomer)).rejects.toThrow('Try again later');
    expect(await save({ ...filled, name: 'Anna' }, newcomer)).toBe(true);
    // The first draft asks for a new profile. The second names p1, although the form has changed
    // in between, so the newcomer doesn't end up with two.
    expect(queued.map(({ profileId }) => profileId)).toEqual([undefined, 'p1']);
    expect(queued[1]?.analysisIntent).toEqual(queued[0]?.analysisIntent);
  });

  it('gives nobody a second own profile whose first one shows only now', async () => {
    const { save, queued, state } = open();
    // The profile appears in the store after the saver was opened, so the id has to be looked up
    // during the save.
    state.profiles = [stored({ id: 'p7' })];
    await save(filled, newcomer);
    expect(queued).toMatchObject([{ profileId: 'p7' }]);
  });

  it('gives a new record to the person whose record has become the own one', async () => {
    // Differs from the own profile in name, relationship and birth time, so a mix-up of the two
    // records would show in the queued input.
    const mum = stored({ name: 'Mum', relationship: 'Parent', birthTime: '1960-01-01T06:00+00:00' });
    const { save, queued } = open({
      saveOwnProfile: async () => ({
        profile: stored({}),
        profiles: [stored({})],
        submissionConfirmed: true,
        replacedProfile: mum,
      }),
    });
    expect(await save(filled, completion)).toBe(true);
    expect(queued).toMatchObject([
      { input: { name: 'Mum', relationship: 'Parent', birthTime: mum.birthTime } },
    ]);
    // With the old id the draft would overwrite the record that now belongs to the user.
    expect(queued[0]).not.toHaveProperty('profileId');
  });

  it('stops when somebody else has signed in meanwhile', async () => {
    const { save, state, signOut } = open();
    const saveDraft = state.saveDraftToQueue;
    // Signs out while the draft is being stored, which is after the check that precedes the
    // submission and before the one that follows the queueing.
    state.saveDraftToQueue = (draft) => {
      signOut();
      return saveDraft(draft);
    };
    // The save answers false instead of throwing, and the profile isn't selected for whoever is
    // signed in now.
    expect(await save(filled, newcomer)).toBe(false);
    expect(state.selectProfile).not.toHaveBeenCalled();
  });
});
