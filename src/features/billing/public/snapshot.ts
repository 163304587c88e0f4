export { checkBillingEligibility, refreshBillingSnapshot } from '../balance/billing.service';
