/*
 * Serves the coin shop's products, checks purchases made in the Google store, and pages through a
 * person's history. A verified proof goes through the store's record, then any earlier recharge
 * with that proof, then the waiting verdict, and only then are coins granted. Sending the same
 * proof again is harmless to the balance: it finds the earlier recharge and grants nothing more.
 * All state lives in the store, shared with the switches that set verdicts and settle waiting
 * recharges.
 */
import {
  myEntitlementsResponseSchema,
  paymentPlatformSchema,
  paymentPurchaseHistoryResponseSchema,
  paymentsListProductsResponseSchema,
  verifyPurchaseRequestSchema,
  verifyPurchaseResponseSchema,
} from '@orlavo/shared-types/payment';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { walletOf } from '../wallet/ledger';
import { storePurchaseOf, voidStorePurchase } from './app-store';
import { COIN_PRODUCTS, coinProduct } from './catalog';
import { addRecharge, grantRecharge, rechargeByProof, recharges, takeVerdict } from './recharges';

/**
 * Query values arrive as text, so the limit is coerced and the flags use stringbool, which reads
 * "false" as false where a plain Boolean conversion would give true. A limit of 0 or 101 is
 * refused.
 */
const historyQuerySchema = z.object({
  limit: z.coerce.number().int().min(1).max(100).default(20),
  cursor: z.string().optional(),
  includePending: z.stringbool().default(false),
  includeAppleIssues: z.stringbool().default(false),
});

const NOT_GRANTED = {
  walletSnapshot: null,
  grantedCoins: 0,
  activeEntitlements: [],
  idempotentReplay: false,
  clientAction: 'none' as const,
};

export default function payments({ api, store, signedIn }: Sandbox) {
  api.get('/payments/products', (c) => {
    signedIn(c);
    const { platform } = readQuery(c, z.object({ platform: paymentPlatformSchema }));
    const products = COIN_PRODUCTS.filter((product) => product.platform === platform);
    return reply(c, paymentsListProductsResponseSchema, { products });
  });

  api.post('/payments/purchases/verify', async (c) => {
    const person = signedIn(c);
    const { storeProductId, purchaseToken: proof = '' } = await read(c, verifyPurchaseRequestSchema);
    const product = coinProduct('google', storeProductId);
    const reject = () =>
      reply(c, verifyPurchaseResponseSchema, { ...NOT_GRANTED, purchaseStatus: 'rejected' });
    // An unknown proof yields undefined, which equals no product id. The comparison also stops the
    // proof of one package from claiming another.
    if (!product || storePurchaseOf(store, proof)?.productId !== storeProductId) return reject();

    // Nothing is awaited from here to the reply, so two requests with the same proof can't both
    // miss the earlier recharge.
    const earlier = rechargeByProof(store, proof);
    if (earlier && earlier.personId !== person.id) {
      throw new Refusal(409, 'PAYMENT_PURCHASE_OWNER_CONFLICT', 'This purchase belongs to another account.', {
        statusCode: 409,
      });
    }
    // Only a proof that is seen for the first time uses up the verdict; a repeated one leaves it
    // for the next purchase.
    const verdict = earlier ? undefined : takeVerdict(store);
    if (verdict === 'rejected') {
      voidStorePurchase(store, proof);
      return reject();
    }
    const recharge = earlier ?? addRecharge(store, person.id, 'google', product, { proof });
    // A verdict that gets this far can only be "received". The recharge is stored but stays
    // pending, and repeats get the same answer until it is settled.
    if (verdict || earlier?.status === 'pending_payment')
      return reply(c, verifyPurchaseResponseSchema, { ...NOT_GRANTED, purchaseStatus: 'received' });
    const isNew = grantRecharge(store, recharge);
    return reply(c, verifyPurchaseResponseSchema, {
      purchaseStatus: 'granted',
      walletSnapshot: walletOf(store, person),
      grantedCoins: isNew ? recharge.coins : 0,
      activeEntitlements: [],
      idempotentReplay: !isNew,
      clientAction: 'refresh_wallet',
    });
  });

  api.get('/payments/purchases/history', (c) => {
    const { id } = signedIn(c);
    const { limit, cursor, includePending, includeAppleIssues } = readQuery(c, historyQuerySchema);
    const all = store
      .get(recharges)
      .filter(({ personId }) => personId === id)
      .filter(({ status, reconciliation }) =>
        reconciliation ? includeAppleIssues : includePending || status !== 'pending_payment',
      )
      .reverse();
    // Without a cursor, or with one that isn't in the list, findIndex gives -1 and the page starts
    // at 0. With 45 lines and a limit of 20, pages start at 0, 20 and 40, and the last has no
    // nextCursor because 60 is not below 45.
    const from = all.findIndex(({ purchaseId }) => purchaseId === cursor) + 1;
    const items = all.slice(from, from + limit);
    const nextCursor = from + limit < all.length ? (items.at(-1)?.purchaseId ?? null) : null;
    return reply(c, paymentPurchaseHistoryResponseSchema, {
      items,
      nextCursor,
      hasMore: nextCursor !== null,
    });
  });

  // Nothing on sale brings one.
  api.get('/payments/entitlements/me', (c) => {
    signedIn(c);
    return reply(c, myEntitlementsResponseSchema, { entitlements: [] });
  });
}
