import { liveListStore } from '../live-list/live-list-store';
import { merge, notify, type StateListener } from './snapshots';

/** Every store of this kind that has been loaded, for the resets. One that isn't loaded holds nothing. */
export const perLiveStores = new Set<Pick<PerLiveStore<object>, 'clearState' | 'clearAll'>>();

/** The current live outlasts a moment in which one screen replaces another. */
export function releaseIdleRoomState(liveID: string, drop: () => void) {
  if (liveListStore.getState().currentLive?.liveID !== liveID) drop();
}

/** A snapshot for each room, kept while somebody looks at it. */
export class PerLiveStore<State extends object> {
  readonly #initial: State;
  readonly #states = new Map<string, State>();
  readonly #listeners = new Map<string, Set<StateListener<State>>>();
  readonly #following = new Map<string, () => void>();

  /** The name is the store's in the listener keys. */
  constructor(
    readonly name: string,
    initial: State,
  ) {
    this.#initial = initial;
    perLiveStores.add(this);
  }

  /** For a store that listens to the native side itself: begins with a room's first listener, and is ended with its last. */
  protected follow?(liveID: string): () => void;

  getState(liveID: string): State {
    return this.#states.get(liveID) ?? this.#initial;
  }

  setState(liveID: string, change: Partial<State>) {
    const before = this.getState(liveID);
    const next = merge(before, change);
    if (next === before) return;
    this.#states.set(liveID, next);
    this.notifyListeners(liveID, next);
  }

  /** Calls the listener at once. */
  subscribe(liveID: string, listener: StateListener<State>): () => void {
    if (this.follow && !this.#following.has(liveID)) this.#following.set(liveID, this.follow(liveID));
    this.#listeners.set(liveID, (this.#listeners.get(liveID) ?? new Set()).add(listener));
    notify([listener], this.getState(liveID));
    return () => {
      const listeners = this.#listeners.get(liveID);
      if (!listeners?.delete(listener) || listeners.size > 0) return;
      this.#listeners.delete(liveID);
      this.#stopFollowing(liveID);
      releaseIdleRoomState(liveID, () => this.#states.delete(liveID));
    };
  }

  notifyListeners(liveID: string, state: State) {
    notify(this.#listeners.get(liveID) ?? [], state);
  }

  /** Tells nobody: a screen that still shows the room keeps its last values. */
  clearState(liveID: string) {
    this.#stopFollowing(liveID);
    this.#states.delete(liveID);
    this.#listeners.delete(liveID);
  }

  clearAll() {
    for (const liveID of this.#following.keys()) this.#stopFollowing(liveID);
    this.#states.clear();
    this.#listeners.clear();
  }

  #stopFollowing(liveID: string) {
    this.#following.get(liveID)?.();
    this.#following.delete(liveID);
  }
}
