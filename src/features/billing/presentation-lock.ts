/*
 * Keeps a set of locks in one store and derives a single `busy` flag from it. A component holds a
 * lock through the hook while it is active, other code can set one under its own key, and readers
 * get the flag either as a subscription or as a one-time look.
 */
import { useLayoutEffect, useState } from 'react';
import { create } from 'zustand';

/** Busy while anything to do with paying is on the screen. No pop-up comes meanwhile. */
export const usePaymentPresentationStore = create<{ locks: ReadonlySet<unknown>; busy: boolean }>(() => ({
  locks: new Set(),
  busy: false,
}));

export function setPaymentPresentationBlocker(lock: unknown, active: boolean): void {
  const locks = new Set(usePaymentPresentationStore.getState().locks);
  // Without this return, a repeated lock or release would notify subscribers for nothing.
  if (locks.has(lock) === active) return;
  if (active) locks.add(lock);
  else locks.delete(lock);
  usePaymentPresentationStore.setState({ locks, busy: locks.size > 0 });
}

export function usePaymentPresentationBlocker(active: boolean): void {
  // React calls `Symbol` as the initialiser, so each mounted component keeps one lock of its own.
  const [lock] = useState(Symbol);
  useLayoutEffect(() => {
    setPaymentPresentationBlocker(lock, active);
    return () => setPaymentPresentationBlocker(lock, false);
  }, [lock, active]);
}

export const usePaymentPresentationBusy = (): boolean => usePaymentPresentationStore((state) => state.busy);

export const isPaymentPresentationBusy = (): boolean => usePaymentPresentationStore.getState().busy;
