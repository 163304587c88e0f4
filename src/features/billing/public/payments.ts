export { usePaymentPurchaseHistory } from '../catalog/use-payment-purchase-history';
export { logPayment } from '../log';
export {
  getAppleIapConsumptionConsent,
  requestAppleIapRecheck,
  setAppleIapConsumptionConsent,
} from '../purchase/payments.service';
export { showRechargeFailureToast } from '../recharge/recharge-toasts';
export {
  type RechargePackagesController,
  type RechargeSubmitResult,
  useRechargePackagesController,
} from '../recharge/use-recharge-packages-controller';
