export {
  bootstrapBilling,
  checkBillingEligibility,
  refreshBillingSnapshot,
} from '../services/billing.service';
