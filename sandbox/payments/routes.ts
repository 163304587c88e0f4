import {
  type PaymentProductSummary,
  paymentPlatformSchema,
  paymentsListProductsResponseSchema,
  verifyPurchaseRequestSchema,
  verifyPurchaseResponseSchema,
} from '@orlavo/shared-types/payment';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { shelf } from '../store';
import { grantCoins, walletOf } from '../wallet/ledger';

const coinPack = (coins: number, displayPrice: string): PaymentProductSummary => ({
  productKey: `coins_${coins}`,
  provider: 'google',
  platform: 'android',
  storeProductId: `orlavo.coins.${coins}`,
  productType: 'consumable',
  benefitType: 'coins',
  coins,
  entitlementCode: null,
  durationUnit: null,
  durationCount: null,
  status: 'active',
  priceSnapshot: { displayPrice },
  metadata: null,
});
const COIN_PACKS = [
  coinPack(60, 'RM 4.90'),
  coinPack(300, 'RM 22.90'),
  coinPack(680, 'RM 49.90'),
  coinPack(1280, 'RM 89.90'),
  coinPack(3280, 'RM 219.90'),
  coinPack(6480, 'RM 419.90'),
];

/** Who used which proof of a purchase. */
const usedProofs = shelf(() => new Map<string, string>());

export default function payments({ api, store, signedIn }: Sandbox) {
  api.get('/payments/products', (c) => {
    signedIn(c);
    const { platform } = readQuery(c, z.object({ platform: paymentPlatformSchema }));
    const products = COIN_PACKS.filter((product) => product.platform === platform);
    return reply(c, paymentsListProductsResponseSchema, { products });
  });

  api.post('/payments/purchases/verify', async (c) => {
    const person = signedIn(c);
    const { storeProductId, purchaseToken, transactionId } = await read(c, verifyPurchaseRequestSchema);
    const product = COIN_PACKS.find((pack) => pack.storeProductId === storeProductId);
    const proof = purchaseToken ?? transactionId;
    const owner = proof && store.get(usedProofs).get(proof);
    if (owner && owner !== person.id) {
      throw new Refusal(409, 'PAYMENT_PURCHASE_OWNER_CONFLICT', 'This purchase belongs to another account.', {
        statusCode: 409,
      });
    }
    const isGranted = Boolean(product && proof);
    const grantedCoins = isGranted && !owner ? (product?.coins ?? 0) : 0;
    if (proof && isGranted) store.get(usedProofs).set(proof, person.id);
    if (proof && grantedCoins)
      grantCoins(store, person, { coins: grantedCoins, key: proof, reason: 'recharge' });
    return reply(c, verifyPurchaseResponseSchema, {
      purchaseStatus: isGranted ? 'granted' : 'rejected',
      walletSnapshot: walletOf(store, person),
      grantedCoins,
      activeEntitlements: [],
      idempotentReplay: Boolean(owner),
      clientAction: 'refresh_wallet',
    });
  });
}
