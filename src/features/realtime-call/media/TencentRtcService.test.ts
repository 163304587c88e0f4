/*
 * Drives the service with a fake kit: sent() lists the names of the commands, the answer mock
 * decides how the SDK replies, and emit plays events from the room. The tests cover the order of
 * join and leave, audio settings made too early, remote participants, and the end of a room.
 */
import { expect, test, vi } from 'vitest';
import { createFakeKit, deferred } from '../testing/fake-kit';
import { TencentRtcService } from './TencentRtcService';
import type { RtcParticipant } from './types';

vi.mock('expo', () => ({}));

const REQUEST = {
  credentials: { sdkAppId: 1, userId: 'lin', userSig: 'sig' },
  channelName: 'room',
  participants: [{ rtcUserId: 'chen', rtcUid: 2 }],
};
/**
 * A timer fires after the waiting promise callbacks, so whatever can go on by itself has done so
 * by then.
 */
const rest = () => new Promise((resolve) => setTimeout(resolve));

function setUp() {
  const kit = createFakeKit();
  return { kit, media: new TencentRtcService(kit.load) };
}

test.each([
  ['resolve', ['join', 'leave']],
  ['reject', ['join']],
] as const)(
  'a leave waits for the join in flight, and undoes only one that succeeds: %s',
  async (settle, sent) => {
    const { kit, media } = setUp();
    const answer = deferred<unknown>();
    kit.answer.mockReturnValueOnce(answer.promise);
    const joining = media.joinCall(REQUEST, {});
    await rest();
    await expect(media.joinCall(REQUEST, {})).rejects.toThrow('RTC_MEDIA_BUSY');
    // The join is still unanswered, so "leave" has to wait, as the next check shows.
    media.leaveCall();
    await rest();
    expect(kit.sent()).toEqual(['join']);

    // In the 'resolve' case the error is merely the value of a join that succeeded.
    answer[settle](new Error('refused'));
    await expect(joining).rejects.toThrow(settle === 'resolve' ? 'RTC_JOIN_CANCELLED' : 'refused');
    await rest();
    expect(kit.sent()).toEqual(sent);
  },
);

test('a mute from before the join is sent right after it, a choice of the speaker is not', async () => {
  const { kit, media } = setUp();
  media.setMuted(true);
  media.setSpeakerEnabled(true);
  expect(media.renewToken('new')).toBe(false);
  await media.joinCall(REQUEST, {});
  // slice(1) skips the join itself. No speaker command follows, because that choice was dropped
  // before the join.
  expect(kit.answer.mock.calls.slice(1)).toEqual([['suspendAudio', { suspended: false, muted: true }]]);
  expect([media.renewToken(' '), media.renewToken('new')]).toEqual([false, true]);
});

test('a stranger is looked up, unless it is a caption robot, and counts only while still there', async () => {
  const { kit, media } = setUp();
  const resolveParticipant = vi.fn(
    async (rtcUserId: string): Promise<RtcParticipant> => ({ rtcUserId, rtcUid: rtcUserId.length }),
  );
  const onRemoteUserJoined = vi.fn();
  await media.joinCall({ ...REQUEST, resolveParticipant }, { onRemoteUserJoined });
  // 'chen' is known from the request with uid 2. 'fleeting' leaves before its lookup is answered,
  // and 'staying' joins twice but is looked up once, giving uid 7, the length of its name.
  for (const userId of ['ct_9', 'chen', 'fleeting', 'staying', 'staying'])
    kit.emit({ name: 'remoteJoined', userId });
  kit.emit({ name: 'remoteLeft', userId: 'fleeting' });
  await rest();
  expect(resolveParticipant.mock.calls.flat()).toEqual(['fleeting', 'staying']);
  expect(onRemoteUserJoined.mock.calls.flat()).toEqual([2, 'staying'.length]);
});

test('being put out of the room is fatal, and the last word', async () => {
  const { kit, media } = setUp();
  const onConnectionError = vi.fn();
  await media.joinCall(REQUEST, { onConnectionError });
  // Ends the room, so neither the error nor dispose finds one afterwards, and no "leave" is sent.
  kit.emit({ name: 'left' });
  kit.emit({ name: 'error', code: 1 });
  media.dispose();
  await rest();
  expect(onConnectionError.mock.calls).toEqual([[new Error('TRTC_ROOM_EXITED_UNKNOWN'), { fatal: true }]]);
  expect(kit.sent()).not.toContain('leave');
});
