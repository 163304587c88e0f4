export {
  type BillingMessageRequest,
  isInsufficientBalanceBillingCode,
  readBillingFailReasonCode,
  resolveBillingErrorCodeMessage,
  resolveBillingFailReasonMessage,
  resolveBillingWarningMessage,
} from '../hints/billing-messages';
export {
  formatVoiceBillingRate,
  formatVoiceBillingUnit,
  resolveVoiceBillingUnitLocale,
} from '../hints/voice-rate';
