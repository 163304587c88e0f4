/*
 * Lists coin packages and buys one of them through the platform store. A purchase has two stages:
 * the store yields a token, then the server checks that token and answers with the new wallet.
 * Answers from the server are parsed against shared schemas, so a malformed one rejects instead of
 * passing on.
 */
import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import {
  type PaymentProductSummary,
  paymentsListProductsResponseSchema,
  verifyPurchaseResponseSchema,
} from '@orlavo/shared-types/payment';
import { appInfo } from '@/platform/app-info';
import { buyFromStore } from '@/platform/store-purchase';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';

interface CoinPackage {
  id: string;
  coins: number;
  price: string;
}

/**
 * Only displayPrice is read here; the other price fields of the snapshot aren't tried.
 */
const toPackage = ({ storeProductId, coins, priceSnapshot }: PaymentProductSummary): CoinPackage => ({
  id: storeProductId,
  coins: coins ?? 0,
  price: String(priceSnapshot?.displayPrice ?? ''),
});

/**
 * Products that combine coins with an entitlement are left out, because the benefit must be
 * exactly "coins".
 */
export async function loadCoinPackages(): Promise<CoinPackage[]> {
  const answer = await apiGet(buildApiUrl(`/payments/products?platform=${appInfo.platform}`));
  return paymentsListProductsResponseSchema
    .parse(answer)
    .products.filter(({ benefitType, status }) => benefitType === 'coins' && status === 'active')
    .map(toPackage);
}

/** Gives the wallet afterwards, or null when the user didn't pay. */
export async function buyCoins(
  { id, price }: CoinPackage,
  texts: { question: string; cancelLabel: string },
): Promise<WalletSnapshot | null> {
  const purchaseToken = await buyFromStore({ productId: id, price, ...texts });
  // No token means no payment, so the server isn't asked. Null is returned for this case alone.
  if (!purchaseToken) return null;
  const answer = await apiPost(buildApiUrl('/payments/purchases/verify'), {
    provider: 'google',
    platform: appInfo.platform,
    storeProductId: id,
    productType: 'consumable',
    purchaseToken,
  });
  const { purchaseStatus, walletSnapshot } = verifyPurchaseResponseSchema.parse(answer);
  // Anything short of granted coins with a wallet throws, so a caller can't mistake a purchase
  // still pending for a cancelled one.
  if (purchaseStatus !== 'granted' || !walletSnapshot) throw new Error(`Purchase is ${purchaseStatus}`);
  return walletSnapshot;
}
