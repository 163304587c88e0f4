export {
  isPurchaseAwaitingApproval,
  isStoreOutcomeUnknownError,
  isUserCancelledPurchaseError,
} from '../purchase/purchase-errors';
export {
  readReportIapTransactionId,
  recoverFrozenReportNativePurchase,
  startFrozenReportNativePurchase,
} from '../store/report-purchases';
export { fetchNativeProducts, finalizeNativePurchase, mayStillBePaid } from '../store/store-purchases';
export { invokeNativePayment } from '../wallet-apps/native-payment';
export { usePaymentCapabilities } from '../wallet-apps/use-payment-capabilities';
