/*
 * Issues purchase intents and turns a store credential into coins. An intent is created once and
 * then changed in place, so its answer object shows how far it has come. Confirming checks the
 * product and the owner of the proof, takes a verdict for a new proof, and then rejects, holds or
 * grants. A repeated confirmation finds the earlier recharge by its proof instead of adding
 * another.
 */
import { randomUUID } from 'node:crypto';
import type {
  AppleIapConfirmResponse,
  AppleIapCredential,
  AppleIapIntentResponse,
} from '@orlavo/shared-types/payment';
import { newId } from '../people/people';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { walletOf } from '../wallet/ledger';
import { voidStorePurchase } from './app-store';
import type { CoinProduct } from './catalog';
import { addRecharge, grantRecharge, rechargeByProof, takeVerdict } from './recharges';

export interface Intent {
  personId: string;
  product: CoinProduct;
  /**
   * Shared and mutable: confirmIntent and the routes write to this same object.
   */
  answer: AppleIapIntentResponse;
}

export const intents = shelf((): Intent[] => []);

export function issueIntent(store: Store, personId: string, product: CoinProduct, clientRequestId = newId()) {
  const { productKey, storeProductId, coins } = product;
  const now = store.clock.iso();
  const answer: AppleIapIntentResponse = {
    intentId: newId(),
    clientRequestId,
    appAccountToken: randomUUID(),
    productKey,
    storeProductId,
    productType: 'consumable',
    coins,
    processingStatus: 'issued',
    clientOutcome: 'none',
    createdAt: now,
    updatedAt: now,
  };
  const intent = { personId, product, answer };
  store.get(intents).push(intent);
  return intent;
}

/** There is no Apple here to ask, so any transaction counts as paid: once, and for one person. */
export function confirmIntent(
  store: Store,
  intent: Intent,
  credential: AppleIapCredential,
): AppleIapConfirmResponse {
  const { personId, product, answer } = intent;
  const { transactionId, purchaseToken, receiptPayload, storeProductId, clientReference } = credential;
  if (storeProductId !== product.storeProductId) throw new Refusal(409, 'APPLE_IAP_IDENTITY_MISMATCH');
  // The first identifier present becomes the proof: transactionId t1 with purchaseToken p1 gives
  // apple.t1. The token counts only when there is no transactionId.
  const proof = `apple.${transactionId ?? purchaseToken ?? receiptPayload}`;
  const earlier = rechargeByProof(store, proof);
  if (earlier && earlier.personId !== personId) throw new Refusal(409, 'APPLE_IAP_OWNER_CONFLICT');

  // Taken only for a new proof, so repeating a known one does not use up a verdict.
  const verdict = earlier ? undefined : takeVerdict(store);
  // Holds the answer object itself, so the status and time set below still show up in the
  // response.
  const nothing = {
    intent: answer,
    walletSnapshot: null,
    grantedCoins: 0,
    idempotentReplay: false,
    clientReference,
  };
  answer.updatedAt = store.clock.iso();
  // A rejection sticks to the intent: later credentials are turned down as well, even with another
  // proof, and no recharge is added.
  if (verdict === 'rejected' || answer.processingStatus === 'permanently_rejected') {
    answer.processingStatus = 'permanently_rejected';
    if (purchaseToken) voidStorePurchase(store, purchaseToken);
    return { ...nothing, outcome: 'permanently_rejected', storeAction: 'finish' };
  }
  const reconciliation = { intentId: answer.intentId, status: 'processing', canRecheck: true } as const;
  const recharge = earlier ?? addRecharge(store, personId, 'apple', product, { proof, reconciliation });
  // A recharge left waiting stays so however often it is confirmed again; the recheck route can
  // settle it.
  const isWaiting = verdict === 'received' || earlier?.status === 'pending_payment';
  answer.processingStatus = isWaiting ? 'verification_pending' : 'claimed';
  if (isWaiting) return { ...nothing, outcome: 'processing', storeAction: 'retain' };
  // For 300 coins, true gives fulfilled with grantedCoins 300, and false gives already_fulfilled
  // with 0 and idempotentReplay set. The store is told to finish in both cases.
  const isNew = grantRecharge(store, recharge);
  return {
    ...nothing,
    outcome: isNew ? 'fulfilled' : 'already_fulfilled',
    storeAction: 'finish',
    walletSnapshot: walletOf(store, { id: personId }),
    grantedCoins: isNew ? product.coins : 0,
    idempotentReplay: !isNew,
  };
}
