export {
  getAppPaymentEnvironment,
  resolveAppDistributionChannel,
  resolveAppPaymentMarket,
} from '../environment';
