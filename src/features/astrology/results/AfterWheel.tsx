import { type ReactNode, useDeferredValue } from 'react';

// What stands under a wheel is drawn in a second pass, so that the wheel doesn't wait for it.
export const AfterWheel = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
