/*
 * Reads the business error out of a failed request, giving null for other kinds of error and for
 * data the schema rejects.
 */
import {
  type NewcomerConsultationBusinessError,
  newcomerConsultationBusinessErrorResponseSchema,
} from '@orlavo/shared-types/newcomer-consultation';
import { ApiError } from '@/services/api';

export function readNewcomerConsultationBusinessError(
  error: unknown,
): NewcomerConsultationBusinessError | null {
  if (!(error instanceof ApiError)) return null;
  return newcomerConsultationBusinessErrorResponseSchema.safeParse(error.data).data ?? null;
}
