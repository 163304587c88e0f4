/*
 * Checks the records that travel with a chat message and the answers to a login or a refused
 * consultation. Each row gives a name, a schema, an input and the expected outcome: accepted,
 * refused, the exact issues, or the parsed value under `gives`.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  createMasterChatAuthResponseSchema,
  masterChatMessageContextSchema,
  masterChatPersonalProfileRequiredErrorResponseSchema,
  tencentMasterChatMessageBindingSchema,
} from '.';

/**
 * Serves as both session id and client message id, as the schema asks only that each is a UUID.
 */
const id = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';
const now = '2026-01-01T00:00:00Z';

describe('what a message carries', () => {
  const binding = { version: 1, sessionId: id, generation: 1, clientMessageId: id };
  // Only the id varies, because that is the one profile field the context compares.
  const profile = (profileId: string) => ({
    id: profileId,
    userId: 'u1',
    name: 'Mei',
    relationship: null,
    gender: 'female',
    birthTime: '1990-04-17T02:30Z',
    birthPlace: { address: 'Ipoh' },
    currentResidence: { address: 'Ipoh' },
    specialAttention: false,
    birthdayReminder: false,
    defaultUserProfile: true,
    avatarUrl: null,
    createdAt: now,
    updatedAt: now,
  });
  // The profiles follow `profileIds` unless a third argument says otherwise, so a case breaks
  // their agreement only on purpose.
  const context = (analysisMode: string, profileIds: string[], profiles = profileIds) => ({
    version: 1,
    analysisMode,
    profileIds,
    profiles: profiles.map(profile),
    sentAt: now,
  });
  // Each refused context is built to break one rule at a time. The pair of one raises two issues,
  // one per list, but none about order, since both lists hold just 'a'. The same person twice
  // satisfies the count of 2 and the order, which leaves only the duplicate. The binding with an
  // added `text` fails because its schema is strict.
  checkRecords([
    ['its consultation', tencentMasterChatMessageBindingSchema, binding, 'accepted'],
    ['one field more', tencentMasterChatMessageBindingSchema, { ...binding, text: '' }, 'refused'],
    ['a pair', masterChatMessageContextSchema, context('synastry', ['a', 'b']), 'accepted'],
    [
      'a pair of one',
      masterChatMessageContextSchema,
      context('synastry', ['a']),
      {
        issues: [
          ['profileIds', 'synastry mode requires exactly 2 profileIds'],
          ['profiles', 'synastry mode requires exactly 2 profiles'],
        ],
      },
    ],
    [
      'twice the same person',
      masterChatMessageContextSchema,
      context('hepan', ['a', 'a']),
      { issues: [['profileIds', 'profileIds must not contain duplicates']] },
    ],
    [
      'profiles in another order',
      masterChatMessageContextSchema,
      context('hepan', ['a', 'b'], ['b', 'a']),
      { issues: [['profileIds', 'profileIds must match profiles by order']] },
    ],
    ['a tarot draw', masterChatMessageContextSchema, context('tarot-reading', ['a']), 'refused'],
  ]);
});

describe('answers', () => {
  // An expiry of 1 is enough, as the schema does not compare it with the clock.
  const credential = {
    provider: 'tencent',
    sdkAppId: 1400000001,
    userId: 'u_1',
    userSig: 'sig',
    expiresAt: 1,
  };
  const refusal = {
    code: 'PERSONAL_PROFILE_REQUIRED',
    businessStatus: 'profile_required',
    message: 'Add your birth data',
    details: {},
  };
  // The two kinds of object differ on unknown keys. The credential drops the added `profile`, so
  // the parsed value equals the plain credential, whereas the refusal is strict down to `details`,
  // where a single key is too many. The empty credential list fails because exactly one is
  // required.
  checkRecords([
    [
      'the login of the messaging service',
      createMasterChatAuthResponseSchema,
      { credentials: [{ ...credential, profile: {} }] },
      { gives: { credentials: [credential] } },
    ],
    ['no login', createMasterChatAuthResponseSchema, { credentials: [] }, 'refused'],
    ['no birth profile', masterChatPersonalProfileRequiredErrorResponseSchema, refusal, 'accepted'],
    [
      'a refusal with details',
      masterChatPersonalProfileRequiredErrorResponseSchema,
      { ...refusal, details: { a: 1 } },
      'refused',
    ],
  ]);
});
