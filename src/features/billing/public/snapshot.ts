export { checkBillingEligibility, refreshBillingSnapshot } from '../services/billing.service';
