/*
 * Stands between a query and its content, choosing between a failure notice with retry, a loading
 * state and the children.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

interface AnsweredProps {
  query: UseQueryResult;
  // The content would pass for a result of zero while it waits.
  hidesWhileLoading?: boolean;
  compact?: boolean;
  children?: ReactNode;
}

export function Answered({ query, hidesWhileLoading, compact, children }: AnsweredProps) {
  // True only when the first load failed; after a failed refetch the earlier data is still there,
  // and the children stay.
  if (query.isLoadingError)
    return (
      <LoadFailed
        analytics="bazi.bazi_screen.retry"
        compact={compact}
        error={query.error}
        onRetry={query.refetch}
      />
    );
  return hidesWhileLoading && query.isLoading ? <Loading compact={compact} /> : children;
}
