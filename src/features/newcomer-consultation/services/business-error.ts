/*
 * Tells the feature's own refusals from other failures by the prefix of their error code.
 */
import { getErrorCode } from '@/core/failure';

export function readNewcomerConsultationBusinessError(error: unknown): { code: string } | null {
  const code = getErrorCode(error);
  return code && /^(NEWCOMER_(BENEFIT|MASTER|REPLACEMENT)|CONTINUATION|CONSULTATION_STATE)_/.test(code)
    ? { code }
    : null;
}
