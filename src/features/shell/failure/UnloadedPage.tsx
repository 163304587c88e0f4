import { useEffect } from 'react';
import { subscribeNetworkState } from '@/platform/network-state';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoticePage } from './NoticePage';

// For a page whose code or texts a browser couldn't fetch. It tries again when the connection is back.
export function UnloadedPage({ onRetry }: { onRetry: () => void }) {
  useEffect(() => subscribeNetworkState(({ isConnected }) => isConnected && onRetry()), [onRetry]);
  return (
    <NoticePage>
      <LoadFailed analytics="app.unloaded_page.retry" onRetry={onRetry} />
    </NoticePage>
  );
}
