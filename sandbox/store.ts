import type { Clock } from './clock';

/** One kind of record in the sandbox's memory. Declare it once, in the domain that owns it. */
interface Shelf<T> {
  readonly fill: (store: Store) => T;
}

export const shelf = <T>(fill: (store: Store) => T): Shelf<T> => ({ fill });

/** The memory of one running sandbox: each shelf is filled when it is first asked for. */
export class Store {
  readonly #contents = new Map<Shelf<unknown>, unknown>();

  constructor(readonly clock: Clock) {}

  get<T>(kind: Shelf<T>): T {
    if (!this.#contents.has(kind)) this.#contents.set(kind, kind.fill(this));
    return this.#contents.get(kind) as T;
  }
}

const answers = shelf(() => new Map<string, Promise<unknown>>());

/** Does the work once for a key; whoever repeats the key gets the first result. A refusal is not kept. */
export function once<T>(store: Store, key: string, work: () => T | Promise<T>): Promise<T> {
  const kept = store.get(answers);
  const earlier = kept.get(key);
  if (earlier) return earlier as Promise<T>;
  const result = Promise.resolve().then(work);
  kept.set(key, result);
  result.catch(() => kept.delete(key));
  return result;
}
