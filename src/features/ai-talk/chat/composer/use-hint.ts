import { useCallback, useEffect, useRef, useState } from 'react';

const HINT_MS = 1800;

/** Shows something for a moment, counted from the last time it was asked for. */
export function useHint() {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hide = useCallback(() => {
    clearTimeout(timer.current);
    setShown(false);
  }, []);
  const show = useCallback(() => {
    clearTimeout(timer.current);
    setShown(true);
    timer.current = setTimeout(() => setShown(false), HINT_MS);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);
  return { isShown, show, hide };
}
