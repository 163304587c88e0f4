/*
 * Opens the wallet's app for an order and turns its answer into one of three: paid, silent or an
 * error. A report hands that on as a hint and leaves the rest to the server. A recharge stops at
 * an error, and otherwise polls the order's status until it is settled or the requests run out.
 * The wallet's word never decides that a recharge was granted: the status comes from the server.
 */
import type {
  CreateNativePaymentOrderResponse,
  NativeClientPayParams,
  NativePaymentOrderStatusResponse,
} from '@orlavo/shared-types/payment';
import { getErrorMessage } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { payWithAlipayAsync, payWithWechatAsync } from '@/platform/wallet-apps';
import { logFailure, logPayment, shorten } from '../log';
import { getNativePaymentOrderStatus } from '../purchase/payments.service';
import { createUserCancelledError } from '../purchase/purchase-errors';

/**
 * With a second between them, six requests span five seconds, plus the time that the answers take.
 */
const MOST_STATUS_REQUESTS = 6;
const BETWEEN_REQUESTS_MS = 1000;
/**
 * Worth asking about again. 'paid' is one of them, because the money has come but the coins may
 * not have. A status that isn't listed here, even an unknown one, ends the polling.
 */
const OPEN_ORDER_STATUSES = ['provider_order_created', 'pending_payment', 'paid'];
const ALIPAY = { paid: '9000', cancelled: '6001', undecided: ['8000', '6004'] };

/** What the wallet's app says. Only the server knows whether the money came. */
type WalletAnswer = 'paid' | 'silent' | Error;

/**
 * A cancelled payment is thrown, so it stops both callers. A failed one is returned as an Error,
 * so that each caller can decide what it means.
 */
async function openWalletApp(
  params: NativeClientPayParams,
  log: (line: string, details: object) => void = () => {},
): Promise<WalletAnswer> {
  if (params.provider !== 'wechat') {
    // The log gets the length of the order string, not the string itself.
    log('[alipay] pay:start', { orderStringLength: params.orderString.length });
    const { resultStatus } = await payWithAlipayAsync(params.orderString);
    log('[alipay] pay:result', { resultStatus });
    if (resultStatus === ALIPAY.cancelled) throw createUserCancelledError('Alipay payment was cancelled');
    if (ALIPAY.undecided.includes(resultStatus)) return 'silent';
    return resultStatus === ALIPAY.paid
      ? 'paid'
      : new Error(`Alipay payment failed with status ${resultStatus}`);
  }

  // `provider` serves to choose the wallet here, and isn't part of the request.
  const { provider: _, ...request } = params;
  log('[wechat] pay:start', {
    appId: shorten(request.appId),
    partnerId: shorten(request.partnerId),
    prepayId: shorten(request.prepayId),
    packageValue: request.packageValue,
    timeStamp: request.timeStamp,
  });
  const answer = await payWithWechatAsync(request);
  if (!answer) {
    log('[wechat] response_timeout', {});
    return 'silent';
  }
  const { status, errCode } = answer;
  log('[wechat] response', { errCode, status });
  if (status === 'cancelled') throw createUserCancelledError('WeChat Pay was cancelled');
  return status === 'success' ? 'paid' : new Error(`WeChat Pay failed with code ${errCode}`);
}

/** Pays a report's order. Its purchase asks the server how that went. */
export async function invokeNativePayment(action: {
  clientPayParams: NativeClientPayParams;
}): Promise<{ status: 'client_success' | 'client_unknown' }> {
  const answer = await openWalletApp(action.clientPayParams);
  // Silence and failure become the same 'client_unknown': the wallet may be wrong about a failure,
  // so the server has the last word.
  return { status: answer === 'paid' ? 'client_success' : 'client_unknown' };
}

/**
 * For the log: leaves out the payment parameters that the wallet is opened with.
 */
export const describeOrder = ({
  clientPayParams: _,
  platform: __,
  ...order
}: CreateNativePaymentOrderResponse) => order;
export const describeStatus = ({ walletSnapshot: _, ...status }: NativePaymentOrderStatusResponse) => status;

// The money may be gone by now, so a request that fails leaves the order pending: it never makes it a failure.
async function followOrder({ orderId, provider }: CreateNativePaymentOrderResponse, signal?: AbortSignal) {
  // What is returned if not one request gets through: still pending, with nothing granted.
  let status: NativePaymentOrderStatusResponse = {
    orderId,
    provider,
    orderStatus: 'pending_payment',
    purchaseStatus: null,
    walletSnapshot: null,
    grantedCoins: 0,
    clientAction: 'none',
  };
  for (let attempt = 1; ; attempt++) {
    logPayment('[native] status:get_start', { attempt, orderId });
    try {
      status = await getNativePaymentOrderStatus(orderId);
      logPayment('[native] status:get_result', { attempt, ...describeStatus(status) });
    } catch (error) {
      // `status` keeps the last answer that came. If 'paid' is followed by a lost answer, the
      // order still counts as paid and is asked for again.
      logFailure('native_order_status')(error);
    }
    // A granted purchase settles it even while the order's own status is still an open one, such
    // as 'paid'.
    const isSettled =
      status.purchaseStatus === 'granted' || !OPEN_ORDER_STATUSES.includes(status.orderStatus);
    // Checked before the wait, so the last answer is returned without another second's delay.
    if (isSettled || attempt === MOST_STATUS_REQUESTS) return status;
    await systemClock.wait(BETWEEN_REQUESTS_MS, signal);
  }
}

/** Pays a recharge order, and gives the last that the server said of it. The signal ends the asking. */
export async function startNativePaymentOrder(
  order: CreateNativePaymentOrderResponse,
  signal?: AbortSignal,
): Promise<NativePaymentOrderStatusResponse> {
  const { orderId, provider } = order;
  const log = (line: string, details: object) => logPayment(`[native]${line}`, { orderId, ...details });
  log(' order:start', describeOrder(order));
  try {
    const answer = await openWalletApp(order.clientPayParams, log);
    // A recharge takes the wallet's failure at its word. Silence goes on to the server, just as
    // 'paid' does.
    if (answer instanceof Error) throw answer;
    // The signal may have been aborted while the wallet was open. This stops before the first
    // status request.
    if (signal?.aborted) throw new Error('Cancelled');
    return await followOrder(order, signal);
  } catch (error) {
    // A cancellation passes through here too. It is logged and thrown on unchanged, so the caller
    // can still tell it from a failure.
    log(' order:error', { message: getErrorMessage(error), name: (error as Error)?.name, provider });
    throw error;
  }
}
