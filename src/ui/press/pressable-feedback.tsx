import { createContext, type ReactNode, useContext } from 'react';

// "native" dims a pressed control at once; any other mode eases it in and out.
const PressableFeedbackContext = createContext('native');

export const usePressableFeedbackMode = (): string => useContext(PressableFeedbackContext);

export function PressableFeedbackProvider({ mode, children }: { mode: string; children: ReactNode }) {
  return <PressableFeedbackContext value={mode}>{children}</PressableFeedbackContext>;
}
