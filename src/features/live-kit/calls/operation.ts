import { logTrouble } from '../log';
import { callNativeAPI } from './call-native-api';
import type { StateResult } from './state-result';
import { validateRequired } from './validate-required';

export interface OperationCallbacks<Results extends unknown[] = []> {
  /** Seldom gets data: what has changed arrives through the store. */
  onSuccess?: (...results: Results) => void;
  onError?: (error: Error) => void;
}

/** Makes an accessor's operation of some work that throws: it reports through its callbacks, and never rejects. */
export function operation<Params extends object, Results extends unknown[] = []>(
  work: (params: Params) => Promise<Results> | Promise<void>,
) {
  return async (request?: Params & OperationCallbacks<Results>): Promise<void> => {
    const { onSuccess, onError, ...params }: OperationCallbacks<Results> = request ?? {};
    try {
      const results = await work(params as Params);
      onSuccess?.(...((results ?? []) as Results));
    } catch (error) {
      try {
        onError?.(error instanceof Error ? error : new Error(String(error)));
      } catch {
        logTrouble('calls/operation');
      }
    }
  };
}

export function assertRequired(params: object, fields: readonly string[]) {
  const check = validateRequired(params, fields);
  if (!check.valid) throw new Error(`Missing required parameters: ${check.missing.join(', ')}`);
}

/** Names all of them, whichever is missing. A filled field holds something; for a given one, 0, false and null will do. */
export function assertGiven(params: object, filled: readonly string[], given: readonly string[] = []) {
  const values = params as Record<string, unknown>;
  const isFilled = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));
  if (filled.every((name) => isFilled(values[name])) && given.every((name) => values[name] !== undefined))
    return;
  const names = [...filled, ...given];
  const last = names.pop();
  throw new Error(
    names.length > 0
      ? `Missing required parameters: ${names.join(', ')} or ${last}`
      : `Missing required parameter: ${last}`,
  );
}

export function assertSuccess(result: StateResult, failureText: string) {
  if (!result.success) throw new Error(result.error || failureText);
}

/** The refusal's code goes with the error: its callers tell refusals apart. */
export function assertSuccessByCode(result: StateResult, failureText: string) {
  if (result.success) return;
  throw Object.assign(new Error(result.error || failureText), { code: result.code });
}

/** Which room an operation is for. */
export interface InRoom {
  liveID?: string;
}

type FieldOf<Params> = keyof Params & string;

interface NativeOperation<Params> {
  /** Fields that must hold something. */
  filled?: readonly FieldOf<Params>[];
  /** Fields that must be there, whatever they hold. */
  given?: readonly FieldOf<Params>[];
  check?: (params: Params) => void;
  /** Where the native side takes other fields or values than the caller. */
  toNative?: (params: Params) => object;
  assert?: typeof assertSuccess;
}

/** The usual operation: checks its fields, and sends them under its name. */
export const nativeOperation = <Params extends object = InRoom>(
  api: string,
  failureText: string,
  { filled, given, check, toNative, assert = assertSuccess }: NativeOperation<Params> = {},
) =>
  operation<Params>(async (params) => {
    assertGiven(params, filled ?? [], given);
    check?.(params);
    assert(await callNativeAPI(api, toNative?.(params) ?? params), failureText);
  });
