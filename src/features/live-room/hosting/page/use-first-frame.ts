import { useEffect, useState } from 'react';
import { systemClock } from '@/core/time/clock';

/** A camera that shows nothing keeps nobody from the room. */
const LONGEST_WAIT_MS = 3000;

/** Whether the host's own picture is still on its way. */
export function useFirstFrame(isExpected: boolean) {
  const [hasArrived, setArrived] = useState(false);
  const frameArrived = () => setArrived(true);
  useEffect(() => {
    if (isExpected) return systemClock.at(systemClock.now() + LONGEST_WAIT_MS, () => setArrived(true));
  }, [isExpected]);
  return { isAwaited: isExpected && !hasArrived, frameArrived };
}
