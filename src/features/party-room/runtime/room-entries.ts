import { captureAuthGeneration } from '@/services/auth';

let entries = 0;

/** Whatever is on its way into a room comes too late from now on. */
export function endRoomEntries(): void {
  entries += 1;
}

/** One way into a room, which the next one ends. Ask it after each wait, before anything is written or shown. */
export function beginRoomEntry() {
  endRoomEntries();
  const own = entries;
  const signIn = captureAuthGeneration();
  return { isCurrent: () => own === entries && signIn.isCurrent() };
}
