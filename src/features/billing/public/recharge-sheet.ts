export { isRechargeRecoveryFailureReason } from '../purchase/purchase-errors';
export { GiftRechargeSheet } from '../recharge/GiftRechargeSheet';
export { RechargePackageSheet } from '../recharge/RechargePackageSheet';
export type { RechargeSuccess } from '../recharge/report-recharge';
