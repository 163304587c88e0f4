import type { LiveStartNotice } from '@orlavo/shared-types/live-streaming';
import { startPolling } from '@/core/time/polling';
import {
  clearLivePushPresence,
  markLivePushPresence,
  takeLiveStartNotices,
} from '@/features/push/public/presence';
import { subscribeAppActivity } from '@/platform/app-state';

const INTERVAL_MS = 5000;

/** While the user is present, the server hands out live starts instead of pushing them. Gives back its own end. */
export function keepPresent(accessToken: string, onNotice: (notice: LiveStartNotice) => void): () => void {
  const leave = () => void clearLivePushPresence(accessToken).catch(() => {});
  const stopPolling = startPolling({
    intervalMs: INTERVAL_MS,
    immediately: true,
    async run() {
      markLivePushPresence(accessToken).catch(() => {});
      // Also after the end: a new token restarts this, and a notice is handed out only once.
      const newest = (await takeLiveStartNotices(accessToken)).notices.at(-1);
      if (newest) onNotice(newest);
    },
  });
  const unsubscribe = subscribeAppActivity((activity) => activity === 'background' && leave());
  return () => {
    stopPolling();
    unsubscribe();
    leave();
  };
}
