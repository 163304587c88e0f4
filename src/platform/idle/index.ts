const FALLBACK_DELAY = 200;
const LONGEST_WAIT = 1000;

/** Does what can wait once nothing else is going on, and before long on a device that is always busy. Returns its cancellation. */
export function whenIdle(work: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, FALLBACK_DELAY);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(work, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(request);
}
