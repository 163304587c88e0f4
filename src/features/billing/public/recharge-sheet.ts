export { RechargePackageSheet } from '../recharge/RechargePackageSheet';
