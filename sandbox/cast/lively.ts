import { membersOf } from '../relay/members';
import { type Store, shelf } from '../store';

/** Off in flows and tests, unless they ask for it. The cast's answers to what somebody does don't depend on it. */
export const liveliness = shelf(() => ({ isLively: false }));

export const hasRealMember = (store: Store, channel: string) =>
  membersOf(store, channel).some(({ connection }) => !connection.isCast);

interface Habit {
  everyMs: number;
  /** Whether a real person is there to notice. */
  isWatched(): boolean;
}

/** What the cast do by themselves, again and again. `turn` counts the acts from 0. Gives back its own end. */
export function unprompted(
  store: Store,
  { everyMs, isWatched }: Habit,
  act: (turn: number) => void,
): () => void {
  let turn = 0;
  let cancel = store.clock.after(everyMs, takeTurn);
  function takeTurn() {
    cancel = store.clock.after(everyMs, takeTurn);
    if (store.get(liveliness).isLively && isWatched()) act(turn++);
  }
  return () => cancel();
}

const BUSY_TURNS = 12;

/** A chat begins busily. Then its people write less, so that they have something to say for half an hour. */
export const isTimeToWrite = (turn: number) => turn < BUSY_TURNS || turn % 4 === 1;
