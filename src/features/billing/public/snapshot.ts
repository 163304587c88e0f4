export { refreshBillingSnapshot } from '../services/billing.service';
