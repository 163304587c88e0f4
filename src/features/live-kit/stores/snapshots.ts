/*
 * Makes and hands out snapshots for the stores, which tell a change by the object's identity.
 */
import { logTrouble } from '../log';

export type StateListener<State> = (state: State) => void;

/** Gives the same snapshot back when no member changes. */
export function merge<State extends object>(state: State, change: Partial<State>): State {
  const members = Object.keys(change) as (keyof State)[];
  // An empty change passes as well, and keeps the snapshot.
  return members.every((member) => Object.is(state[member], change[member]))
    ? state
    : { ...state, ...change };
}

export function notify<State>(listeners: Iterable<StateListener<State>>, state: State) {
  for (const listener of listeners) {
    try {
      listener(state);
    } catch {
      // One listener that throws doesn't keep the rest from hearing.
      logTrouble('stores/snapshots');
    }
  }
}
