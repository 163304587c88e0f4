import { useEffect, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import type { LoginPhonePage } from '../components/LoginPhonePage';

// The numbering tables, the contracts and the panel wait until the first page stands, and no longer.
const HEAD_START_MS = 300;

export function usePhonePage(isNeededNow: boolean): typeof LoginPhonePage | null {
  const [page, setPage] = useState<typeof LoginPhonePage | null>(null);

  useEffect(() => {
    if (page) return;
    const load = async () => {
      const { LoginPhonePage } = await keepLoading(() => import('../components/LoginPhonePage'));
      setPage(() => LoginPhonePage);
    };
    const timer = setTimeout(load, isNeededNow ? 0 : HEAD_START_MS);
    return () => clearTimeout(timer);
  }, [page, isNeededNow]);

  return page;
}
