import { useEffect, useState } from 'react';
import { firstPageInView } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import type { LoginPhonePage } from './LoginPhonePage';

// The numbering tables and the panel wait until the first page is in view, and no longer.
export function usePhonePage(isNeededNow: boolean): typeof LoginPhonePage | null {
  const [page, setPage] = useState<typeof LoginPhonePage | null>(null);

  useEffect(() => {
    if (page) return;
    const load = async () => {
      if (!isNeededNow) await firstPageInView;
      const { LoginPhonePage } = await keepLoading(() => import('./LoginPhonePage'));
      setPage(() => LoginPhonePage);
    };
    void load();
  }, [page, isNeededNow]);

  return page;
}
