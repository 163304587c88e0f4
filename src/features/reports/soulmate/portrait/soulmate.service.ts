/*
 * Fetches a portrait result by its id, and throws if the answer doesn't fit the schema or carries
 * a different `resultId`.
 */
import { soulmatePortraitResponseSchema } from '@orlavo/shared-types/soulmate';
import { apiGet, apiPath, buildApiUrl } from '@/services/api';

const TIMEOUT_MS = 65_000;

export async function getSoulmatePortrait(resultId: string, signal: AbortSignal) {
  const url = buildApiUrl(apiPath`/soulmate-portraits/${resultId}`);
  const answer = soulmatePortraitResponseSchema.parse(
    await apiGet(url, { signal, timeout: TIMEOUT_MS, skipGlobalErrorToast: true }),
  );
  if (answer.resultId !== resultId) throw new Error('Unexpected portrait result');
  return answer;
}
