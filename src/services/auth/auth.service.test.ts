/*
 * Runs the auth service, the sign-in flow and the device description against a stubbed fetch,
 * localStorage and navigator. A test that talks to the server fills `answers` with JSON by path,
 * calls the service, and checks what it returned or, through `calls`, what it sent. The modules
 * under test are imported inside the tests, after beforeEach has put the stubs in place.
 */
import { beforeEach, expect, it, vi } from 'vitest';

const fetchServer = vi.fn<(url: string, init: RequestInit) => Promise<Response>>();
/**
 * Keyed by path without the query. Response.json throws on undefined, so a request to a path with
 * no entry rejects.
 */
let answers: Record<string, unknown>;

beforeEach(() => {
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  // Also drops the recorded calls, so that `calls()[0]` is the first request of the running test.
  fetchServer.mockReset();
  fetchServer.mockImplementation(async (url) => Response.json(answers[new URL(url).pathname]));
  vi.stubGlobal('fetch', fetchServer);
  vi.stubGlobal('navigator', { languages: ['en'] });
});

/**
 * Fits only requests with a JSON body: without one, JSON.parse would throw on the text
 * "undefined".
 */
const calls = () =>
  fetchServer.mock.calls.map(([url, { body, headers }]) => ({
    path: new URL(url).pathname,
    body: JSON.parse(String(body)),
    flow: (headers as Headers).get('x-auth-flow-id'),
  }));

const session = (phoneNumber: string) => ({
  accessToken: 'access',
  refreshToken: 'refresh',
  tokenType: 'Bearer',
  expiresIn: '900',
  user: {
    id: 'u1',
    userIdDisplay: null,
    email: null,
    phoneNumber,
    name: 'Lin',
    avatarUrl: null,
    provider: 'phone',
    emailVerified: false,
    termSignedVer: null,
    termSignedAt: null,
  },
});

it('accepts a phone login only for the number that was asked', async () => {
  const { verifyPhoneOtp } = await import('./auth.service');
  answers = {
    '/api/auth/phone/verify-otp': session('+60 12 345 6789'),
    '/api/auth/logout': { loggedOut: true },
  };
  // The spaces in the answered number don't count: both sides come down to 60123456789.
  expect(await verifyPhoneOtp('+60123456789', '123456')).toMatchObject({ accessToken: 'access' });

  answers['/api/auth/phone/verify-otp'] = session('+60129999999');
  await expect(verifyPhoneOtp('+60123456789', '123456')).rejects.toThrow(
    'Phone login response does not match requested phone number',
  );
  // The session opened for the wrong number was ended before the error reached the caller.
  expect(calls().at(-1)).toMatchObject({ path: '/api/auth/logout', body: { refreshToken: 'refresh' } });
});

it('sends the id of the sign-in attempt, a given one first', async () => {
  const { sendPhoneOtp } = await import('./auth.service');
  const flow = await import('./auth-flow');
  answers = { '/api/auth/phone/send-otp': { expiresInSeconds: 600 } };
  const { id } = flow.startAuthFlow('phone');
  expect(flow.ensureAuthFlow('phone').id).toBe(id);
  await sendPhoneOtp('+60123456789');
  await sendPhoneOtp('+60123456789', { authFlowId: 'given' });
  flow.bindPendingAuthFlow(id);
  // A bound flow has provider null, which equals no provider's name, so a new flow starts.
  expect(flow.ensureAuthFlow('phone').id).not.toBe(id);
  flow.finishAuthFlow();
  await sendPhoneOtp('+60123456789');
  expect(calls().map((call) => call.flow)).toEqual([id, 'given', null]);
});

it('clears a blank bio instead of storing an empty text', async () => {
  const { updateAuthProfile } = await import('./auth.service');
  answers = { '/api/auth/profile': { user: session('+60123456789').user } };
  const profile = { name: 'Lin', avatarUrl: null, gender: null, nationality: null, zodiacSign: null };
  // Both the blank and the empty text must arrive as null.
  await updateAuthProfile({ ...profile, language: null, bio: ' ', expertise: '' });
  expect(calls()[0]?.body).toMatchObject({ bio: null, expertise: null });
});

it('describes the device the same way each time', async () => {
  const { getAuthDeviceContext } = await import('./device-context');
  vi.stubGlobal('navigator', { languages: ['ms-my', 'en'] });
  const device = await getAuthDeviceContext();
  expect(device).toMatchObject({
    deviceId: expect.stringMatching(/^device-/),
    regionCode: 'MY',
    fcmToken: null,
  });
  // The region 419 is not two letters, so the field is left out altogether.
  vi.stubGlobal('navigator', { languages: ['es-419'] });
  localStorage.setItem('orlavo.secure.push-notifications.preferences', '{"fcmToken":"push"}');
  const next = await getAuthDeviceContext();
  expect(next).toMatchObject({ deviceId: device.deviceId, fcmToken: 'push' });
  expect(next).not.toHaveProperty('regionCode');
});
