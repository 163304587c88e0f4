import type { AdjustSubmissionIds } from './google-play-events';

interface Entry {
  ids: AdjustSubmissionIds;
  isTaken: boolean;
}

// Remembers which events wait and which were taken, so that each is taken once and a retry keeps its ids.
export function createSubmissionLedger<Key>() {
  const entries = new Map<Key, Entry>();

  function submit(key: Key, entry: Entry, send: (key: Key, ids: AdjustSubmissionIds) => boolean): boolean {
    if (entry.isTaken) return true;
    // The SDK may call back and ask for the same event before it answers.
    entry.isTaken = true;
    entry.isTaken = send(key, entry.ids);
    return entry.isTaken;
  }

  return {
    add(key: Key, createIds: () => AdjustSubmissionIds): void {
      if (!entries.has(key)) entries.set(key, { ids: createIds(), isTaken: false });
    },
    submitOne(key: Key, send: (ids: AdjustSubmissionIds) => boolean): void {
      const entry = entries.get(key);
      if (entry) submit(key, entry, (_, ids) => send(ids));
    },
    // Submits what waits, oldest first, until one isn't taken.
    submitAll(canSend: () => boolean, send: (key: Key, ids: AdjustSubmissionIds) => boolean): void {
      for (const [key, entry] of entries) {
        if (!canSend() || !submit(key, entry, send)) return;
      }
    },
    clear: () => entries.clear(),
  };
}
