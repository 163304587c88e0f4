type Forget = (profileId: string) => void;

const keepers = new Set<Forget>();
const savedProfileIds = new Set<string>();

// For whoever keeps readings that were computed from birth profiles: told to drop those of a profile that has
// been saved, also if that happened before their code was loaded.
export function forgetReadingsOfSavedProfiles(forget: Forget): () => void {
  keepers.add(forget);
  for (const profileId of savedProfileIds) forget(profileId);
  return () => {
    keepers.delete(forget);
  };
}

export function forgetReadings(profileId: string): void {
  savedProfileIds.add(profileId);
  for (const forget of keepers) forget(profileId);
}
