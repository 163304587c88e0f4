import { captureAuthGeneration } from '@/services/auth';
import { useAuthStore } from '@/store/auth.store';
import { logFailure } from '../log';
import { PurchaseFlowError, type PurchaseFlowErrorCode, wrapPurchaseFlowError } from './purchase-errors';

export type PurchaseOwner = ReturnType<typeof watchPurchaseOwner>;

/** Ties one purchase to the sign-in under which it began. Under any other it ends with "account_changed". */
export function watchPurchaseOwner() {
  const { ownerUserId, isCurrent } = captureAuthGeneration();
  const abort = new AbortController();
  const unsubscribe = useAuthStore.subscribe(() => isCurrent() || abort.abort());

  function check() {
    if (!isCurrent()) throw new PurchaseFlowError('account_changed', new Error('Purchase account changed'));
  }

  async function owned<Result>(step: () => Promise<Result>): Promise<Result> {
    check();
    try {
      return await step();
    } finally {
      check();
    }
  }

  return {
    userId: ownerUserId,
    signal: abort.signal,
    isCurrent,
    check,
    owned,
    /** A step whose failure ends the purchase with this code. */
    stage: <Result>(code: PurchaseFlowErrorCode, step: () => Result | Promise<Result>) =>
      owned(async () => {
        try {
          return await step();
        } catch (error) {
          throw wrapPurchaseFlowError(code, error);
        }
      }),
    /** A step whose failure is only logged. */
    attempt: (label: string, step: () => Promise<unknown>) => owned(() => step().catch(logFailure(label))),
    end() {
      unsubscribe();
      abort.abort();
    },
  };
}
