/*
 * Checks how answers about a mute are ordered against leaving a room and against news from the
 * room itself. The promises are settled by hand, so that an answer can be made to arrive late, and
 * the result is read from the real store.
 */
import { beforeEach, expect, it } from 'vitest';
import { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope } from '../testing/room';
import { createChatMute, selectWhyNotWrite } from './writing';

const enter = (roomId: string) =>
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { room: { roomId } } }));
const getWhyNot = () => selectWhyNotWrite(useVoiceRoomRuntimeStore.getState());

beforeEach(clearActiveVoiceRoom);

it('asks once at a time, and drops an answer for a room that was left', async () => {
  const answers: ((isMuted: boolean) => void)[] = [];
  const mute = createChatMute({ isMutedIn: () => new Promise((answer) => answers.push(answer)) });
  enter('a');
  const first = mute.refresh();
  // The same room is still being asked about, so this call shares the first one's promise.
  void mute.refresh();
  expect(answers).toHaveLength(1);
  enter('b');
  const second = mute.refresh();
  // The answer for room `a` says muted but comes after `b` was entered, so it must change nothing.
  answers[0]?.(true);
  await first;
  expect(getWhyNot()).toBeNull();
  answers[1]?.(true);
  await second;
  expect(getWhyNot()).toBe('muted');
});

it('believes the room’s news before an answer that was asked for earlier, and its last word without one', async () => {
  let answer = (_isMuted: boolean) => {};
  const mute = createChatMute({
    isMutedIn: () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  });
  enter('a');
  const asked = mute.refresh();
  mute.take(true);
  // `take` has already ended this check, so the late `false` can't undo the mute.
  answer(false);
  await asked;
  expect(getWhyNot()).toBe('muted');

  // The await also shows that a failed request doesn't reject.
  await createChatMute({ isMutedIn: () => Promise.reject(new Error('Offline')) }).refresh();
  expect(getWhyNot()).toBe('muted');
});
