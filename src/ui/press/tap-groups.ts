import { create } from 'zustand';
import { SECOND_TAP_MS } from '@/core/second-tap';

const useRestingGroups = create<Record<string, boolean>>(() => ({}));
const lastTouches = new Map<string, number>();

/**
 * True for a first tap, which sends its group to rest; false for a second one. A busy device hands that over late, so
 * the touches' own times tell it, where both have one.
 */
export function takeTap(group: string, touchedAt?: number): boolean {
  const lastTouch = lastTouches.get(group);
  const isSecond =
    touchedAt !== undefined && lastTouch !== undefined
      ? touchedAt < lastTouch + SECOND_TAP_MS
      : useRestingGroups.getState()[group];
  if (isSecond) return false;
  if (touchedAt === undefined) lastTouches.delete(group);
  else lastTouches.set(group, touchedAt);
  useRestingGroups.setState({ [group]: true });
  setTimeout(() => useRestingGroups.setState({ [group]: false }), SECOND_TAP_MS);
  return true;
}

export const useIsResting = (group: string): boolean => useRestingGroups((groups) => groups[group] ?? false);

export const isAnyGroupResting = (): boolean => Object.values(useRestingGroups.getState()).includes(true);
