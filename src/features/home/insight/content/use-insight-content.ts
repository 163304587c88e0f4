/*
 * Loads the generated content for one fortune and lets the user replace its questions. The query
 * key names the content, and a Generation object tied to that key carries the request id and the
 * running refresh. A refresh bypasses the query function and writes its answer into the same cache
 * entry, so readers of that key see it.
 */
import type { FortuneInsightAiRequest, FortuneInsightAiResponse } from '@orlavo/shared-types/chat';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { newUuid } from '@/platform/ids';
import { loadFortuneInsightContent } from './insight-content';

interface ContentParams
  extends Pick<FortuneInsightAiRequest, 'fortuneMode' | 'period' | 'locale' | 'businessDate' | 'fortune'> {
  enabled: boolean;
  profileId?: string;
}

/** What belongs to the content of one key, and ends with it. */
interface Generation {
  identity: string;
  requestId: string;
  refresh?: Promise<FortuneInsightAiResponse>;
}

/** The questions and the daily sign for a fortune. Each generation is slow and costly, so it never goes stale. */
export function useFortuneInsightContent({ enabled, profileId = '', ...params }: ContentParams) {
  const client = useQueryClient();
  const { fortuneMode, period, locale, businessDate, fortune } = params;
  const queryKey = [
    'fortune-insight-content',
    profileId,
    fortuneMode,
    period,
    locale,
    businessDate,
    JSON.stringify(fortune),
  ];
  const identity = JSON.stringify(queryKey);
  // Lives as long as the key stays the same, so renders and retries of the first load send one
  // request id.
  const generation = useMemo<Generation>(() => ({ identity, requestId: newUuid() }), [identity]);
  const [lastRefresh, setLastRefresh] = useState<{ of: Generation; isRunning: boolean; error?: Error }>();

  const firstLoad = {
    profileId,
    ...params,
    requestId: generation.requestId,
    refreshQuestions: false,
    previousQuestions: [],
  };
  // The query waits for a profile id, because an empty one can't name an owner.
  const query = useQuery({
    queryKey,
    queryFn: () => loadFortuneInsightContent(firstLoad),
    enabled: enabled && profileId !== '',
    staleTime: Number.POSITIVE_INFINITY,
  });

  // A failure leaves the cached content alone and is both kept in state and thrown to the caller.
  async function refresh() {
    const settle = (error?: Error) => {
      // Runs only after an await, hence after refreshQuestions has stored the promise that is
      // cleared here.
      generation.refresh = undefined;
      setLastRefresh((last) =>
        last?.of === generation ? { of: generation, isRunning: false, error } : last,
      );
    };
    setLastRefresh({ of: generation, isRunning: true });
    try {
      const content = await loadFortuneInsightContent({
        ...firstLoad,
        requestId: newUuid(),
        refreshQuestions: true,
        previousQuestions: query.data?.questions ?? [],
      });
      // Uses the key from the render that started the refresh, so a late answer can't land under
      // another fortune.
      client.setQueryData(queryKey, content);
      settle();
      return content;
    } catch (error) {
      settle(error as Error);
      throw error;
    }
  }

  // After a change of key, the state of the former refresh no longer applies.
  const ownRefresh = lastRefresh?.of === generation ? lastRefresh : undefined;
  return {
    ...query,
    error: ownRefresh?.error ?? query.error,
    isRefreshing: query.isPending || ownRefresh?.isRunning === true,
    // Calls made during a refresh share its promise instead of paying for another generation.
    refreshQuestions() {
      generation.refresh ??= refresh();
      return generation.refresh;
    },
  };
}
