import { create } from 'zustand';
import { SECOND_TAP_MS } from '@/core/second-tap';

const useRestingGroups = create<Record<string, boolean>>(() => ({}));

// True for a first tap, which sends its group to rest; false for one that comes meanwhile.
export function takeTap(group: string): boolean {
  if (useRestingGroups.getState()[group]) return false;
  useRestingGroups.setState({ [group]: true });
  setTimeout(() => useRestingGroups.setState({ [group]: false }), SECOND_TAP_MS);
  return true;
}

export const useIsResting = (group: string): boolean => useRestingGroups((groups) => groups[group] ?? false);

export const isAnyGroupResting = (): boolean => Object.values(useRestingGroups.getState()).includes(true);
