/*
 * Picks the questions of one agent from the catalog and turns through them by an offset kept in
 * state.
 */
import type { AppLocale } from '@orlavo/shared-types/common';
import { useState } from 'react';
import { useChatAgentCatalog } from '@/features/ai-talk/public/characters';
import type { FortuneMode } from '@/store/fortune-mode.store';

const PAGE_SIZE = 3;
const STALE_MS = 300_000;

/** The questions of the mode's character, three at a time. */
export function useHomeFeaturedQuestions(locale: AppLocale, fortuneMode: FortuneMode, enabled = true) {
  const { data, error, isFetching, refetch } = useChatAgentCatalog({ locale, enabled, staleTime: STALE_MS });
  const [{ offset, refreshCount }, setPage] = useState({ offset: 0, refreshCount: 0 });
  const role = fortuneMode === 'eastern-fortune-telling' ? 'bazi' : fortuneMode;
  const all = data?.agents.find(({ roleId }) => roleId === role)?.recommendedQuestions ?? [];

  async function refreshQuestions() {
    // With five questions the offset goes 0, 3, 1, 4. With three or fewer it stays, but the count
    // still rises.
    setPage({
      offset: all.length > PAGE_SIZE ? (offset + PAGE_SIZE) % all.length : offset,
      refreshCount: refreshCount + 1,
    });
    if (!data) await refetch();
  }

  // Five questions at offset 3 give 3, 4 and 0. A short list isn't repeated, and the remainder
  // brings an offset left from a longer list back into range.
  const questions = all.slice(0, PAGE_SIZE).flatMap((_, index) => all[(offset + index) % all.length] || []);
  return { data, error, questions, refreshCount, isRefreshing: isFetching, refreshQuestions, refetch };
}
