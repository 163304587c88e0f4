import { storedRecord } from '@/store/stored/stored-record';

export const MOMENT_HISTORY_LIMIT = 50;

export function normalizeHistoryIds(value: unknown): string[] {
  const ids = (Array.isArray(value) ? value : []).map((id) => (typeof id === 'string' ? id.trim() : ''));
  return [...new Set(ids.filter(Boolean))].slice(0, MOMENT_HISTORY_LIMIT);
}

export const pushMomentHistoryId = (ids: readonly string[], id: string): string[] =>
  normalizeHistoryIds([id, ...ids]);

/** Each user's own list on the device, newest first. It is written only when it changes, and an empty one is removed. */
export function historyList<Entry>(key: string, read: (stored: unknown) => Entry[]) {
  const record = storedRecord({ key: (userId) => `${key}:${userId}`, lifetime: 'user', read });
  return {
    get: record.get,
    clear: () => record.set(null),
    set(entries: Entry[]) {
      if (JSON.stringify(entries) === JSON.stringify(record.get())) return;
      try {
        record.set(entries.length > 0 ? entries : null);
      } catch {
        // A full device keeps nobody from the article or the room that they are opening.
      }
    },
  };
}
