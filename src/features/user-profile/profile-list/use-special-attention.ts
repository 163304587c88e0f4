import type { UserProfile } from '@orlavo/shared-types/profile';
import { useRef, useState } from 'react';
import { useUserProfileStore } from '../store/user-profile.store';

// Marks and unmarks people, one change of each person at a time.
export function useSpecialAttention() {
  const saving = useRef(new Set<string>());
  const [pendingIds, setPendingIds] = useState<ReadonlySet<string>>(new Set());
  const publish = () => setPendingIds(new Set(saving.current));

  async function toggle({ id, specialAttention }: UserProfile) {
    if (saving.current.has(id)) return;
    saving.current.add(id);
    publish();
    try {
      await useUserProfileStore
        .getState()
        .saveDraftToQueue({ profileId: id, input: { specialAttention: !specialAttention } });
    } catch {
      // The list shows what the store holds.
    } finally {
      saving.current.delete(id);
      publish();
    }
  }

  return { pendingIds, toggle };
}
