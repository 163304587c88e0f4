export {
  isInsufficientBalanceBillingCode,
  readBillingFailReasonCode,
  resolveBillingErrorCodeMessage,
  resolveBillingFailReasonMessage,
  resolveBillingWarningMessage,
} from '../hints/billing-messages';
export { formatVoiceBillingUnit, resolveVoiceBillingUnitLocale } from '../hints/voice-rate';
