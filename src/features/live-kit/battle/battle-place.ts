import { useEffect } from 'react';
import { create } from 'zustand';

interface BattlePlace {
  /** From the window's top. Both are missing without a battle. */
  top?: number;
  bottom?: number;
}

/** Where the battle in view has its score and its supporters. What passes by stays above them, and the chat below. */
export const useBattlePlace = create<BattlePlace>(() => ({}));

export function useTellBattlePlace(isShown: boolean, top: number, height: number) {
  useEffect(() => {
    if (!isShown) return;
    useBattlePlace.setState({ top, bottom: top + height });
    return () => useBattlePlace.setState({ top: undefined, bottom: undefined });
  }, [isShown, top, height]);
}
