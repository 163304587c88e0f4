import { merge, notify, type StateListener } from './snapshots';

/** One snapshot for the whole app. Every change makes a new one. */
export class AppWideStore<State extends object> {
  readonly #initial: State;
  readonly #listeners = new Set<StateListener<State>>();
  #state: State;

  /** The name is the store's in the listener keys. */
  constructor(
    readonly name: string,
    initial: State,
  ) {
    this.#initial = initial;
    this.#state = initial;
  }

  getState = (): State => this.#state;

  setState(change: Partial<State>) {
    const next = merge(this.#state, change);
    if (next === this.#state) return;
    this.#state = next;
    this.notifyListeners();
  }

  /** Calls the listener at once. */
  subscribe = (listener: StateListener<State>): (() => void) => {
    this.#listeners.add(listener);
    notify([listener], this.#state);
    return () => void this.#listeners.delete(listener);
  };

  notifyListeners() {
    notify(this.#listeners, this.#state);
  }

  clearState() {
    this.setState(this.#initial);
  }
}
