export type { StorePurchase } from '@/platform/store-purchase';
export { getRechargeProductAvailability } from '../catalog/availability';
export { PAYMENT_PRODUCTS_QUERY_KEY, PAYMENT_PURCHASE_HISTORY_QUERY_KEY } from '../catalog/query-keys';
export { usePaymentProducts } from '../catalog/use-payment-products';
export { usePaymentPurchaseHistory } from '../catalog/use-payment-purchase-history';
export { isChinaAndroidDeviceRegion } from '../environment';
export { logPayment } from '../log';
export {
  getPurchaseErrorCause,
  getRechargeFailureReason,
  isGooglePlayProductQueryInternalError,
  isGooglePlaySkuNotFoundError,
  isPurchaseFlowError,
  isUserCancelledPurchaseError,
  PurchaseFlowError,
} from '../purchase/purchase-errors';
export type { PurchaseFlowResult } from '../purchase/purchase-run';
export { useMyEntitlements, usePurchaseFlow } from '../purchase/use-purchase-flow';
export {
  buildRechargePackageOptions,
  chunkRechargePackageRows,
  extractCatalogPriceLabel,
  getNativeProviderCaption,
  getNativeProviderLabel,
  getNativeProviderOptions,
  isNativeRechargeProduct,
  RECHARGE_PACKAGE_COLUMN_COUNT,
  type RechargePackageOption,
  resolveActiveNativeProvider,
} from '../recharge/recharge-options';
export { showRechargeFailureToast } from '../recharge/recharge-toasts';
export {
  type RechargePackagesController,
  type RechargeSubmitResult,
  useRechargePackagesController,
} from '../recharge/use-recharge-packages-controller';
export {
  getAppleIapConsumptionConsent,
  listPurchaseHistory,
  requestAppleIapRecheck,
  setAppleIapConsumptionConsent,
} from '../services/payments.service';
export { recoverUnfinishedAppleIapPurchases, shouldAttemptAppleIapRecovery } from '../store/apple-recovery';
export {
  readJwsTransactionId,
  readNativePurchaseIdentity,
  toStorePurchasePayload,
} from '../store/purchase-evidence';
export {
  readReportIapTransactionId,
  recoverFrozenReportNativePurchase,
  startFrozenReportNativePurchase,
} from '../store/report-purchases';
export {
  fetchNativeProducts,
  finalizeNativePurchase,
  findAvailableNativePurchase,
  listAvailableNativePurchases,
  startNativePurchase,
} from '../store/store-purchases';
export { invokeNativePayment } from '../wallet-apps/native-payment';
export { usePaymentCapabilities } from '../wallet-apps/use-payment-capabilities';
