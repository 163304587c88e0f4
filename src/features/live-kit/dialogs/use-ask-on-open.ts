import { useCallback, useEffect, useState } from 'react';
import type { InRoom, OperationCallbacks } from '../calls/operation';

const RESTING = { isAsking: false, error: null };

/** Asks for what a sheet lists whenever it opens. What the room's store has already is shown meanwhile. */
export function useAskOnOpen(
  ask: (request: InRoom & OperationCallbacks) => Promise<void>,
  liveID: string | undefined,
  isOpen: boolean,
) {
  const [state, setState] = useState<{ isAsking: boolean; error: Error | null }>(RESTING);
  const refresh = useCallback(() => {
    setState({ isAsking: true, error: null });
    void ask({
      liveID,
      onSuccess: () => setState(RESTING),
      onError: (error) => setState({ isAsking: false, error }),
    });
  }, [ask, liveID]);
  useEffect(() => {
    if (isOpen && liveID) refresh();
  }, [isOpen, liveID, refresh]);
  return { ...state, refresh };
}
