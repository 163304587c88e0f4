/*
 * Wraps the purchase and the entitlements request as mutations, so they run only when a caller
 * asks.
 */
import { useMutation } from '@tanstack/react-query';
import { getMyEntitlements } from './payments.service';
import { purchaseCoins } from './purchase-coins';

export const usePurchaseFlow = () => useMutation({ mutationFn: purchaseCoins });

export const useMyEntitlements = () => useMutation({ mutationFn: getMyEntitlements });
