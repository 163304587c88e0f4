/*
 * Checks translateChatMessage through its caller-supplied execute: the limit on parallel work, the
 * texts it skips, the life of a cached result and the retries. Time is faked, and the device is
 * wiped before each test so that no cached translation carries over.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { translateChatMessage } from './translate-chat-message';

const ask = (execute: (language: string) => Promise<string>, messageId = 'a', sourceText = 'สวัสดี') =>
  translateChatMessage({ execute, messageId, sourceText, targetLocale: 'zh-CN' });

beforeEach(() => {
  wipeDevice();
  signInAs('lin');
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

it('runs two at a time, and the same message once', async () => {
  const answers: ((text: string) => void)[] = [];
  const execute = vi.fn((_language: string) => new Promise<string>((answer) => answers.push(answer)));
  const results = Promise.all(['a', 'a', 'b', 'c'].map((id) => ask(execute, id)));
  // Advancing by zero lets pending promises run without moving the clock.
  await vi.advanceTimersByTimeAsync(0);
  // The second "a" shares the first one's request, and "c" waits for a free place.
  expect(execute.mock.calls).toEqual([['zh-Hans'], ['zh-Hans']]);
  answers[0]?.('一');
  await vi.advanceTimersByTimeAsync(0);
  answers[1]?.('二');
  // This third resolver exists only because the first answer let "c" start.
  answers[2]?.('三');
  expect(await results).toEqual(['一', '一', '二', '三']);
});

// No words, already in the target language, and one character over the limit.
it.each(['🙂🙂', '你好', 'a'.repeat(10_001)])(
  'asks for nothing that needs no translation (%#)',
  async (text) => {
    const execute = vi.fn();
    expect(await ask(execute, 'a', text)).toBeNull();
    expect(execute).not.toHaveBeenCalled();
  },
);

it('keeps a translation for seven days, unless the message is edited', async () => {
  const execute = vi.fn(async () => '你好');
  await ask(execute);
  // Exactly seven days old is still usable; one millisecond more is not.
  vi.advanceTimersByTime(7 * 24 * 3_600_000);
  await ask(execute);
  expect(execute).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(1);
  await ask(execute);
  await ask(execute, 'a', 'ลาก่อน');
  expect(execute).toHaveBeenCalledTimes(3);
});

// A timeout is tried again; a text that is too long would fail the same way twice.
it.each([
  ['TIMEOUT', 2],
  ['CHAT_TRANSLATION_TEXT_TOO_LONG', 1],
])('after %s has made %i attempts', async (code, attempts) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const execute = vi.fn().mockRejectedValue({ code });
  await expect(ask(execute)).rejects.toEqual({ code });
  expect(execute).toHaveBeenCalledTimes(attempts);
});
