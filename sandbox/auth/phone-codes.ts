/*
 * Sends and checks the codes that prove a phone number. Requests from this machine get no code of
 * their own and are checked against a fixed one; for others a random code is stored, printed, and
 * later compared through checkGuess. Sending and checking both reduce the number to digitsOf, and
 * must go on doing so alike, or a stored code would not be found again.
 */
import { randomInt } from 'node:crypto';
import type { Context } from 'hono';
import { MINUTE_MS } from '../clock';
import { checkGuess } from '../guesses';
import { digitsOf } from '../people/people';
import { CODE } from '../people/seed';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { isFromThisMachine } from '../this-machine';

const WINDOW_MS = MINUTE_MS;
const CODES_PER_WINDOW = 5;
export const CODE_LIFETIME_SECONDS = 600;

const sent = shelf(() => new Map<string, number[]>());
const codesSentAway = shelf(() => new Map<string, { code: string; expiresAt: number }>());

const rateLimited = (retryAfterSeconds: number) =>
  new Refusal(
    429,
    'OTP_RATE_LIMITED',
    'Too many codes. Please wait.',
    { businessStatus: 'rate_limited', reason: 'short_window', retryAfterSeconds, statusCode: 429 },
    { 'Retry-After': String(retryAfterSeconds) },
  );

/** Refuses when this number has asked for too many codes within a minute. */
export function sendCode(store: Store, c: Context, phoneNumber: string) {
  const now = store.clock.now();
  // The window slides: only times less than a minute old count. With codes at 0, 10, 20, 30 and 40
  // seconds, a sixth at 45 is refused with a wait of 15, when the first one drops out.
  const recent = (store.get(sent).get(digitsOf(phoneNumber)) ?? []).filter((time) => time > now - WINDOW_MS);
  const [first = now] = recent;
  if (recent.length >= CODES_PER_WINDOW) throw rateLimited(Math.ceil((first + WINDOW_MS - now) / 1000));
  // Counts requests from this machine too. A refused request never gets here, so asking again does
  // not lengthen the wait.
  store.get(sent).set(digitsOf(phoneNumber), [...recent, now]);
  if (isFromThisMachine(c)) return;
  // The terminal plays the text message.
  const code = String(randomInt(100_000, 1_000_000));
  // Replaces an earlier code for the same number, so only the latest one counts.
  store
    .get(codesSentAway)
    .set(digitsOf(phoneNumber), { code, expiresAt: now + CODE_LIFETIME_SECONDS * 1000 });
  console.log(`The code for ${phoneNumber} is ${code}`);
}

/** The code that everybody knows counts only on this machine. Any other needs the one that was sent. */
export function checkCode(store: Store, c: Context, phoneNumber: string, code: string | undefined) {
  const wrong = () => new Refusal(400, 'OTP_INVALID', 'The code is wrong.', { status: 'invalid_otp' });
  if (isFromThisMachine(c)) {
    if (code !== CODE) throw wrong();
    return;
  }
  // Undefined when no code was sent to this number, which then counts as a wrong guess, like an
  // expired code.
  const awaited = store.get(codesSentAway).get(digitsOf(phoneNumber));
  checkGuess(store, {
    key: `code ${digitsOf(phoneNumber)}`,
    isRight: awaited !== undefined && awaited.expiresAt > store.clock.now() && code === awaited.code,
    wrong,
    tooMany: rateLimited,
  });
}
