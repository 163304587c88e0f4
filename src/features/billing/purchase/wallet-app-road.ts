/*
 * Pays through a wallet app: has the server create an order, hands it to the app and reports the
 * status that comes back. Nothing is ordered until the channel is known to be open and a provider
 * is named.
 */
import { getRechargeProductAvailability } from '../catalog/availability';
import { logPayment } from '../log';
import { describeOrder, describeStatus, startNativePaymentOrder } from '../wallet-apps/native-payment';
import { createNativePaymentOrder } from './payments.service';
import { PurchaseFlowError } from './purchase-errors';
import { announceSuccess, type PurchaseFlowResult, type PurchaseRun, trackPending } from './purchase-run';

/**
 * Returns the error and leaves the throw to the caller, so TypeScript sees the branch end and
 * knows that the provider is set afterwards.
 */
function blocked(reason: string, message: string): PurchaseFlowError {
  logPayment('[native] branch:blocked', { reason });
  return new PurchaseFlowError('purchase_not_started', new Error(message));
}

/** The server makes an order, and Alipay or WeChat Pay takes the money. */
export async function buyWithWalletApp(run: PurchaseRun): Promise<PurchaseFlowResult> {
  const { owner } = run;
  const { provider, storeProductId } = run.request;
  const nativeChannelAvailable = getRechargeProductAvailability().allowChinaNativeProducts;
  logPayment('[native] branch:entered', { nativeChannelAvailable, provider, storeProductId });
  if (!nativeChannelAvailable)
    throw blocked('channel_unavailable', 'Native payment is not available in this distribution channel');
  if (!provider) throw blocked('missing_provider', 'Native payment provider is required');

  logPayment('[native] create_order:start', { provider, storeProductId });
  // A failure here counts as purchase_not_started, since there is no order yet that could be paid.
  const order = await owner.stage('purchase_not_started', () =>
    createNativePaymentOrder({ provider, platform: 'android', storeProductId }),
  );
  logPayment('[native] create_order:result', describeOrder(order));

  logPayment('[native] start_order:start', { orderId: order.orderId, provider });
  // From here on a failure is store_purchase_failed, because an order exists and payment may have
  // begun.
  const status = await owner.stage('store_purchase_failed', () =>
    startNativePaymentOrder(order, owner.signal),
  );
  logPayment('[native] start_order:result', describeStatus(status));

  // Anything but a grant is tracked as pending and still returned, not thrown.
  if (status.purchaseStatus === 'granted') await announceSuccess(run);
  else await trackPending(run, status.purchaseStatus);
  return status;
}
