import { logVoiceRoomError } from '../runtime/log';

export type End = () => void;

interface Run {
  inputs: readonly unknown[];
  start(): End | undefined;
}

/** Part of the work that a state asks for. */
export type Watcher<State> = (state: State) => Run | null;

/** Starts with what it watches, and starts anew when that changes. Without any inputs it rests. */
export const watcher =
  <State, Inputs extends [unknown, ...unknown[]]>(
    watch: (state: State) => Inputs | null | undefined | false | '',
    start: (inputs: NoInfer<Inputs>) => End | undefined,
  ): Watcher<State> =>
  (state) => {
    const inputs = watch(state);
    return inputs ? { inputs, start: () => start(inputs) } : null;
  };

const isSame = (one: Run | null, other: Run | null) =>
  one && other
    ? one.inputs.length === other.inputs.length &&
      one.inputs.every((input, index) => Object.is(input, other.inputs[index]))
    : one === other;

// One part that fails takes neither the others with it nor whoever changed the state.
function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch (error) {
    logVoiceRoomError('runtime:watcher:failure', error);
    return undefined;
  }
}

/**
 * After a change all that it concerns ends first, in the order of the list, and then starts in that order: an
 * old channel is left before the new one is joined.
 */
export function runWatchers<State>(watchers: Watcher<State>[], readState: () => State) {
  const entries = watchers.map((watch) => ({
    watch,
    run: null as Run | null,
    end: undefined as End | undefined,
  }));
  let isStopped = false;
  let isFollowing = false;
  let isBehind = false;

  function follow() {
    // A start may itself change the state.
    isBehind = true;
    if (isFollowing) return;
    isFollowing = true;
    while (isBehind) {
      isBehind = false;
      const state = readState();
      const changes = entries
        .map((entry) => ({ entry, next: isStopped ? null : entry.watch(state) }))
        .filter(({ entry, next }) => !isSame(entry.run, next));
      for (const { entry } of changes) {
        const { end } = entry;
        entry.run = null;
        entry.end = undefined;
        if (end) attempt(end);
      }
      for (const { entry, next } of changes) {
        entry.run = next;
        if (next) entry.end = attempt(next.start);
      }
    }
    isFollowing = false;
  }

  return {
    follow,
    stop() {
      isStopped = true;
      follow();
    },
  };
}
