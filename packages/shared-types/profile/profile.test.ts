/*
 * Checks the schemas for birth profiles, place search and the signed-in user with tables of
 * records. The base objects are valid, and most rows change one thing in them, so a refusal points
 * to that change.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  createUserProfileRequestSchema,
  updateUserProfileRequestSchema,
  userMeSchema,
  userProfileBirthTimeSchema,
  userProfileLocationSearchQuerySchema,
} from '.';

/**
 * Both messages are written out again here, so rewording either one in the schemas fails the rows
 * that expect it.
 */
const birthTimeMessage = 'birthTime must be an ISO 8601 string precise to the minute';
const emptyUpdate = 'At least one field must be provided';

describe('birth profiles', () => {
  const place = { address: 'Kuala Lumpur', latitude: 3.139, longitude: 101.6869 };
  // The spaces around the name are deliberate: the first row expects `Mei` back, with both flags
  // filled in as false.
  const profile = {
    name: ' Mei ',
    gender: 'female',
    birthTime: '1990-04-17T02:30+08:00',
    birthPlace: place,
    currentResidence: place,
  };
  // The update rows guard two rules. Sending only `relationship: null` must give back just that,
  // since a default of false would switch off flags the user never touched. In the update of
  // nothing, `id` is dropped as undeclared and `name` is undefined, so no value is left and the
  // issue falls on the whole object, hence the empty path.
  checkRecords([
    [
      'a new profile',
      createUserProfileRequestSchema,
      profile,
      { gives: { ...profile, name: 'Mei', specialAttention: false, birthdayReminder: false } },
    ],
    [
      'a name of 21 characters',
      createUserProfileRequestSchema,
      { ...profile, name: 'x'.repeat(21) },
      'refused',
    ],
    [
      'a place beyond the pole',
      createUserProfileRequestSchema,
      { ...profile, birthPlace: { ...place, latitude: 90.5 } },
      'refused',
    ],
    [
      'an update fills no defaults',
      updateUserProfileRequestSchema,
      { relationship: null },
      { gives: { relationship: null } },
    ],
    [
      'an update of nothing',
      updateUserProfileRequestSchema,
      { name: undefined, id: '1' },
      { issues: [['', emptyUpdate]] },
    ],
    ['a birth time in UTC', userProfileBirthTimeSchema, '1990-04-17T02:30Z', 'accepted'],
    [
      'a birth time with seconds',
      userProfileBirthTimeSchema,
      '1990-04-17T02:30:00Z',
      { issues: [['', birthTimeMessage]] },
    ],
    [
      'a birth time without an offset',
      userProfileBirthTimeSchema,
      '1990-04-17T02:30',
      { issues: [['', birthTimeMessage]] },
    ],
    [
      'a search from an address line',
      userProfileLocationSearchQuerySchema,
      { q: ' Ipoh ', count: '3' },
      { gives: { q: 'Ipoh', count: 3 } },
    ],
    ['a search for too many', userProfileLocationSearchQuerySchema, { q: 'Ipoh', count: 11 }, 'refused'],
  ]);
});

describe('the signed-in user', () => {
  // Holds only what the schema requires, plus `language`: `zh-TW` is the one value a person may
  // choose beyond the app's locales.
  const user = {
    id: 'u1',
    userIdDisplay: null,
    name: 'Mei',
    avatarUrl: null,
    bio: null,
    language: 'zh-TW',
    tags: [],
    masterStatus: 'not_applied',
    stats: { followingCount: 0, followerCount: 0, favoriteCount: 0 },
  };
  // Setting `tags` to undefined stands for leaving it out, which is refused, while the empty list
  // above passes.
  checkRecords([
    ['with the least fields', userMeSchema, user, 'accepted'],
    ['without tags', userMeSchema, { ...user, tags: undefined }, 'refused'],
    [
      'with half a follower',
      userMeSchema,
      { ...user, stats: { ...user.stats, followerCount: 0.5 } },
      'refused',
    ],
  ]);
});
