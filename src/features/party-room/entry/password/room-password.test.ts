/*
 * Checks how an entry that needs a password gets one: the send function is tried bare, its refusal
 * raises a request to the subscribed listener, and the answer goes into one more try. The requests
 * land in a shared array that stands for the sheet, and answer() plays the user.
 */
import { afterEach, expect, test, vi } from 'vitest';
import {
  type RoomPasswordRequest,
  requestRoomPasswordVerification,
  subscribeRoomPasswordRequests,
  withRoomPasswordVerification,
} from './room-password';

const requests: RoomPasswordRequest[] = [];
const openSheet = () => subscribeRoomPasswordRequests((request) => void requests.push(request));

async function answer(index: number, password: string) {
  // The request is raised only after the first try has been refused, so it has to be waited for.
  await expect.poll(() => requests.length).toBeGreaterThan(index);
  requests[index]?.resolve(password);
}

const refusal = (code: string) => Object.assign(new Error(code), { code });
const privateRoom = () =>
  vi.fn(async (password?: string) => {
    if (!password) throw refusal('VOICE_ROOM_PASSWORD_REQUIRED');
    if (password !== '123456') throw refusal('WRONG');
    return 'in';
  });

let close = () => {};
afterEach(() => {
  close();
  // Emptied in place, because the tests count their requests from index 0.
  requests.length = 0;
});

test('sends a request once more with the password, and not a third time', async () => {
  close = openSheet();
  const send = privateRoom();
  const entry = withRoomPasswordVerification('a', send);
  await answer(0, '123456');
  await expect(entry).resolves.toBe('in');

  const second = withRoomPasswordVerification('a', send);
  await answer(1, '000000');
  await expect(second).rejects.toMatchObject({ code: 'WRONG' });
  // An empty list is a try without a password. The second entry starts bare again, although 123456
  // had worked for the same room just before.
  expect(send.mock.calls).toEqual([[], ['123456'], [], ['000000']]);
});

test('asks for one room at a time, and for each only once', async () => {
  // Nobody listens yet, so the request fails at once instead of waiting for a sheet.
  await expect(requestRoomPasswordVerification('a')).rejects.toMatchObject({
    code: 'VOICE_ROOM_ACCESS_UNAVAILABLE',
  });
  close = openSheet();
  // Both calls for room a share one request and one answer, while room b is turned away as long as
  // that is open.
  const both = Promise.all([requestRoomPasswordVerification('a'), requestRoomPasswordVerification('a')]);
  await expect(requestRoomPasswordVerification('b')).rejects.toMatchObject({
    code: 'VOICE_ROOM_ACCESS_BUSY',
  });
  expect(requests).toHaveLength(1);
  requests[0]?.resolve('123456');
  // Comes after the answer and must change nothing for the two who wait.
  requests[0]?.reject();
  await expect(both).resolves.toEqual(['123456', '123456']);

  const wrong = requestRoomPasswordVerification('b');
  // A letter among the digits makes the answer unusable, so it must not reach the caller as a
  // password.
  requests[1]?.resolve('12a456');
  await expect(wrong).rejects.toMatchObject({ code: 'VOICE_ROOM_ACCESS_UNAVAILABLE' });
});

test('cancels an entry when the sheet changes hands, even while the password is on its way', async () => {
  const cancelled = { code: 'VOICE_ROOM_ACCESS_CANCELLED', contextChanged: true };
  close = openSheet();
  const asked = withRoomPasswordVerification('a', privateRoom());
  await expect.poll(() => requests).toHaveLength(1);
  // A second listener takes over, which ends the request that the first one was still showing.
  openSheet();
  await expect(asked).rejects.toMatchObject(cancelled);

  const sent = withRoomPasswordVerification('a', async (password) => {
    if (!password) throw refusal('VOICE_ROOM_PASSWORD_REQUIRED');
    // The listener changes during the second try. Though that try returns a result, the entry must
    // end as cancelled.
    close = openSheet();
    return 'in';
  });
  await answer(1, '123456');
  await expect(sent).rejects.toMatchObject(cancelled);
});
