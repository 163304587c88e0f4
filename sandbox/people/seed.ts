/*
 * Defines four ready-made accounts, the code that signs them in and a hint that tells how to do
 * so. Each account spreads `known` first and then overrides what differs, so a field left out
 * keeps the shared default. The accounts refer to each other by id: Lin invited Nurul, who invited
 * Somchai, so each inviter must be declared before the person invited.
 */
import { mediaUrl } from '../media';
import type { Person } from './person';

/** Signs everybody in, on this machine. */
export const CODE = '123456';

/**
 * `satisfies` checks these fields against Person but keeps their exact types, so the spread still
 * counts as complete in each account below. An account that doesn't set `linked` shares this one
 * empty object, as Chen does: replace it there, don't write into it.
 */
export const known = {
  email: null,
  avatarUrl: null,
  provider: 'phone',
  termSignedVer: 1,
  termSignedAt: '2026-01-05T08:00:00Z',
  masterStatus: 'not_applied',
  disabledAt: null,
  invitedBy: null,
  joinedAt: '2026-01-05T08:00:00Z',
  linked: {},
} satisfies Partial<Person>;

/** Has birth profiles, coins and a history. */
export const LIN = {
  ...known,
  id: '5b1f0c9a7e3d4826a1c4f0d2b7e96a10',
  userIdDisplay: '10000001',
  name: 'Lin Yue',
  email: 'lin.yue@example.com',
  phoneNumber: '+60 123000001',
  inviteCode: 'LN28',
  linked: {
    google: { subject: 'lin', email: 'lin.yue@example.com' },
    wechat: { subject: 'lin', email: null },
  },
  bio: 'Tea, tides and the night sky.',
  birthDate: '1996-04-18',
  birthTime: '1996-04-18T07:30+08:00',
  gender: 'female',
  nationality: 'malaysia',
  zodiacSign: 'aries',
  language: 'en',
} satisfies Person;

/** An approved master. */
export const CHEN = {
  ...known,
  id: '8c27d4e1f05b4b9f9d3e6a71c0b8f2e4',
  userIdDisplay: '10000002',
  name: 'Master Chen',
  avatarUrl: mediaUrl('masters/chen.webp'),
  phoneNumber: '+60 123000002',
  masterStatus: 'approved',
  inviteCode: 'CH88',
  bio: 'Thirty years of reading bazi charts.',
  birthDate: '1968-11-02',
  birthTime: '1968-11-02T23:10+08:00',
  gender: 'male',
  nationality: 'china',
  zodiacSign: 'scorpio',
  language: 'zh-CN',
  expertise: 'Bazi and feng shui',
} satisfies Person;

/** Signed up with Google and has never given a phone number. */
export const NURUL = {
  ...known,
  id: 'e3a90b5d61c74f28b0d7924ac85f1e36',
  userIdDisplay: '10000003',
  name: 'Nurul',
  email: 'nurul@example.com',
  phoneNumber: null,
  provider: 'google',
  invitedBy: LIN.id,
  inviteCode: 'NR35',
  linked: { google: { subject: 'nurul', email: 'nurul@example.com' } },
  bio: null,
} satisfies Person;

/** Can't sign in any more. */
export const SOMCHAI = {
  ...known,
  id: '20f6c8e94b1d4a7395ae0d8b6c1f7a52',
  userIdDisplay: '10000004',
  name: 'Somchai',
  phoneNumber: '+60 123000004',
  disabledAt: '2026-03-01T08:00:00Z',
  invitedBy: NURUL.id,
  inviteCode: 'SM42',
  linked: { google: { subject: 'somchai', email: 'somchai@example.com' } },
  bio: null,
} satisfies Person;

/**
 * Holds the constants themselves, not copies, so a change made through this list shows in LIN and
 * the others too.
 */
export const PEOPLE: Person[] = [LIN, CHEN, NURUL, SOMCHAI];

/** Belongs to nobody yet, like every number that isn't named above. */
export const NEW_PHONE_NUMBER = '+60 123000009';

/** Windows on one address share their sign-in. */
export const howToBeTwo = (url: string) =>
  `To be two people at once, open ${url.replace('//', '//chen.')} in a second window beside the first, with headphones on.`;

/**
 * Built from the constants, so a changed number or code shows here by itself. Nurul is left out
 * because she has no phone number, and Somchai because his account is disabled.
 */
export const HOW_TO_SIGN_IN = `Sign in with ${LIN.phoneNumber} (${LIN.name}), ${CHEN.phoneNumber} (${CHEN.name}) or, as somebody new, any other number. The code is ${CODE}.`;
