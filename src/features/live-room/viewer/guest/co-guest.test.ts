/*
 * Drives the guest's way onto a seat and down again with a fake clock and a mocked kit. The tests
 * play the host's answers, the room's seat notices and the passing of time, then compare the
 * status, the texts told to the viewer and the names of the kit calls made. Acceptance and seat
 * are separate events, and many cases here turn on one of them coming late, alone or while
 * something is being taken back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { type CoGuest, createCoGuest } from './create-co-guest';
import type { KitCall } from './create-guest-devices';
import { statusOf } from './guest-phase';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

const SESSION = { liveID: 'live', ownerUserID: 'host', userID: 'me' };
const call = vi.fn<KitCall>(async () => ({ success: true }));
const permit = vi.fn(async () => true);
const tell = vi.fn();
/**
 * The second argument is kept by the mock, so a test can later ask whether the devices are still
 * wanted.
 */
const openDevices = vi.fn((_withCamera: boolean, _isWanted: () => boolean) => ({
  cancel: vi.fn(),
  done: Promise.resolve(),
}));
let guest: CoGuest;

const calls = () => call.mock.calls.map(([api]) => api);
const told = () => tell.mock.calls.map(([text]) => text);
/**
 * Even with 0 seconds this lets pending promises run, which the unawaited steps behind each event
 * need.
 */
const later = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
const status = () => statusOf(guest.store.getState().phase);
const isInvited = () => guest.invitation.getState().invitation !== null;

/** As the kit's panel does it. */
async function apply(media: 'video' | 'mic' = 'video') {
  // Null means the application was not allowed. Otherwise the returned function reports on this
  // one application only.
  if (!(await guest.mayApply(media))) return null;
  const follow = guest.followApplication();
  follow('USER_APPLYING', media);
  return follow;
}

async function sitDown(media: 'video' | 'mic' = 'video') {
  await apply(media);
  // The answer has to come before the seat: a seat noticed while still applying opens nothing by
  // itself. The event is a JSON string here and a plain object in other tests, as both are
  // accepted.
  guest.onGuestApplicationResponded(JSON.stringify({ isAccept: true }));
  guest.noticeSeat(true);
  await later();
}

/**
 * Used up by the very next kit call, whichever it is. If that is another api, it succeeds and
 * nothing fails.
 */
const failNext = (api: string) => call.mockImplementationOnce(async (asked) => ({ success: asked !== api }));

beforeEach(() => {
  // Starting at 0 keeps the limits easy to follow: an application made at once runs out at 30
  // seconds.
  vi.useFakeTimers({ now: 0 });
  vi.clearAllMocks();
  guest = createCoGuest({
    clock: systemClock,
    liveID: 'live',
    call,
    openDevices,
    getSession: () => SESSION,
    permit,
    tell,
  });
  // Until this is called the viewer doesn't count as being in the room, and applications and
  // invitations are refused.
  guest.activate();
});

test('opens the microphone alone for a voice guest, once the seat is there, and closes all with the link', async () => {
  await apply('mic');
  await later(10);
  guest.onGuestApplicationResponded({ isAccept: true });
  await later(2);
  // Accepted at 10 seconds but without a seat at 12: the guest is joining, which still shows as
  // USER_APPLYING, and no device is opened.
  expect([status(), openDevices.mock.calls.length]).toEqual(['USER_APPLYING', 0]);
  guest.noticeSeat(true);
  await later();
  expect([status(), openDevices.mock.calls[0]?.[0]]).toEqual(['CONNECTED', false]);

  await guest.leaveSeat();
  expect(status()).toBe('IDLE');
  expect(new Set(calls())).toEqual(new Set(['disconnect', 'closeLocalCamera', 'closeLocalMicrophone']));
  // The check handed over with the devices turns false once the guest has left, so an opening
  // still in progress can tell that it should stop.
  expect(openDevices.mock.calls[0]?.[1]()).toBe(false);
});

test.each([
  ['is answered too late', 31, { isAccept: true }, 'audience.applicationTimeout'],
  ['is rejected', 5, { isAccept: false }, 'audience.applicationRejected'],
])('an application that %s opens nothing', async (_case, seconds, answer, text) => {
  await apply();
  // At 31 seconds the timer has already fired at 30 and ended the application, so the late yes
  // finds nobody applying.
  await later(seconds);
  guest.onGuestApplicationResponded(answer);
  guest.noticeSeat(false);
  // A further minute shows that a rejection also disarms the timer: refused at 5 seconds, the
  // viewer isn't told of a timeout at 30.
  await later(60);
  expect([status(), told(), openDevices.mock.calls.length]).toEqual(['IDLE', [text], 0]);
});

test('gives up a seat that never comes, and one that comes when nobody waits for it', async () => {
  await apply();
  guest.onGuestApplicationResponded({ isAccept: true });
  await later(30);
  expect([status(), told(), calls()]).toEqual(['IDLE', ['audience.joiningTimeout'], ['disconnect']]);
  // The guest is back to watching, so a seat that arrives now is given up by a second disconnect.
  guest.noticeSeat(true);
  await later();
  expect([calls(), openDevices.mock.calls.length]).toEqual([['disconnect', 'disconnect'], 0]);
});

test('leaves the seat when the host says yes to an application that is just being taken back', async () => {
  await apply();
  // Not awaited, so that the host's yes arrives while the cancellation is still on its way. Once
  // it is through, the accepted application calls for a disconnect as well.
  const cancelling = guest.leaveSeat();
  guest.onGuestApplicationResponded({ isAccept: true });
  guest.noticeSeat(true);
  await cancelling;
  await later();
  expect([calls(), openDevices.mock.calls.length]).toEqual([['cancelApplication', 'disconnect'], 0]);
});

test('offers to leave a seat once more that came so and could not be left', async () => {
  await apply();
  // Cancelling works but leaving the seat doesn't, which leaves the guest stuck rather than
  // watching.
  call.mockImplementation(async (api) => ({ success: api !== 'disconnect' }));
  const cancelling = guest.leaveSeat();
  guest.onGuestApplicationResponded({ isAccept: true });
  await cancelling;
  await later();
  call.mockClear().mockImplementation(async () => ({ success: true }));
  await guest.leaveSeat();
  expect([calls(), status()]).toEqual([['disconnect'], 'IDLE']);
});

test('closes the devices of a seat that is gone, whoever has taken it', async () => {
  await sitDown();
  // The seat is already gone, so only the devices are closed and no disconnect is sent.
  guest.noticeSeat(false);
  await later();
  expect(status()).toBe('IDLE');
  expect(new Set(calls())).toEqual(new Set(['closeLocalCamera', 'closeLocalMicrophone']));
});

test('releases once more before the next application what could not be released', async () => {
  await sitDown();
  failNext('disconnect');
  await guest.leaveSeat();
  expect([status(), told()]).toEqual(['CONNECTED', ['toast.operationFailed']]);
  call.mockClear();
  // A stuck guest may apply again, but the release is repeated first. Camera and microphone were
  // closed the first time, so only the disconnect is left to do.
  expect(await guest.mayApply('video')).toBe(true);
  expect([status(), calls()]).toEqual(['IDLE', ['disconnect']]);
});

test('an older application that fails late leaves the newer one alone', async () => {
  const older = await apply();
  await guest.leaveSeat();
  await apply();
  // Applications are compared by identity, so the older one's failure doesn't match the phase that
  // the newer one has set.
  older?.('IDLE');
  expect(status()).toBe('USER_APPLYING');
});

test('takes invitations from the owner alone, and asks for the permission before it accepts', async () => {
  guest.onHostInvitationReceived({ inviter: { userID: 'stranger' } });
  guest.onHostInvitationReceived({ liveID: 'other', hostUser: { userID: 'host' } });
  expect(isInvited()).toBe(false);
  // Both the event and the user inside it may be JSON strings. With no liveID given, it isn't
  // turned down as another room's.
  guest.onHostInvitationReceived(JSON.stringify({ hostUser: JSON.stringify({ userID: 'host' }) }));
  expect(await guest.mayApply('video')).toBe(false);

  // Refusing the permission neither accepts nor rejects: the invitation stays open and the kit
  // hears nothing, so the viewer can try again.
  permit.mockResolvedValueOnce(false);
  await guest.answerInvitation(true);
  expect([isInvited(), calls()]).toEqual([true, []]);

  await guest.answerInvitation(true);
  guest.noticeSeat(true);
  await later();
  expect([status(), calls()]).toEqual(['CONNECTED', ['acceptInvitation']]);
  expect(call.mock.calls[0]?.[1]).toEqual({ liveID: 'live', inviterID: 'host' });
});

test('an invitation lasts half a minute, and its answer fifteen seconds', async () => {
  guest.onHostInvitationReceived({ hostUser: { userID: 'host' } });
  await later(30);
  expect(isInvited()).toBe(false);

  guest.onHostInvitationReceived({ hostUser: { userID: 'host' } });
  call.mockImplementationOnce(async (_api, _params, options) => {
    // Fails only when the time limit passed with the call is over. Without a limit it would wait
    // for ever, so the result after 15 seconds proves that one was given.
    await systemClock.wait(options?.timeout ?? Number.POSITIVE_INFINITY);
    return { success: false };
  });
  void guest.answerInvitation(true);
  await later(15);
  expect([isInvited(), told(), calls()]).toEqual([
    false,
    ['toast.operationFailed'],
    ['acceptInvitation', 'disconnect'],
  ]);
});

test('a guest who leaves the room gives seat and devices back first, and may apply again if they stay', async () => {
  await sitDown();
  await guest.end();
  expect(new Set(calls())).toEqual(new Set(['disconnect', 'closeLocalCamera', 'closeLocalMicrophone']));
  // The room's notice still counts after the end. If the guest were thought to be seated, activate
  // would give up that seat first.
  guest.noticeSeat(false);
  expect(await guest.mayApply('video')).toBe(false);
  guest.activate();
  expect([status(), await guest.mayApply('video')]).toEqual(['IDLE', true]);
});
