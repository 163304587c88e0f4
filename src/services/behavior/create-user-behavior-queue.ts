/*
 * Keeps a list of events as JSON text in the storage it is given and sends them one after another.
 * Apart from the promise of a running drain, the storage is its whole state: each step reads the
 * list anew, without what is invalid or too old, and writes back the result. `enqueue` stores but
 * doesn't send, so the caller has to call `flush`.
 */
import { type UserBehaviorEvent, userBehaviorEventSchema } from '@orlavo/shared-types/behavior';
import { DAY_MS } from '@/core/time/duration';

const CAPACITY = 500;
const MAX_AGE = 7 * DAY_MS;

export interface UserBehaviorEntry {
  ownerId: string;
  event: UserBehaviorEvent;
}

interface UserBehaviorQueueSetup {
  owner(): string | undefined;
  read(): string | null;
  write(text: string): void;
  send(entry: UserBehaviorEntry): Promise<unknown>;
  retryable(error: unknown): boolean;
  now?: () => number;
}

// Events wait on the device until the server has them, oldest first, each for the user who caused it.
export function createUserBehaviorQueue({
  owner,
  read,
  write,
  send,
  retryable,
  now = Date.now,
}: UserBehaviorQueueSetup) {
  let draining: Promise<void> | null = null;

  const isFresh = ({ event }: UserBehaviorEntry) => now() - Date.parse(event.occurredAt) < MAX_AGE;
  // New entries are appended, so cutting from the front forgets the oldest.
  const pending = () => parseEntries(read()).filter(isFresh).slice(-CAPACITY);
  const store = (entries: UserBehaviorEntry[]) => write(JSON.stringify(entries.slice(-CAPACITY)));

  async function drain(): Promise<void> {
    for (const entry of pending()) {
      // Asked again for each entry, since the user may change during a drain. A skipped entry
      // stays stored.
      if (entry.ownerId !== owner()) continue;
      try {
        await send(entry);
      } catch (error) {
        // Stopping here keeps the order. Any other failure falls through to the removal below, so
        // a refused event can't block those behind it.
        if (retryable(error)) return;
      }
      // Read again: more events may have been queued meanwhile.
      store(pending().filter(({ event }) => event.eventId !== entry.event.eventId));
    }
  }

  return {
    enqueue(entry: UserBehaviorEntry): void {
      const entries = pending();
      const isQueued = entries.some(({ event }) => event.eventId === entry.event.eventId);
      store(isQueued ? entries : [...entries, entry]);
    },
    flush(): Promise<void> {
      // A call during a drain gets that drain's promise, so two drains don't send the same entries
      // side by side. It is cleared after a failure too, or no later flush would start.
      draining ??= drain().finally(() => {
        draining = null;
      });
      return draining;
    },
  };
}

function parseEntries(text: string | null): UserBehaviorEntry[] {
  try {
    const entries: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(entries) ? entries.filter(isEntry) : [];
  } catch {
    return [];
  }
}

/**
 * The stored text may hold anything, even null in the list, so each entry is checked before its
 * fields are relied on.
 */
const isEntry = (entry: Partial<UserBehaviorEntry> | null): entry is UserBehaviorEntry =>
  typeof entry?.ownerId === 'string' && userBehaviorEventSchema.safeParse(entry.event).success;
