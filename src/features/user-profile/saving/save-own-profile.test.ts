/*
 * Runs the completion of the own profile against a small in-memory server. The server logs the
 * requests by method, so a test can check the result and also that no needless write was sent.
 * Faults are set per case: a write can be carried out and its answer lost, or the session can end
 * as an answer arrives.
 */
import type { CreateUserProfileRequest, UserProfile } from '@orlavo/shared-types/profile';
import { describe, expect, it, vi } from 'vitest';
import { saveServerConfirmedPersonalProfileForSession } from './save-own-profile';

const input: CreateUserProfileRequest = {
  name: 'Ann',
  relationship: 'self',
  gender: 'female',
  birthTime: '1990-05-12T08:00+00:00',
  birthPlace: { address: 'Penang' },
  currentResidence: { address: 'Penang' },
  specialAttention: false,
  birthdayReminder: false,
};
/**
 * By default the user's own confirmed profile p1; a change turns it into a record that the search
 * for the own one should pass over.
 */
const stored = (change: Partial<UserProfile>): UserProfile => ({
  ...input,
  id: 'p1',
  userId: 'u1',
  relationship: 'self',
  defaultUserProfile: true,
  avatarUrl: null,
  createdAt: '2026-01-01T00:00:00Z',
  updatedAt: '2026-01-01T00:00:00Z',
  ...change,
});

// A server with these profiles. A lost write is carried out, but its answer never comes.
function serve(profiles: UserProfile[], { losesWrites = false, onAnswer = () => {} } = {}) {
  // Filled before the answer is given, so requests whose answers get lost are logged too.
  const log: string[] = [];
  const answer = <T>(value: T, isWrite = false): T => {
    // Runs before the answer is returned, so a sign-out here falls between sending the request and
    // using its result.
    onAnswer();
    if (isWrite && losesWrites) throw new Error('Network Error');
    return value;
  };
  return {
    log,
    service: {
      loadUserProfiles: async () => {
        log.push('GET');
        // A copy, because later writes change the array and must not alter a list that was already
        // handed out.
        return answer([...profiles]);
      },
      createUserProfile: async () => {
        log.push('POST');
        // Stored before the answer can fail. That makes a lost answer different from a failed
        // write: the next GET shows the profile.
        profiles.push(stored({}));
        return answer(stored({}), true);
      },
      updateUserProfile: async (id: string) => {
        log.push('PATCH');
        const index = profiles.findIndex((profile) => profile.id === id);
        profiles[index] = stored({ id });
        return answer(stored({ id }), true);
      },
    },
  };
}

const NOT_CONFIRMED = 'Personal profile completion was not confirmed';

describe('completing the own profile', () => {
  // Columns: the case, the profiles on the server, the faults, the expected requests, and the
  // outcome, which is either the value of submissionConfirmed or the message of the error. After a
  // lost answer a second GET finds the profile, but the outcome is false because the write itself
  // was not confirmed.
  it.each([
    ['exists already', [stored({})], {}, ['GET'], false],
    [
      'is a default profile of somebody else',
      [stored({ relationship: 'Lover' })],
      {},
      ['GET', 'PATCH'],
      true,
    ],
    [
      'is a default profile of somebody else, and the answer is lost',
      [stored({ relationship: 'Lover' })],
      { losesWrites: true },
      ['GET', 'PATCH', 'GET'],
      false,
    ],
    ['is the first one', [], {}, ['GET', 'POST'], true],
    ['is the first one, and the answer is lost', [], { losesWrites: true }, ['GET', 'POST', 'GET'], false],
    [
      'cannot be told from others',
      [stored({ defaultUserProfile: false }), stored({ id: 'p2', defaultUserProfile: false })],
      {},
      ['GET'],
      NOT_CONFIRMED,
    ],
  ])('when it %s', async (_case, profiles, faults, requests, outcome) => {
    const { service, log } = serve(profiles, faults);
    const onCreated = vi.fn();
    const session = { ownerUserId: 'u1', accessToken: 'token', isCurrent: () => true };
    // Looked up before the save, since the PATCH puts another record in its place.
    const somebodyElse = profiles.find(({ relationship }) => relationship === 'Lover');
    const saving = saveServerConfirmedPersonalProfileForSession(session, input, onCreated, service);
    if (typeof outcome === 'string') await expect(saving).rejects.toThrow(outcome);
    else {
      const result = await saving;
      expect(result).toMatchObject({ submissionConfirmed: outcome, profile: { id: 'p1' } });
      // Holds after a lost answer as well, and expects undefined where nobody's record was
      // replaced.
      expect(result.replacedProfile).toEqual(somebodyElse);
    }
    expect(log).toEqual(requests);
    // Only a confirmed POST reports a creation; a PATCH or a recovered profile does not.
    expect(onCreated).toHaveBeenCalledTimes(outcome === true && requests.includes('POST') ? 1 : 0);
  });

  it('stops when somebody else signs in meanwhile', async () => {
    let isCurrent = true;
    const { service, log } = serve([], {
      onAnswer: () => {
        isCurrent = false;
      },
    });
    const session = { ownerUserId: 'u1', accessToken: 'token', isCurrent: () => isCurrent };
    await expect(
      saveServerConfirmedPersonalProfileForSession(session, input, undefined, service),
    ).rejects.toThrow('Profile completion session changed');
    // The session ends with the first answer, so the empty list must not lead to a POST.
    expect(log).toEqual(['GET']);
  });
});
