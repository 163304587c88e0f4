/*
 * Drives the coordinator with simulated dependencies and checks which SDK steps run, in which
 * order, and which statuses the live screens see. The chat and the live side share one login, so
 * most cases let them meet: connecting together, disconnecting apart, renewing while the other
 * waits. Further cases cover failures on the way to a login, kicked accounts and the release of a
 * room. Time is simulated, so expiry and retry delays are exact.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { SdkCredentials } from './credentials';
import { LiveStreamingSessionCoordinator } from './LiveStreamingSessionCoordinator';
import type { SessionDependencies } from './session-state';

const ME = 'me';
/**
 * Matches by name and code, so a test doesn't depend on the message.
 */
const refusal = (code: string) => ({ name: 'LiveStreamingSessionError', code });
const credentialsFor = (seconds: number, userId = ME): SdkCredentials => ({
  sdkAppId: 1,
  userId,
  userSig: 'sig',
  expiresAt: seconds,
});
const chat = { credentials: credentialsFor(1000) };

function setUp() {
  const steps: string[] = [];
  const statuses: string[] = [];
  const noting = (step: string) => vi.fn(async () => void steps.push(step));
  // Each request for credentials gives a later expiry: 2001 first, then 2002. An expiry in a
  // snapshot thus tells which answer is in use.
  let expiresAt = 2000;
  const outside = {
    getCapabilities: vi.fn<SessionDependencies['getCapabilities']>(async () => ({
      enabled: true,
      canBroadcast: true,
    })),
    getCredentials: vi.fn(async () => credentialsFor(++expiresAt)),
    login: vi.fn<SessionDependencies['login']>(
      async (_credentials, options) => void steps.push(options?.renewal ? 'renew' : 'login'),
    ),
    stop: noting('stop'),
    releaseRoom: noting('release devices'),
    releaseSessionRoom: noting('release room'),
    now: () => Date.now(),
  };
  const session = new LiveStreamingSessionCoordinator(outside);
  // A snapshot with an error is noted by its code instead of its status, so one list shows both.
  session.subscribe(() => statuses.push(session.getSnapshot().errorCode ?? session.getSnapshot().status));
  return { session, outside, steps, statuses };
}

// The clock starts at 0, so an expiry of 2001 seconds is reached at 2,001,000 milliseconds.
beforeEach(() => void vi.useFakeTimers({ now: 0 }));

test("a live room comes and goes on the chat's login", async () => {
  const { session, outside, steps, statuses } = setUp();
  // The two chat connects share one connection. The live one waits for it and then renews the
  // login with its own credentials, hence one login, one renew and two questions for the
  // capabilities.
  await Promise.all([session.connect(ME, chat), session.connect(ME, chat), session.connect(ME)]);
  await session.disconnect();
  // The second disconnect finds a login that no longer serves a live room, so it releases nothing.
  await session.disconnect();
  // The chat's login was kept, so this returns without a further step.
  await session.connect(ME, chat);
  expect(steps).toEqual(['login', 'renew', 'release room']);
  expect(statuses).toEqual(['connecting', 'ready', 'idle']);
  expect(outside.getCapabilities).toHaveBeenCalledTimes(2);
});

test("another identity doesn't cost the chat its login", async () => {
  const { session, outside, steps } = setUp();
  await session.connect(ME, chat);
  const other = credentialsFor(1000, 'other');
  // The live side now gets credentials of another user than the chat is logged in with. Taking
  // them would throw the chat out, so the connect is refused; the chat's own attempt with them is
  // refused too.
  outside.getCredentials.mockResolvedValue(other);
  await expect(session.connect(ME)).rejects.toMatchObject(refusal('LIVE_STREAMING_UNAVAILABLE'));
  await expect(session.connect(ME, { credentials: other })).rejects.toMatchObject(
    refusal('LIVE_STREAMING_UNAVAILABLE'),
  );
  expect([steps, session.isReadyFor(ME, chat.credentials)]).toEqual([['login'], true]);
});

test('a sign-out logs out, also while a room is being released beside the chat', async () => {
  const { session, steps } = setUp();
  await session.connect(ME, chat);
  await session.connect(ME);
  // The first call ends only the live side, because the chat still holds the login. The second
  // must not join it, or the user would stay logged in after the sign-out.
  await Promise.all([session.disconnect('SESSION_EXPIRED'), session.disconnect('AUTH_REQUIRED')]);
  expect(steps.at(-1)).toBe('stop');
  expect(session.getSnapshot().errorCode).toBe('AUTH_REQUIRED');
});

test('a second live connect asks for the capabilities alone', async () => {
  const { session, outside, steps } = setUp();
  await session.connect(ME);
  // The changed answer shows that the capabilities are asked anew, while the expiry of 2001 shows
  // that the first credentials stay in use.
  outside.getCapabilities.mockResolvedValue({ enabled: true, canBroadcast: false });
  await session.connect(ME);
  expect(steps).toEqual(['login']);
  expect(session.getSnapshot()).toMatchObject({ status: 'ready', canBroadcast: false, expiresAt: 2001 });
});

type Outside = ReturnType<typeof setUp>['outside'];
const off = { enabled: false, canBroadcast: false };

// Each row gives the error code, the steps expected and what goes wrong. A stop is expected only
// where the login was already called. Five seconds of validity count as expired: credentials for
// second 5 at time 0, and those for 2001 when the login ends at 1996.
test.each<[string, string[], (outside: Outside) => unknown]>([
  ['DESKTOP_ACTIVE', [], (o) => o.getCapabilities.mockResolvedValue({ ...off, sdkAccess: 'desktop_active' })],
  ['LIVE_STREAMING_DISABLED', [], (o) => o.getCapabilities.mockResolvedValue(off)],
  [
    'LIVE_STREAMING_ACCESS_DENIED',
    [],
    (o) => o.getCredentials.mockRejectedValue({ code: 'LIVE_STREAMING_ACCESS_DENIED' }),
  ],
  ['SESSION_EXPIRED', [], (o) => o.getCredentials.mockResolvedValue(credentialsFor(5))],
  [
    'SESSION_EXPIRED',
    ['stop'],
    (o) => o.login.mockImplementation(async () => void vi.setSystemTime(1_996_000)),
  ],
  [
    'LIVE_STREAMING_UNAVAILABLE',
    ['stop'],
    (o) => o.login.mockRejectedValue(new Error('TENCENT_LOGIN_FAILED')),
  ],
])('fails with %s after %j', async (code, expectedSteps, arrange) => {
  const { session, outside, steps, statuses } = setUp();
  arrange(outside);
  await expect(session.connect(ME)).rejects.toMatchObject(refusal(code));
  expect([steps, statuses]).toEqual([expectedSteps, ['connecting', code]]);
});

test('logs out again a login that a disconnect has overtaken, and tries a failed logout anew', async () => {
  const { session, outside, statuses } = setUp();
  let ending: Promise<unknown> | undefined;
  // The disconnect starts while the login is still running and isn't awaited here. Its error is
  // turned into a value, so the rejection is handled from the start.
  outside.login.mockImplementationOnce(async () => {
    ending = session.disconnect().catch((error) => error);
  });
  // Two stops fail, which leaves the disconnect with CLEANUP_FAILED. The third belongs to the next
  // disconnect and leads to idle.
  outside.stop.mockRejectedValueOnce(new Error('No')).mockRejectedValueOnce(new Error('No'));
  // Resolves although the login was overtaken: being superseded is no failure for the caller.
  await session.connect(ME);
  expect(await ending).toMatchObject(refusal('CLEANUP_FAILED'));
  await session.disconnect();
  expect(statuses).toEqual(['connecting', 'stopping', 'CLEANUP_FAILED', 'stopping', 'idle']);
  expect(outside.stop).toHaveBeenCalledTimes(3);
});

// The gaps grow from 1 to 2, 4, 8 and 15 seconds and then stay at 15. A 403 is final and isn't
// asked again.
test.each([
  [503, [0, 1, 3, 7, 15, 30, 45]],
  [403, [0]],
])('a renewal that is answered %i asks at %j seconds', async (status, seconds) => {
  const { session, outside, steps } = setUp();
  await session.connect(ME);
  const asked: number[] = [];
  outside.getCredentials.mockImplementation(() => {
    asked.push(Date.now() / 1000);
    return Promise.reject({ status });
  });
  const renewal = session.renew(ME).catch((error) => error);
  await vi.runAllTimersAsync();
  expect(await renewal).toMatchObject(refusal('LIVE_STREAMING_UNAVAILABLE'));
  // The login is neither replaced nor stopped when the renewal gives up, and the recovery stays
  // pending.
  expect([asked, steps, session.getSnapshot().recovery?.state]).toEqual([seconds, ['login'], 'pending']);
});

test('a renewal outlasts a failed login, serves the waiting chat, and wants newer credentials', async () => {
  const { session, outside, steps } = setUp();
  await session.connect(ME);
  outside.login.mockRejectedValueOnce(new Error('TENCENT_LOGIN_FAILED'));
  // The chat finds a renewal running for its account and waits for it instead of starting a
  // connection.
  const both = Promise.all([session.renew(ME), session.connect(ME, chat)]);
  await vi.runAllTimersAsync();
  await both;
  // These credentials end at 1000, before the renewed login's 2003, so the report concerns a login
  // already replaced and changes nothing.
  session.invalidateCommunicationSession(ME, chat.credentials);
  expect(steps).toEqual(['login', 'renew']);
  expect(session.getSnapshot()).toMatchObject({
    expiresAt: 2003,
    recovery: { state: 'settling', deadlineAt: 6000 },
  });

  // The same expiry as the one held: a renewal that brings nothing newer is refused.
  outside.getCredentials.mockResolvedValue(credentialsFor(2003));
  await expect(session.renew(ME)).rejects.toMatchObject(refusal('SESSION_EXPIRED'));
});

test.each([
  ['pending', { status: 503 }],
  ['failed', { code: 'LIVE_STREAMING_DISABLED' }],
])(
  "a chat that can't log in again leaves a running room its login, with the recovery %s",
  async (state, failure) => {
    const { session, outside, steps } = setUp();
    await session.connect(ME);
    // Has the expiry of the login in use, so it counts as a report about that login and not about
    // an older one.
    session.invalidateCommunicationSession(ME, credentialsFor(2001));
    outside.getCapabilities.mockRejectedValue(failure);
    await expect(session.connect(ME, chat)).rejects.toThrow();
    // The live side stays ready without a stop. Only the recovery tells the two failures apart: a
    // 503 may pass, a disabled service won't.
    expect(session.getSnapshot()).toMatchObject({ status: 'ready', recovery: { state, deadlineAt: 60_000 } });
    expect(steps).toEqual(['login']);
  },
);

test('a kicked account stays out until the user changes', async () => {
  const { session, outside } = setUp();
  await session.connect(ME);
  // The credentials are older than the login, yet the kick counts, since it isn't held against
  // their expiry.
  session.invalidateCommunicationSession(ME, chat.credentials, 'kickedOffline');
  expect(session.getSnapshot()).toMatchObject({ expiresAt: null, recovery: { state: 'kicked' } });
  // An ordinary disconnect doesn't lift the ban; only the one with AUTH_REQUIRED below does.
  await session.disconnect();
  for (const attempt of [session.connect(ME), session.connect(ME, chat), session.renew(ME)]) {
    await expect(attempt).rejects.toMatchObject(refusal('AUTH_REQUIRED'));
  }
  // The one call is from the first connect, so the refused attempts never got as far as asking.
  expect(outside.getCapabilities).toHaveBeenCalledOnce();
  await session.disconnect('AUTH_REQUIRED');
  await session.connect(ME);
  expect(session.getSnapshot().status).toBe('ready');
});

test("releases a room's devices and keeps the login, unless that fails", async () => {
  const { session, outside, steps } = setUp();
  expect(await session.releaseRoom('a')).toBe(false);
  await session.connect(ME);
  const ready = session.getSnapshot();
  // Both callers share one release, and the steps at the end list it once.
  expect(await Promise.all([session.releaseRoom('a'), session.releaseRoom('a')])).toEqual([true, true]);
  // The very same object, so subscribers that compare snapshots see no change after the release.
  expect(session.getSnapshot()).toBe(ready);
  outside.releaseRoom.mockRejectedValue(new Error('TENCENT_MEDIA_CLEANUP_FAILED'));
  await expect(session.releaseRoom('a')).rejects.toMatchObject(refusal('LIVE_STREAMING_UNAVAILABLE'));
  // A failed release of the devices ends the whole login with a stop.
  expect(steps).toEqual(['login', 'release devices', 'stop']);
});
