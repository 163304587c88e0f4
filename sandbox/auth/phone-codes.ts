import { randomInt } from 'node:crypto';
import type { Context } from 'hono';
import { digitsOf } from '../people/people';
import { CODE } from '../people/seed';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { isFromThisMachine } from '../this-machine';

const WINDOW_MS = 60_000;
const CODES_PER_WINDOW = 5;

const sent = shelf(() => new Map<string, number[]>());
const codesSentAway = shelf(() => new Map<string, string>());

/** Refuses when this number has asked for too many codes within a minute. */
export function sendCode(store: Store, c: Context, phoneNumber: string) {
  const now = store.clock.now();
  const recent = (store.get(sent).get(digitsOf(phoneNumber)) ?? []).filter((time) => time > now - WINDOW_MS);
  const [first = now] = recent;
  if (recent.length >= CODES_PER_WINDOW) {
    const retryAfterSeconds = Math.ceil((first + WINDOW_MS - now) / 1000);
    throw new Refusal(
      429,
      'OTP_RATE_LIMITED',
      'Too many codes. Please wait.',
      { businessStatus: 'rate_limited', reason: 'short_window', retryAfterSeconds, statusCode: 429 },
      { 'Retry-After': String(retryAfterSeconds) },
    );
  }
  store.get(sent).set(digitsOf(phoneNumber), [...recent, now]);
  if (isFromThisMachine(c)) return;
  // The terminal plays the text message.
  const code = String(randomInt(100_000, 1_000_000));
  store.get(codesSentAway).set(digitsOf(phoneNumber), code);
  console.log(`The code for ${phoneNumber} is ${code}`);
}

/** The code that everybody knows counts only on this machine. Any other needs the one that was sent. */
export function checkCode(store: Store, c: Context, phoneNumber: string, code: string | undefined) {
  const expected = isFromThisMachine(c) ? CODE : store.get(codesSentAway).get(digitsOf(phoneNumber));
  if (!expected || code !== expected) {
    throw new Refusal(400, 'OTP_INVALID', 'The code is wrong.', { status: 'invalid_otp' });
  }
}
