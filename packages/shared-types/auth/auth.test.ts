/*
 * Runs sample bodies through the auth schemas and compares the outcome with what each record
 * expects. A record holds a label, a schema, an input and an expectation: accepted, refused, the
 * exact parsed value, or the issues reported. The fixtures at the top are valid bodies, and most
 * cases spread one and change a single field, so a refusal points to that field.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  authDeviceContextSchema,
  authLogoutRequestSchema,
  authRefreshRequestSchema,
  authUserAccountPurgeRequestSchema,
  authUserAccountPurgeResponseSchema,
  linkedAccountsResponseSchema,
  linkGoogleAccountRequestSchema,
  phoneBindingErrorResponseSchema,
  phoneOtpRateLimitErrorResponseSchema,
  phoneSendOtpResponseSchema,
  socialLoginResponseSchema,
  updateAuthProfileRequestSchema,
} from '.';

/**
 * Holds just the required device fields; cases add the optional ones they are about.
 */
const device = { deviceId: 'device-1', platform: 'android', appVersion: '1.0.0', buildVersion: '1' };
/**
 * Has exactly the fields that a pending user keeps, so it can serve both as input and as expected
 * output.
 */
const pendingUser = {
  email: null,
  phoneNumber: '+60123456789',
  name: 'Mei',
  avatarUrl: null,
  provider: 'google',
  emailVerified: false,
};
/**
 * Adds to the pending user the four fields that only a signed-in user has. There is no
 * pendingAuthToken, so the first member of the login union fails and the session member matches.
 */
const session = {
  accessToken: 'access',
  refreshToken: 'refresh',
  tokenType: 'Bearer',
  expiresIn: '15m',
  user: {
    ...pendingUser,
    id: 'u1',
    userIdDisplay: null,
    termSignedVer: 1,
    termSignedAt: '2026-01-01T00:00Z',
  },
};

describe('login answers', () => {
  // The second record carries both kinds of tokens and must come out as the pending form alone,
  // which pins the order of the union. The phone provider is refused because the binding form
  // lists only social providers and the other forms lack their tokens. The last record fails as
  // 300 is not the fixed 600.
  checkRecords([
    ['a session', socialLoginResponseSchema, session, { gives: session }],
    [
      'a pending login keeps no session tokens',
      socialLoginResponseSchema,
      { ...session, pendingAuthToken: 'pending', user: pendingUser },
      { gives: { pendingAuthToken: 'pending', user: pendingUser } },
    ],
    [
      'a request for a phone number',
      socialLoginResponseSchema,
      { status: 'phone_binding_required', phoneBindingToken: 'binding', user: pendingUser },
      'accepted',
    ],
    [
      'a phone login never asks for a phone number',
      socialLoginResponseSchema,
      {
        status: 'phone_binding_required',
        phoneBindingToken: 'binding',
        user: { ...pendingUser, provider: 'phone' },
      },
      'refused',
    ],
    ['a code that lives for another time', phoneSendOtpResponseSchema, { expiresInSeconds: 300 }, 'refused'],
  ]);
});

describe('requests', () => {
  // Leaves out birthDate and birthTime, which shows that an update may omit them.
  const accountProfile = {
    name: 'Mei',
    avatarUrl: null,
    bio: 'Hello',
    gender: null,
    nationality: null,
    zodiacSign: null,
    language: 'zh-TW',
    expertise: 'Tarot',
  };
  // The region ' my ' is trimmed to two letters and then raised to 'MY', whereas 'mys' has three
  // and fails. The extra model field appears twice on purpose: a refresh drops it, a link request
  // refuses it inside device. The refresh token keeps its outer spaces.
  checkRecords([
    [
      'the region is sent in upper case',
      authDeviceContextSchema,
      { ...device, regionCode: ' my ', fcmToken: null },
      { gives: { ...device, regionCode: 'MY', fcmToken: null } },
    ],
    ['a region of three letters', authDeviceContextSchema, { ...device, regionCode: 'mys' }, 'refused'],
    ['an empty push token', authDeviceContextSchema, { ...device, fcmToken: '' }, 'refused'],
    ['the browser is no platform', authDeviceContextSchema, { ...device, platform: 'web' }, 'refused'],
    [
      'a refresh drops what it does not know',
      authRefreshRequestSchema,
      { refreshToken: ' token ', device: { ...device, model: 'X' } },
      { gives: { refreshToken: ' token ', device } },
    ],
    [
      'a link request refuses it, at any depth',
      linkGoogleAccountRequestSchema,
      { idToken: 'token', device: { ...device, model: 'X' } },
      'refused',
    ],
    ['a blank token to log out', authLogoutRequestSchema, { refreshToken: '  ' }, 'refused'],
    [
      'a cleared bio is stored as null',
      updateAuthProfileRequestSchema,
      { ...accountProfile, bio: '  ', expertise: '' },
      { gives: { ...accountProfile, bio: null, expertise: null } },
    ],
  ]);
});

describe('linked accounts', () => {
  const google = { isLinked: true, providerEmail: 'mei@example.com' };
  const accounts = {
    phone: { isLinked: false, phoneNumber: null },
    google,
    apple: { isLinked: false },
    wechat: { isLinked: false },
  };
  // An unlinked phone must have a null number, so the second record fails on that field alone. The
  // third shows that strictness reaches the nested provider objects.
  checkRecords([
    ['complete', linkedAccountsResponseSchema, accounts, 'accepted'],
    [
      'an unlinked phone with a number',
      linkedAccountsResponseSchema,
      { ...accounts, phone: { isLinked: false, phoneNumber: '+60123456789' } },
      'refused',
    ],
    [
      'an unknown field inside',
      linkedAccountsResponseSchema,
      { ...accounts, google: { ...google, id: '1' } },
      'refused',
    ],
  ]);
});

describe('error bodies', () => {
  const rateLimit = {
    code: 'OTP_RATE_LIMITED',
    businessStatus: 'rate_limited',
    reason: 'cooldown',
    retryAfterSeconds: 30,
    statusCode: 429,
    message: 'Wait',
  };
  // A wait of 0 is below the minimum of 1. In the last record the code selects the conflict form,
  // whose status is fixed, so a status valid for the other code does not help.
  checkRecords([
    ['rate limit', phoneOtpRateLimitErrorResponseSchema, rateLimit, 'accepted'],
    [
      'rate limit without a wait',
      phoneOtpRateLimitErrorResponseSchema,
      { ...rateLimit, retryAfterSeconds: 0 },
      'refused',
    ],
    [
      'a binding code with the status of another',
      phoneBindingErrorResponseSchema,
      { code: 'PHONE_BINDING_CONFLICT', status: 'token_invalid', message: 'No' },
      'refused',
    ],
  ]);
});

describe('account purge', () => {
  const id = '0123456789abcdef01234567';
  // The schema is strict, so this list has to match its keys exactly: a name too few or too many
  // makes the dry-run record fail.
  const counts = Object.fromEntries(
    [
      'developmentNewUserResets',
      'deviceSessions',
      'invitationAttributions',
      'invitationCodes',
      'notificationDevices',
      'notifications',
      'onboardingRegistrations',
      'onboardingStates',
      'userIdentities',
      'userProfiles',
      'users',
    ].map((name) => [name, 0]),
  );
  const answer = {
    blockers: {
      activeConsultationOrders: 0,
      masterRecords: 0,
      pendingPaymentOrders: 0,
      pendingWithdrawals: 0,
    },
    deleted: null,
    matched: counts,
    mode: 'dry-run',
    remaining: null,
    user: { exists: true, id, userIdDisplay: null },
  };
  // The upper-case, padded userId equals the plain confirmation only after both are normalised.
  // Reusing the matched counts as deleted fails because activeRedisSessions is missing.
  checkRecords([
    [
      'ids are compared in lower case',
      authUserAccountPurgeRequestSchema,
      { mode: 'apply', userId: ` ${id.toUpperCase()} `, confirmUserId: id },
      { gives: { mode: 'apply', userId: id, confirmUserId: id } },
    ],
    [
      'applied without a confirmation',
      authUserAccountPurgeRequestSchema,
      { mode: 'apply', userId: id },
      { issues: [['confirmUserId', 'confirmUserId must exactly match userId for apply mode']] },
    ],
    ['a dry run', authUserAccountPurgeResponseSchema, answer, 'accepted'],
    [
      'deleted counts lack the sessions',
      authUserAccountPurgeResponseSchema,
      { ...answer, deleted: counts },
      'refused',
    ],
  ]);
});
