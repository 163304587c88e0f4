import type { LiveRoomNotice } from '@/features/live-kit/chat/notices';
import type { LiveUser } from '@/features/live-kit/session/live-user';

const KEPT_GREETINGS = 20;

export interface Audience {
  /** The one who sees the greetings. */
  self: Partial<LiveUser> | undefined;
  ownerID: string | undefined;
  people: readonly LiveUser[];
  /** False until the list has been loaded: whoever is there then has come earlier. */
  isKnown: boolean;
}

const nameOf = ({ nickname, userName }: LiveUser) => [userName, nickname].find((name) => name?.trim());

/** Greets the viewer, and whoever comes into the room after them. Everybody once. */
export function createGreeter() {
  const greeted = new Set<string>();
  let present: ReadonlySet<string> | null = null;
  let greetings: readonly LiveRoomNotice[] = [];

  function greet(people: readonly LiveUser[]) {
    const added = people.flatMap((person) => {
      const userName = nameOf(person);
      if (!userName || greeted.has(person.userID)) return [];
      greeted.add(person.userID);
      return { id: `welcome:${person.userID}`, kind: 'welcome' as const, userName };
    });
    if (added.length > 0) greetings = [...greetings, ...added].slice(-KEPT_GREETINGS);
  }

  /** Gives back the same list while nobody is new. */
  return ({ self, ownerID, people, isKnown }: Audience): readonly LiveRoomNotice[] => {
    const { userID: selfID } = self ?? {};
    if (!selfID || !ownerID) return greetings;
    if (selfID !== ownerID) greet([{ ...self, userID: selfID }]);
    if (!isKnown) return greetings;
    const earlier = present;
    present = new Set(people.map(({ userID }) => userID));
    if (earlier)
      greet(people.filter(({ userID }) => !earlier.has(userID) && userID !== ownerID && userID !== selfID));
    return greetings;
  };
}
