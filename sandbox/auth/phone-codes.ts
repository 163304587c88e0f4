import { digitsOf } from '../people/people';
import { CODE } from '../people/seed';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

const WINDOW_MS = 60_000;
const CODES_PER_WINDOW = 5;

const sent = shelf(() => new Map<string, number[]>());

/** Refuses when this number has asked for too many codes within a minute. */
export function sendCode(store: Store, phoneNumber: string) {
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
}

export function checkCode(code: string) {
  if (code !== CODE) throw new Refusal(400, 'OTP_INVALID', 'The code is wrong.', { status: 'invalid_otp' });
}
