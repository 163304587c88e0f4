/*
 * Defines how a user's benefit and current attempt are fetched, as options that the hooks and
 * other callers share. Without a user id neither query runs.
 */
import type { NewcomerConsultationAttemptStatus } from '@orlavo/shared-types/newcomer-consultation';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { newcomerConsultationQueryKeys } from './keys';
import {
  getCurrentNewcomerConsultationAttempt,
  getNewcomerConsultationMe,
} from './newcomer-consultation.service';

const POLL_MS = 3000;
const LIVE_STATUSES: NewcomerConsultationAttemptStatus[] = [
  'inviting',
  'accepted',
  'awaiting_connection',
  'connected',
];
/**
 * Cached data is stale at once and fetched again on each mount; a failed fetch is tried once more
 * without a wait.
 */
const ALWAYS_FRESH = { staleTime: 0, refetchOnMount: 'always', retry: 1, retryDelay: 0 } as const;

export const benefitQuery = (userId?: string | null) =>
  queryOptions({
    ...ALWAYS_FRESH,
    queryKey: newcomerConsultationQueryKeys.me(userId),
    queryFn: getNewcomerConsultationMe,
    enabled: Boolean(userId),
  });

export const attemptQuery = (userId?: string | null) =>
  queryOptions({
    ...ALWAYS_FRESH,
    queryKey: newcomerConsultationQueryKeys.attempt(userId),
    queryFn: getCurrentNewcomerConsultationAttempt,
    enabled: Boolean(userId),
    // Judged anew from the latest data: 'inviting' gives 3000, 'awaiting_replacement' gives false.
    // With no attempt polling stops too, and another fetch has to start it again.
    refetchInterval({ state }) {
      const attempt = state.data?.attempt;
      return attempt && LIVE_STATUSES.includes(attempt.status) ? POLL_MS : false;
    },
  });

export const useNewcomerConsultation = (userId?: string | null) => useQuery(benefitQuery(userId));
export const useNewcomerConsultationAttempt = (userId?: string | null) => useQuery(attemptQuery(userId));
