/*
 * Fetches the newcomer consultation state of the current user and checks it against the shared
 * schema.
 */
import { newcomerConsultationMeResponseSchema } from '@orlavo/shared-types/newcomer-consultation';
import { useQuery } from '@tanstack/react-query';
import { apiGet, buildApiUrl } from '@/services/api';

/**
 * An answer that doesn't fit the schema throws, and the query reports it as an error.
 */
const getNewcomerConsultationMe = async () =>
  newcomerConsultationMeResponseSchema.parse(await apiGet(buildApiUrl('/newcomer-consultation/me')));

/**
 * The request itself names no user, so the id in the key keeps cached answers of different users
 * apart. Without an id nothing is fetched.
 */
export const useNewcomerConsultation = (userId?: string | null) =>
  useQuery({
    queryKey: ['newcomer-consultation', 'me', userId],
    queryFn: getNewcomerConsultationMe,
    enabled: Boolean(userId),
  });
