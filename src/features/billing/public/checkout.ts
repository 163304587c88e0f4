export { CatalogNotice } from '../recharge/CatalogNotice';
export { NativePaymentMethodSheet } from '../recharge/NativePaymentMethodSheet';
export { PackageGrid } from '../recharge/PackageGrid';
export { RechargeButton } from '../recharge/RechargeButton';
export { useRechargeCheckout } from '../recharge/use-recharge-checkout';
