import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';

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

  // biome-ignore lint/correctness/useExhaustiveDependencies: the count and the scope only start the period over
  const rotate = useCallback(() => {
    if (!enabled) return;
    let timer: ReturnType<typeof setInterval> | undefined;
    const follow = (activity: string) => {
      clearInterval(timer);
      if (activity === 'active') timer = setInterval(onRefresh, PERIOD);
    };
    follow(getAppActivity());
    const unsubscribe = subscribeAppActivity(follow);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [enabled, refreshCount, onRefresh, scopeKey]);
  useFocusEffect(rotate);

  return useCallback(() => {
    onRefresh();
    setRefreshCount((count) => count + 1);
  }, [onRefresh]);
}
