/*
 * Supplies the profiles that a new store begins with, for two seeded people. The places are shared
 * constants and the common fields come from one base object, so each entry spells out only what is
 * particular to it. The user ids are taken from the people seed, which keeps profiles and accounts
 * joined.
 */
import type { UserProfile, UserProfileLocation } from '@orlavo/shared-types/profile';
import { CHEN, LIN } from '../people/seed';

const KUALA_LUMPUR: UserProfileLocation = {
  address: 'Kuala Lumpur, Malaysia',
  city: 'Kuala Lumpur',
  country: 'Malaysia',
  countryCode: 'MY',
  latitude: 3.139,
  longitude: 101.6869,
  timezone: 'Asia/Kuala_Lumpur',
};
/**
 * The timezone names are tz database identifiers, which has no entry of its own for George Town,
 * hence Kuala Lumpur's.
 */
const GEORGE_TOWN: UserProfileLocation = {
  address: 'George Town, Penang, Malaysia',
  city: 'George Town',
  country: 'Malaysia',
  countryCode: 'MY',
  latitude: 5.4141,
  longitude: 100.3288,
  timezone: 'Asia/Kuala_Lumpur',
};
const GUANGZHOU: UserProfileLocation = {
  address: 'Guangzhou, Guangdong, China',
  city: 'Guangzhou',
  country: 'China',
  countryCode: 'CN',
  latitude: 23.1167,
  longitude: 113.25,
  timezone: 'Asia/Shanghai',
};

/**
 * Spread first in each entry, so that a field written after it wins, as defaultUserProfile: true
 * does in a person's own profile.
 */
const usual = {
  specialAttention: false,
  birthdayReminder: false,
  defaultUserProfile: false,
  avatarUrl: null,
  createdAt: '2026-01-05T08:10:00Z',
  updatedAt: '2026-01-05T08:10:00Z',
};

/**
 * Keep one default per person: changeOwnProfile takes the first it finds. Each birthTime must
 * start with a ten-character date, which changeAccount slices off. The order here is also the
 * order in which profilesOf lists them.
 */
export const PROFILES: UserProfile[] = [
  {
    ...usual,
    id: 'a4d1e8f20c6b4b3f9a57d3c2e1f0b964',
    userId: LIN.id,
    name: 'Lin Yue',
    relationship: 'self',
    gender: 'female',
    birthTime: '1996-04-18T07:30+08:00',
    birthPlace: GEORGE_TOWN,
    currentResidence: KUALA_LUMPUR,
    defaultUserProfile: true,
  },
  {
    ...usual,
    id: 'c0b7a95e3d284f61b8e46f0d7a2c1e53',
    userId: LIN.id,
    name: 'Daniel',
    relationship: 'Partner',
    gender: 'male',
    birthTime: '1994-09-02T21:15+08:00',
    birthPlace: KUALA_LUMPUR,
    currentResidence: KUALA_LUMPUR,
    specialAttention: true,
    birthdayReminder: true,
  },
  {
    ...usual,
    id: '7e92d5c41fa84d0bb36a18c5f9e07d2b',
    userId: LIN.id,
    name: '妈妈',
    relationship: 'Parent',
    gender: 'female',
    birthTime: '1967-12-24T05:40+08:00',
    birthPlace: GUANGZHOU,
    currentResidence: GEORGE_TOWN,
    birthdayReminder: true,
  },
  {
    ...usual,
    id: '1d6f3b0e95c74a28a0f9d8e7c6b5a493',
    userId: CHEN.id,
    name: 'Master Chen',
    relationship: 'self',
    gender: 'male',
    birthTime: '1968-11-02T23:10+08:00',
    birthPlace: GUANGZHOU,
    currentResidence: KUALA_LUMPUR,
    defaultUserProfile: true,
  },
];
