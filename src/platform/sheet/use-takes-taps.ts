import { useEffect, useState } from 'react';
import { SECOND_TAP_MS } from '@/core/second-tap';

/** The second tap of the double tap that opened a sheet is meant neither for the sheet nor for its backdrop. */
export function useTakesTaps(visible: boolean): boolean {
  const [takesTaps, setTakesTaps] = useState(false);
  useEffect(() => {
    setTakesTaps(false);
    if (!visible) return;
    const timer = setTimeout(() => setTakesTaps(true), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, [visible]);
  return takesTaps;
}
