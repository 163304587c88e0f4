import { useEffect } from 'react';
import { create } from 'zustand';

const usePills = create(() => ({ shown: 0 }));
const count = (change: number) => usePills.setState(({ shown }) => ({ shown: shown + change }));

export function useShowsPill(isVisible: boolean): void {
  useEffect(() => {
    if (!isVisible) return undefined;
    count(1);
    return () => count(-1);
  }, [isVisible]);
}

/** Whether a minimised room floats over the page. It begins in the lower right corner. */
export const useIsPillInView = (): boolean => usePills(({ shown }) => shown > 0);
