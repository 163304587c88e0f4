import { useEffect, useRef } from 'react';

const SECOND_TAP_MS = 400;

/** The second tap of the double tap that opened a sheet meets its backdrop, and must not close it again. */
export function useBackdropClose(visible: boolean, close: () => void): () => void {
  const isArmed = useRef(false);
  useEffect(() => {
    isArmed.current = false;
    if (!visible) return;
    const timer = setTimeout(() => {
      isArmed.current = true;
    }, SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, [visible]);
  return () => {
    if (isArmed.current) close();
  };
}
