import { useSyncExternalStore } from 'react';

const wish = () => window.matchMedia('(prefers-reduced-motion: reduce)');

function subscribe(listener: () => void): () => void {
  const query = wish();
  query.addEventListener('change', listener);
  return () => query.removeEventListener('change', listener);
}

/** Whether the person has asked the system for less motion, now and whenever that changes. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => wish().matches);
