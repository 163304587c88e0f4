/*
 * Runs a coin purchase from a product id to its result. The catalog is read first, and the product
 * found there picks the road: Apple coins, a wallet app or the store. One owner watches the
 * sign-in throughout. A failure is logged, sent to analytics and thrown on to the caller.
 */
import type { PaymentProductSummary } from '@orlavo/shared-types/payment';
import { trackAnalyticsEvent } from '@/core/analytics';
import { getErrorMessage } from '@/core/failure';
import { appInfo } from '@/platform/app-info';
import { logPayment } from '../log';
import { isNativeRechargeProduct } from '../recharge/recharge-options';
import { buyFromApple } from './apple-road';
import { listPaymentProducts } from './payments.service';
import { isPurchaseFlowError, PurchaseFlowError } from './purchase-errors';
import { type PurchaseOwner, watchPurchaseOwner } from './purchase-owner';
import { type PurchaseFlowResult, type PurchaseRequest, type PurchaseRun, track } from './purchase-run';
import { buyInStore } from './store-road';
import { buyWithWalletApp } from './wallet-app-road';

const isAppleCoins = ({ provider, platform, productType, benefitType }: PaymentProductSummary) =>
  provider === 'apple' && platform === 'ios' && productType === 'consumable' && benefitType === 'coins';

async function findProduct(owner: PurchaseOwner, request: PurchaseRequest): Promise<PurchaseRun> {
  const { platform } = appInfo;
  const { storeProductId, provider = null } = request;
  logPayment('[flow] mutation:start', { platform, provider, storeProductId });
  const { products: catalog } = await owner.stage('purchase_not_started', () =>
    listPaymentProducts(platform),
  );
  logPayment(' catalog loaded', {
    platform,
    requestedProvider: provider,
    requestedStoreProductId: storeProductId,
    productIds: catalog.map((product) => product.storeProductId),
  });

  // An id alone doesn't settle the product, since a wallet product and a store product may share
  // it. With a provider only wallet products match, and without one only the others do.
  const product = catalog.find(
    (one) => one.storeProductId === storeProductId && isNativeRechargeProduct(one) === (provider !== null),
  );
  if (!product) {
    logPayment('[flow] catalog:missing_product', { provider, storeProductId });
    throw new PurchaseFlowError('purchase_not_started', new Error('Payment product not found'));
  }
  logPayment(' matched catalog product', {
    storeProductId,
    productType: product.productType,
    provider: product.provider,
    platform: product.platform,
  });
  return { owner, request, product, catalog };
}

async function buy(run: PurchaseRun): Promise<PurchaseFlowResult> {
  const started = track(run, 'purchase_start');
  if (isAppleCoins(run.product)) {
    // The Apple road doesn't wait for this event. It still rejects when the account changes, and
    // without a handler that would be an unhandled rejection.
    started.catch(() => {});
    return buyFromApple(run);
  }
  // Awaited here, so a changed account stops the purchase before either road starts.
  await started;
  return isNativeRechargeProduct(run.product) ? buyWithWalletApp(run) : buyInStore(run);
}

function reportFailure(error: unknown, { storeProductId, provider }: PurchaseRequest, productType?: string) {
  const message = getErrorMessage(error) || 'unknown';
  const code = isPurchaseFlowError(error) ? error.code : undefined;
  logPayment('[flow] mutation:error', { message, name: (error as Error)?.name, provider, storeProductId });
  void trackAnalyticsEvent('purchase_fail', { storeProductId, productType, code, message });
}

/** Buys one package of coins, by the road that its product takes. No stage is tried twice. */
export async function purchaseCoins(input: string | PurchaseRequest): Promise<PurchaseFlowResult> {
  const request = typeof input === 'string' ? { storeProductId: input } : input;
  const owner = watchPurchaseOwner();
  let run: PurchaseRun | undefined;
  try {
    run = await findProduct(owner, request);
    // The await keeps a rejection inside this try. A bare return would skip the catch and end the
    // owner while the purchase was still running.
    return await buy(run);
  } catch (error) {
    // Throws account_changed in place of the first error when the sign-in has changed, so that
    // error is neither logged nor sent under the new account.
    owner.check();
    reportFailure(error, request, run?.product.productType);
    throw error;
  } finally {
    owner.end();
  }
}
