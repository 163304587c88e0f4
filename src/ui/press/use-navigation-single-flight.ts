import { useEffect, useState } from 'react';
import { createNavigationGuard } from '../page/navigation-guard';

const WINDOW_MS = 1000;

/** Holds off the second of two quick taps that would both navigate. */
export function useNavigationSingleFlight(ms = WINDOW_MS): (action: () => void) => boolean {
  const [guard] = useState(() => createNavigationGuard(ms));
  useEffect(() => guard.stop, [guard]);
  return guard.run;
}
