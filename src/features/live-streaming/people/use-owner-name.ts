import type { LiveInfo } from '@/features/live-kit/public/current-live';
import { useLiveUserLabel } from '@/features/live-kit/public/names';

/** What the holder of a live room is called. Until it is known who that is, `unknown`. */
export function useOwnerName(owner: LiveInfo['liveOwner'], unknown: string): string {
  const name = useLiveUserLabel({ userID: owner?.userID, name: owner?.userName || owner?.nickname });
  return owner ? name : unknown;
}
