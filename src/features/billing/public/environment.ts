export { getAppPaymentEnvironment, resolveAppDistributionChannel } from '../environment';
