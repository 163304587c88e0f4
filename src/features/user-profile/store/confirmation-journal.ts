import type { ConfirmedMeanwhile } from './profile-mutations';

// Remembers what the server has confirmed in this run of the app: which id a local profile got,
// and what happened after a list was asked for and is therefore missing in its answer.
export function createConfirmationJournal() {
  const serverIds = new Map<string, string>();
  const savedAt = new Map<string, number>();
  const deletedAt = new Map<string, number>();
  const refusedIds = new Set<string>();
  let clock = 0;

  const recordSave = (profileId: string) => {
    clock += 1;
    savedAt.set(profileId, clock);
  };

  return {
    recordSave,
    recordCreate: (localId: string, serverId: string) => {
      serverIds.set(localId, serverId);
      recordSave(serverId);
    },
    recordDelete: (profileId: string) => {
      clock += 1;
      deletedAt.set(profileId, clock);
    },
    recordRefusedCreate: (localId: string) => void refusedIds.add(localId),
    isRefused: (localId: string): boolean => refusedIds.has(localId),
    isDeleted: (profileId: string): boolean => deletedAt.has(profileId),
    serverIdOf: (profileId: string): string => serverIds.get(profileId) ?? profileId,
    startLoad: (): ConfirmedMeanwhile => {
      const startedAt = clock;
      return {
        isSaved: (profileId) => (savedAt.get(profileId) ?? 0) > startedAt,
        isDeleted: (profileId) => (deletedAt.get(profileId) ?? 0) > startedAt,
      };
    },
  };
}

export type ConfirmationJournal = ReturnType<typeof createConfirmationJournal>;
