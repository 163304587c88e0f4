import { MINUTE_MS } from './clock';
import type { Refusal } from './refusal';
import { type Store, shelf } from './store';

const MOST_WRONG = 5;
const REST_MS = 10 * MINUTE_MS;

const wrongGuesses = shelf(() => new Map<string, number[]>());

interface Guess {
  /** Who guesses, and at what. */
  key: string;
  isRight: boolean;
  wrong: () => Refusal;
  tooMany: (waitSeconds: number) => Refusal;
}

/** For what trying would find: after a few wrong guesses, the right one doesn't count for a while either. */
export function checkGuess(store: Store, { key, isRight, wrong, tooMany }: Guess) {
  const guesses = store.get(wrongGuesses);
  const now = store.clock.now();
  const recent = (guesses.get(key) ?? []).filter((time) => time > now - REST_MS);
  const [first = now] = recent;
  if (recent.length >= MOST_WRONG) throw tooMany(Math.ceil((first + REST_MS - now) / 1000));
  if (isRight) return void guesses.delete(key);
  guesses.set(key, [...recent, now]);
  throw wrong();
}
