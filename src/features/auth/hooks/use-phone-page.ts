import { useEffect, useState } from 'react';
import type { LoginPhonePage } from '../components/LoginPhonePage';

// The numbering tables, the contracts and the panel wait until the first page stands, and no longer.
const HEAD_START_MS = 300;
const RETRY_MS = 2000;

export function usePhonePage(isNeededNow: boolean): typeof LoginPhonePage | null {
  const [page, setPage] = useState<typeof LoginPhonePage | null>(null);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (page) return;
    const load = () =>
      import('../components/LoginPhonePage').then(
        (module) => setPage(() => module.LoginPhonePage),
        () => setAttempt((count) => count + 1),
      );
    const timer = setTimeout(load, attempt > 0 ? RETRY_MS : isNeededNow ? 0 : HEAD_START_MS);
    return () => clearTimeout(timer);
  }, [page, attempt, isNeededNow]);

  return page;
}
