import { z } from 'zod';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

type Forget = (profileId: string) => void;

let keeper: Forget | undefined;
// Readings outlive a restart, so the news that they are out of date has to as well.
const untold = storedRecord({
  key: 'user-profile.stale-readings.v1',
  lifetime: 'device',
  read: listOf(z.string()),
});

// For the one who keeps readings that were computed from birth profiles: told to drop those of a profile that has
// been saved, also if that happened before their code was loaded.
export function forgetReadingsOfSavedProfiles(forget: Forget): void {
  keeper = forget;
  for (const profileId of untold.get()) forget(profileId);
  untold.set(null);
}

export function forgetReadings(profileId: string): void {
  if (keeper) keeper(profileId);
  else untold.update((ids) => [...new Set([...ids, profileId])]);
}
