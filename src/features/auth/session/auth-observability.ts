/*
 * Reports failed sign-ins to the crash reporter under a small set of outcome codes.
 * recordAuthFailure gathers the details once, has getAuthOutcomeCode sort the error, leaves a
 * breadcrumb and then captures the exception. recordAuthBreadcrumb also stands alone, for steps
 * that went well.
 */
import type { AuthObservabilityStage, AuthOutcomeCode } from '@orlavo/shared-types/auth';
import { AUTH_OUTCOME_CODES } from '@orlavo/shared-types/auth-constants';
import { crashReporter } from '@/platform/crash-reporter';
import { ApiError } from '@/services/api';
import { getCurrentAuthFlowId } from '@/services/auth';

export interface AuthFailureReport {
  provider: string;
  stage: AuthObservabilityStage;
  error: unknown;
  authFlowId?: string | null;
  // The catalog key of the message that the user was shown, or the message itself.
  uiErrorKey?: string;
  uiErrorMessage?: string;
}

export function recordAuthBreadcrumb(
  message: string,
  data: Record<string, unknown> = {},
  level: 'info' | 'error' = 'info',
): void {
  crashReporter.addBreadcrumb({ category: 'auth', message, level, data });
}

export function recordAuthFailure({
  provider,
  stage,
  error,
  authFlowId,
  uiErrorKey,
  uiErrorMessage,
}: AuthFailureReport): void {
  const answer = error instanceof ApiError ? error : null;
  const details = {
    stage,
    requestId: answer?.requestId ?? null,
    statusCode: answer?.status ?? null,
    authFlowId: authFlowId ?? getCurrentAuthFlowId(),
    uiErrorKey: uiErrorKey ?? null,
    uiErrorMessage: uiErrorMessage ?? null,
  };
  // Sorted from the raw error, before a thrown value that is no Error gets replaced for the
  // capture below.
  const outcomeCode = getAuthOutcomeCode(error);
  recordAuthBreadcrumb('auth_failed', { provider, outcomeCode, ...details }, 'error');
  crashReporter.captureException(error instanceof Error ? error : new Error('auth failure'), {
    tags: { surface: 'auth', provider, outcomeCode },
    extra: details,
  });
}

export function getAuthOutcomeCode(error: unknown): AuthOutcomeCode {
  if (error instanceof ApiError) {
    // A listed code wins over the status. OTP_INVALID with status 400 comes back as it is, whereas
    // GATEWAY with 408 isn't listed and becomes AUTH_REQUEST_TIMEOUT.
    const known = AUTH_OUTCOME_CODES.find((code) => code === error.code);
    if (known) return known;
    if (error.status === 408) return 'AUTH_REQUEST_TIMEOUT';
  }
  if (!(error instanceof Error)) return 'UNKNOWN_AUTH_FAILURE';
  const message = error.message.toLowerCase();
  // An ApiError that matched nothing above gets here too. Only name and message count now, so
  // "timeout of 15000ms exceeded" falls through to the last line.
  if (['AbortError', 'CanceledError'].includes(error.name) || message.includes('aborted')) {
    return 'AUTH_REQUEST_ABORTED';
  }
  if (message.includes('missing google id token') || message.includes('apple identity token is missing')) {
    return 'PROVIDER_RESPONSE_INCOMPLETE';
  }
  return 'UNKNOWN_AUTH_FAILURE';
}
