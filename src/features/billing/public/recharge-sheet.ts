export { isRechargeRecoveryFailureReason } from '../purchase/purchase-errors';
export { GiftRechargeSheet } from '../recharge/GiftRechargeSheet';
export { NativePaymentMethodSheet } from '../recharge/NativePaymentMethodSheet';
export { RechargePackageSheet } from '../recharge/RechargePackageSheet';
export type { RechargeFailure, RechargeSuccess } from '../recharge/report-recharge';
