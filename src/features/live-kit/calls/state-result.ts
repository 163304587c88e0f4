import { getErrorMessage } from '@/core/failure';
import type { NativeResponse } from '@/platform/live-bridge';

interface StateFailure {
  success: false;
  error: string;
  /** Present when the native side answered. */
  code?: number;
  timedOut?: true;
  /** After a time-out: the answer, whenever it comes. Never rejects. */
  late?: Promise<StateResult>;
}

export type StateResult = { success: true; data: unknown; code: number } | StateFailure;

export const resultOfAnswer = ({ code, message, data }: NativeResponse): StateResult =>
  code === 0 ? { success: true, data, code } : { success: false, error: message || 'Unknown error', code };

export const resultOfThrow = (error: unknown): StateFailure => ({
  success: false,
  error: getErrorMessage(error) || 'Request failed',
});

/** The outcome of the work, or undefined when the time is over first. The work goes on. */
export function within<Value>(milliseconds: number, work: Promise<Value>): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const over = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([work, over]).finally(() => clearTimeout(timer));
}

export async function awaitLateNativeResult(result: StateResult, waitMs: number): Promise<StateResult> {
  if (result.success || !result.timedOut || !result.late) return result;
  return (await within(waitMs, result.late)) ?? result;
}

class NativeTimeoutError extends Error {
  readonly code = 'NATIVE_TIMEOUT';
}

export const nativeTimeoutError = (message: string): Error => new NativeTimeoutError(message);

export const isNativeTimeoutError = (error: unknown): boolean => error instanceof NativeTimeoutError;
