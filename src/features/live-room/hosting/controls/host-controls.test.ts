/*
 * Checks the invitations from other hosts, the refusal of seat applications and the moderation
 * messages without rendering anything. Time is faked, so deadlines are reached by advancing the
 * timers by exact amounts. The invitation tests share a set of ports whose stage object can be
 * changed in the middle of a test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { ApplicationRejections } from './application-rejections';
import { createHostInvitations } from './create-host-invitations';
import { decodeLatestLiveRoomModeration, encodeLiveRoomModeration } from './moderation-message';

beforeEach(() => void vi.useFakeTimers({ now: 0 }));

const hostOf = (liveID: string) => ({ liveID, userID: liveID, userName: liveID });

/**
 * The ports read stage at each call, so a test can set hasGuests or hasPanel after the invitations
 * have been created.
 */
function invitedHost() {
  const stage = { hasGuests: false, hasPanel: false };
  const accept = vi.fn(async (_liveID: string) => {});
  const reject = vi.fn(async (_liveID: string) => {});
  const onAcceptFailed = vi.fn();
  const invitations = createHostInvitations({
    clock: systemClock,
    isEnding: () => false,
    hasGuests: () => stage.hasGuests,
    closePanels: () => stage.hasPanel,
    accept,
    reject,
    onAcceptFailed,
  });
  const asked = () => invitations.store.getState().inviter?.liveID;
  return { stage, invitations, asked, accept, reject, onAcceptFailed };
}

// The first invitation would lapse at 30,000 ms. The second replaces it at 20,000 and lapses at
// 50,000; its repetition is ignored and doesn't extend that. At 49,999 it still stands, one
// millisecond later it is gone, and accepting does nothing.
test('asks about the newest invitation for half a minute', async () => {
  const { invitations, asked, accept } = invitedHost();
  invitations.receive(hostOf('a'));
  vi.advanceTimersByTime(20_000);
  invitations.receive(hostOf('b'));
  invitations.receive(hostOf('b'));
  vi.advanceTimersByTime(29_999);
  expect(asked()).toBe('b');
  vi.advanceTimersByTime(1);
  expect(asked()).toBeUndefined();
  await invitations.accept();
  expect(accept).not.toHaveBeenCalled();
});

test('lets an open panel go before it asks, and asks nothing if the other host is gone by then', async () => {
  const { stage, invitations, asked, accept, onAcceptFailed } = invitedHost();
  stage.hasPanel = true;
  invitations.receive(hostOf('a'));
  vi.advanceTimersByTime(300);
  invitations.withdraw('a');
  vi.advanceTimersByTime(1000);
  expect(asked()).toBeUndefined();

  invitations.receive(hostOf('a'));
  vi.advanceTimersByTime(400);
  expect(asked()).toBe('a');
  accept.mockRejectedValueOnce(new Error('Busy'));
  // The first call takes the invitation before it waits for anything, so the second finds none and
  // the port is asked once.
  await Promise.all([invitations.accept(), invitations.accept()]);
  expect(accept).toHaveBeenCalledExactlyOnceWith('a');
  expect(onAcceptFailed).toHaveBeenCalledOnce();
});

test('refuses other hosts while a guest is there', () => {
  const { stage, invitations, asked, reject } = invitedHost();
  stage.hasGuests = true;
  invitations.receive(hostOf('a'));
  expect(asked()).toBeUndefined();
  expect(reject).toHaveBeenCalledExactlyOnceWith('a');
});

test('refuses each application once, and again when it is made anew or the refusal failed', () => {
  const rejections = new ApplicationRejections();
  const take = (...ids: string[]) => rejections.take(ids.map((userID) => ({ userID })));
  // The third call leaves out 'a', which makes the list forget that 'a' was refused. The fourth
  // call therefore returns 'a' again, but not 'b', who never left.
  expect([take('a', 'b'), take('a', 'b'), take('b'), take('a', 'b')]).toEqual([['a', 'b'], [], [], ['a']]);
  rejections.failed('b');
  expect(take('a', 'b')).toEqual(['b']);
});

test("knows by the host's latest word whether somebody may write", () => {
  const payload = { liveID: 'r', userID: 'u', userName: 'n', muted: true, sentAt: 5 };
  const data = encodeLiveRoomModeration(payload);
  expect(data).toBe('{"v":1,"liveID":"r","userID":"u","userName":"n","muted":true,"sentAt":5}');
  const say = (change: object, userID = 'host') => ({
    businessID: 'orlavo.live-room-moderation',
    sender: { userID },
    data: encodeLiveRoomModeration({ ...payload, ...change }),
  });
  // The first two share the time 5, and on a tie the later in the list wins, so muted is false.
  // The third is older. The last three are newer, but come from another sender or concern another
  // room or viewer.
  const messages = [
    say({}),
    say({ muted: false }),
    say({ muted: true, sentAt: 4 }),
    say({ muted: true, sentAt: 9 }, 'stranger'),
    say({ muted: true, sentAt: 9, liveID: 'other' }),
    say({ muted: true, sentAt: 9, userID: 'another' }),
  ];
  expect(decodeLatestLiveRoomModeration(messages, 'r', 'host', 'u')?.muted).toBe(false);
});
