import { useEffect } from 'react';
import { create } from 'zustand';

const useTop = create<{ top?: number }>(() => ({}));

/** Where the score of the battle in view begins, from the window's top. What passes by stays above it. */
export const useBattleTop = (): number | undefined => useTop(({ top }) => top);

/** Undefined without a battle. */
export function useTellBattleTop(top: number | undefined) {
  useEffect(() => {
    if (top === undefined) return;
    useTop.setState({ top });
    return () => useTop.setState({ top: undefined });
  }, [top]);
}
