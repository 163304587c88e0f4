import { callNativeAPI } from '../calls/call-native-api';
import type { StateResult } from '../calls/state-result';
import { validateRequired } from '../calls/validate-required';
import { logTrouble } from '../log';

export interface OperationCallbacks {
  /** Gets no data: what has changed arrives through the store. */
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

/** Makes an accessor's operation of some work that throws: it reports through its callbacks, and never rejects. */
export function operation<Params extends object>(work: (params: Params) => Promise<unknown>) {
  return async (request?: Params & OperationCallbacks): Promise<void> => {
    const { onSuccess, onError, ...params }: OperationCallbacks = request ?? {};
    try {
      await work(params as Params);
      onSuccess?.();
    } catch (error) {
      try {
        onError?.(error instanceof Error ? error : new Error(String(error)));
      } catch {
        logTrouble('state/operation');
      }
    }
  };
}

export function assertRequired(params: object, fields: readonly string[]) {
  const check = validateRequired(params, fields);
  if (!check.valid) throw new Error(`Missing required parameters: ${check.missing.join(', ')}`);
}

export function assertSuccess(result: StateResult, failureText: string) {
  if (!result.success) throw new Error(result.error || failureText);
}

/** The usual operation: checks its fields, and sends them under its name. */
export const nativeOperation = <Params extends object>(
  api: string,
  failureText: string,
  required: readonly (keyof Params & string)[] = [],
) =>
  operation<Params>(async (params) => {
    assertRequired(params, required);
    assertSuccess(await callNativeAPI(api, params), failureText);
  });
