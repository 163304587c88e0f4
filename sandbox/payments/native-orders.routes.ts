/*
 * Sells coins through a wallet order. Creating an order adds a pending recharge and opens a
 * matching order at the wallet, and both are kept together under the purchase id. When the wallet
 * reports payment, the callback marks the recharge as paid and then grants it, leaves it waiting
 * or refunds it. The client learns the result by asking for the order, whose status is worked out
 * anew from both halves.
 */
import {
  createNativePaymentOrderRequestSchema,
  createNativePaymentOrderResponseSchema,
  type NativePaymentOrderStatus,
  nativePaymentOrderStatusResponseSchema,
} from '@orlavo/shared-types/payment';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { shelf } from '../store';
import { walletOf } from '../wallet/ledger';
import { coinProduct, titleOf } from './catalog';
import { charges } from './charges';
import { addRecharge, grantRecharge, type Recharge, takeVerdict } from './recharges';
import { openWalletOrder, type WalletOrder } from './wallet-orders';

const orders = shelf(() => new Map<string, { recharge: Recharge; atWallet: WalletOrder }>());

/**
 * The order of the checks matters: the recharge's own status decides first, and any that is
 * neither granted nor pending reads as refunded. A pending one with a proof has been paid but not
 * granted. Only without a proof does a closed wallet order mean expired.
 */
function statusOf(recharge: Recharge, atWallet: WalletOrder): NativePaymentOrderStatus {
  if (recharge.status === 'granted') return 'granted';
  if (recharge.status !== 'pending_payment') return 'refunded';
  if (recharge.proof) return 'paid';
  return atWallet.state === 'closed' ? 'expired' : 'pending_payment';
}

/** Coins that are paid for with Alipay or WeChat Pay. */
export default function nativeOrders({ api, store, signedIn }: Sandbox) {
  api.post('/payments/native/orders', async (c) => {
    const person = signedIn(c);
    const request = await read(c, createNativePaymentOrderRequestSchema);
    const product = coinProduct('cn-provider', request.storeProductId);
    if (!product) throw new Refusal(404, 'PAYMENT_PRODUCT_NOT_FOUND', 'This product is not on sale.');

    const recharge = addRecharge(store, person.id, request.provider, product);
    // The callback uses atWallet, which has no value until openWalletOrder returns, so it must not
    // be called before then.
    const atWallet: WalletOrder = openWalletOrder(store, {
      provider: request.provider,
      title: titleOf(product),
      amountMinor: product.priceSnapshot.amountMinor,
      onPaid() {
        // Set before the verdict, so a payment that is held back reads as paid instead of
        // pending_payment.
        recharge.proof = atWallet.id;
        const verdict = takeVerdict(store);
        // No verdict means the coins are granted. With received neither branch acts, and the
        // recharge waits with its proof.
        if (!verdict) grantRecharge(store, recharge);
        if (verdict !== 'rejected') return;
        recharge.status = 'refunded';
        // The charges list holds only money that was not given back, so a refund has to remove its
        // entry.
        store.get(charges).delete(atWallet.id);
      },
    });
    store.get(orders).set(recharge.purchaseId, { recharge, atWallet });
    const { expiresAt, clientPayParams } = atWallet;
    return reply(c, createNativePaymentOrderResponseSchema, {
      ...request,
      orderId: recharge.purchaseId,
      orderStatus: 'pending_payment',
      expiresAt,
      clientPayParams,
    });
  });

  api.get('/payments/native/orders/:id', (c) => {
    const person = signedIn(c);
    const orderId = c.req.param('id');
    const order = store.get(orders).get(orderId);
    // An unknown id gives undefined, which differs from the person's id too, so it gets the same
    // 404 as somebody else's order.
    if (order?.recharge.personId !== person.id) throw new Refusal(404, 'PAYMENT_ORDER_NOT_FOUND');
    const { recharge, atWallet } = order;
    const isGranted = recharge.status === 'granted';
    return reply(c, nativePaymentOrderStatusResponseSchema, {
      orderId,
      provider: atWallet.provider,
      orderStatus: statusOf(recharge, atWallet),
      purchaseStatus: recharge.status === 'pending_payment' ? null : recharge.status,
      walletSnapshot: isGranted ? walletOf(store, person) : null,
      grantedCoins: isGranted ? recharge.coins : 0,
      clientAction: isGranted ? 'refresh_wallet' : 'none',
    });
  });
}
