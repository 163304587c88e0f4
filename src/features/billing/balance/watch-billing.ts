import { getErrorMessage } from '@/core/failure';
import type { AppActivity } from '@/platform/app-state';

const FRESH_MS = 30_000;

interface BillingWatch {
  refresh(): Promise<unknown>;
  setLoading(): void;
  setError(message: string): void;
  subscribeAppActivity(listener: (activity: AppActivity) => void): () => void;
  whenNetworkIsBack(act: () => void): () => void;
  now?(): number;
}

// Loads the coins and prices for one sign-in, again when somebody comes back to the app after a while, and when the
// network is back: coins that were paid for may have arrived meanwhile.
export function watchBilling({
  refresh,
  setLoading,
  setError,
  subscribeAppActivity,
  whenNetworkIsBack,
  now = Date.now,
}: BillingWatch): () => void {
  let isStopped = false;
  let isRunning = false;
  let lastSuccess = Number.NEGATIVE_INFINITY;

  async function load() {
    if (isRunning) return;
    isRunning = true;
    setLoading();
    try {
      await refresh();
      lastSuccess = now();
    } catch (error) {
      const message = getErrorMessage(error).trim();
      if (!isStopped) setError(message || 'Billing bootstrap failed');
    } finally {
      isRunning = false;
    }
  }

  const leaveActivity = subscribeAppActivity((activity) => {
    if (activity === 'active' && now() - lastSuccess >= FRESH_MS) void load();
  });
  const leaveNetwork = whenNetworkIsBack(load);
  void load();
  return () => {
    isStopped = true;
    leaveActivity();
    leaveNetwork();
  };
}
