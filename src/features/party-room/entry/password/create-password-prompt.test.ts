/*
 * Plays the server by hand: each verify call leaves its resolve and reject in a list, so a test
 * decides when and how an attempt ends. That makes it possible to type, submit again or cancel
 * while an answer is still out.
 */
import { VOICE_ROOM_ACCESS_ERROR_CODES } from '@orlavo/shared-types/voice-room';
import { expect, test, vi } from 'vitest';
import { createPasswordPrompt } from './create-password-prompt';

function setUp() {
  const answers: { resolve: () => void; reject: (error: unknown) => void }[] = [];
  const verify = vi.fn(() => new Promise<void>((resolve, reject) => answers.push({ resolve, reject })));
  const showFailure = vi.fn();
  const request = { roomId: 'r1', resolve: vi.fn(), reject: vi.fn() };
  const prompt = createPasswordPrompt({ isInRoom: () => true, verify, showFailure });
  prompt.ask(request);
  return { prompt, request, verify, showFailure, answers };
}

test('keeps the digits of a wrong password, says when there were too many, and sends the next one', async () => {
  const { prompt, request, verify, answers } = setUp();
  prompt.type('111111');
  const first = prompt.submit();
  // Ignored because the status is already joining. If it were sent, it would take answers[1],
  // which the next attempt needs.
  void prompt.submit();
  answers[0]?.reject({ code: VOICE_ROOM_ACCESS_ERROR_CODES.INCORRECT });
  await first;
  expect(verify).toHaveBeenCalledTimes(1);
  expect(prompt.store.getState()).toMatchObject({ request, value: '111111', status: 'incorrect' });

  const again = prompt.submit();
  // The entry is there already, as submit() calls verify before it first waits.
  answers[1]?.reject({ status: 429 });
  await again;
  expect(prompt.store.getState()).toMatchObject({ request, status: 'tooManyTries' });

  prompt.type('222222');
  const last = prompt.submit();
  answers[2]?.resolve();
  await last;
  expect(request.resolve).toHaveBeenCalledWith('222222');
  expect(request.reject).not.toHaveBeenCalled();
  expect(prompt.store.getState().request).toBeNull();
});

test('lets go of an answer that comes after the user has cancelled', async () => {
  const { prompt, request, showFailure, answers } = setUp();
  prompt.type('111111');
  const sent = prompt.submit();
  prompt.cancel();
  const next = { roomId: 'r2', resolve: vi.fn(), reject: vi.fn() };
  // ask() cancels whatever is open first, but the first request has already gone, so its reject
  // stays at one call.
  prompt.ask(next);
  // The store now holds another request, so this failure must be dropped. Handled as usual, it
  // would show an error and cancel the request for r2.
  answers[0]?.reject(new Error('late'));
  await sent;
  expect(request.reject).toHaveBeenCalledTimes(1);
  expect(showFailure).not.toHaveBeenCalled();
  expect(prompt.store.getState().request).toBe(next);
});
