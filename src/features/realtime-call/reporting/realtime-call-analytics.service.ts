/*
 * Sends call events to analytics, and breadcrumbs and errors to the crash reporter. Parameters are
 * first reduced to plain values, and the sending runs inside `quietly`, so a reporter that throws
 * or rejects doesn't reach the caller. An error that has been recorded carries a mark, which lets
 * other code ask whether it was already reported.
 */
import { isRecord } from '@/core/is-record';
import { type AnalyticsValue, analytics } from '@/platform/analytics';
import { crashReporter } from '@/platform/crash-reporter';
import { ApiError } from '@/services/api';

export type RealtimeCallAnalyticsParams = Record<string, unknown>;

const RECORDED_MARK = 'realtimeCallCrashlyticsReported';

/**
 * Strings and numbers pass, booleans become 1 or 0, and the rest is dropped: { a: true, b: null,
 * c: 'x' } turns into { a: 1, c: 'x' }.
 */
function sanitizeAnalyticsParams(params: RealtimeCallAnalyticsParams) {
  const cleaned: Record<string, AnalyticsValue> = {};
  for (const [name, value] of Object.entries(params)) {
    if (typeof value === 'string' || typeof value === 'number') cleaned[name] = value;
    if (typeof value === 'boolean') cleaned[name] = Number(value);
  }
  return cleaned;
}

/** Telemetry never fails a call. */
async function quietly(report: () => unknown): Promise<void> {
  try {
    // The await matters: without it a rejected promise would escape the catch.
    await report();
  } catch {}
}

const writeLogLine = (line: string) =>
  crashReporter.addBreadcrumb({
    category: 'realtime-call',
    message: `[realtime-call] ${line}`,
    level: 'info',
    data: {},
  });

/**
 * The message is left out on purpose of the result: an ApiError gives code, name and status,
 * another Error its name, and a thrown non-error nothing.
 */
export function toRealtimeCallAnalyticsErrorParams(error: unknown): Record<string, AnalyticsValue> {
  if (error instanceof ApiError)
    return sanitizeAnalyticsParams({
      error_code: error.code,
      error_name: error.name,
      error_status: error.status,
    });
  return error instanceof Error ? { error_name: error.name } : {};
}

export const logRealtimeCallAnalyticsEvent = (eventName: string, params: RealtimeCallAnalyticsParams = {}) =>
  quietly(() => analytics.logEvent(eventName, sanitizeAnalyticsParams(params)));

export const logRealtimeCallCrashlyticsBreadcrumb = (
  eventName: string,
  params: RealtimeCallAnalyticsParams = {},
) =>
  quietly(() => {
    const cleaned = sanitizeAnalyticsParams(params);
    writeLogLine(Object.keys(cleaned).length > 0 ? `${eventName} ${JSON.stringify(cleaned)}` : eventName);
  });

export const recordRealtimeCallCrashlyticsError = (
  eventName: string,
  error: unknown,
  params: RealtimeCallAnalyticsParams = {},
) =>
  quietly(() => {
    // A thrown string or plain object has no usable name or message, so both get defaults below. A
    // blank message becomes `<eventName> failed`, and the original stays attached as the cause.
    const caught = error instanceof Error ? error : undefined;
    const reported = new Error(caught?.message.trim() ? caught.message : `${eventName} failed`, {
      cause: error,
    });
    reported.name = caught?.name.trim() ? caught.name : 'RealtimeCallError';
    writeLogLine(eventName);
    crashReporter.captureException(reported, {
      tags: {},
      extra: { eventName, params: sanitizeAnalyticsParams(params) },
    });
    // Set after the capture, so a throw there leaves the error unmarked. All of this runs before
    // the first await, so the mark can be read as soon as the call returns. Primitives can't carry
    // it.
    if (isRecord(error)) error[RECORDED_MARK] = true;
  });

export const hasRealtimeCallCrashlyticsErrorBeenRecorded = (error: unknown): boolean =>
  isRecord(error) && error[RECORDED_MARK] === true;

/** Both a crash record and an analytics event, with the parameters that describe the error. */
export function reportRealtimeCallFailure(
  eventName: string,
  error: unknown,
  params: RealtimeCallAnalyticsParams = {},
) {
  const described = { ...params, ...toRealtimeCallAnalyticsErrorParams(error) };
  void recordRealtimeCallCrashlyticsError(eventName, error, described);
  void logRealtimeCallAnalyticsEvent(eventName, described);
}
