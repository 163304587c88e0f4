import { keyValueStore } from '@/platform/key-value-store';

// A record that ends with the session has a mark beside it, which names its user. So it keeps its own key and
// format, and a sign-out finds it without loading its feature.
export const OWNER_MARK = 'owner-of.';

export function removeSessionRecords(): void {
  for (const mark of keyValueStore.keys()) {
    if (!mark.startsWith(OWNER_MARK)) continue;
    keyValueStore.remove(mark.slice(OWNER_MARK.length));
    keyValueStore.remove(mark);
  }
}

// Records that wait for their user have the user's id in their key.
export function removeRecordsOfUser(userId: string): void {
  for (const key of keyValueStore.keys()) if (key.includes(userId)) keyValueStore.remove(key);
}
