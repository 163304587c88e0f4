import { useLiveUserLabel } from '@/features/live-kit/display-names';
import type { LiveInfo } from '@/features/live-kit/live-list/live-list-store';

/** What the holder of a live room is called. Until it is known who that is, `unknown`. */
export function useOwnerName(owner: LiveInfo['liveOwner'], unknown: string): string {
  const name = useLiveUserLabel({ userID: owner?.userID, name: owner?.userName || owner?.nickname });
  return owner ? name : unknown;
}
