import { useCallback, useState } from 'react';
import { usePolling } from '@/ui/states/use-polling';

const PERIOD = 30_000;

interface RotationInputs {
  enabled: boolean;
  /** Another scope begins a period of its own. */
  scopeKey: string;
  onRefresh: () => void;
}

/** Brings new questions twice a minute while somebody looks. Gives the refresh by hand, after which the period starts over. */
export function useSuggestedQuestionRotation({ enabled, scopeKey, onRefresh }: RotationInputs): () => void {
  const [refreshCount, setRefreshCount] = useState(0);
  usePolling(onRefresh, { intervalMs: PERIOD, enabled, scope: `${scopeKey}:${refreshCount}` });

  return useCallback(() => {
    onRefresh();
    setRefreshCount((count) => count + 1);
  }, [onRefresh]);
}
