/**
 * Builds query keys under one shared prefix, so invalidating it reaches them together.
 */
const all = ['newcomer-consultation'] as const;

export const newcomerConsultationQueryKeys = {
  all,
  me: (userId?: string | null) => [...all, 'me', userId] as const,
  attempt: (userId?: string | null) => [...all, 'attempt', userId] as const,
};
