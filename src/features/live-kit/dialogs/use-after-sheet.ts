import { useEffect, useRef } from 'react';

/**
 * Does one thing when a sheet has gone: what opens earlier would stand under it, or not open at all. Showing the
 * sheet again drops it.
 */
export function useAfterSheet(visible: boolean, liveID: string | undefined) {
  const waiting = useRef<(() => void) | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what waits belongs to one closing in one room
  useEffect(() => {
    if (visible) waiting.current = null;
    return () => {
      if (!visible) waiting.current = null;
    };
  }, [visible, liveID]);

  return {
    /** The first of two wins. */
    wait(action: () => void) {
      waiting.current ??= action;
    },
    /** For the sheet. */
    onDismiss() {
      const action = waiting.current;
      waiting.current = null;
      action?.();
    },
  };
}
