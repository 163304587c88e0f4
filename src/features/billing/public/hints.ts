export {
  isInsufficientBalanceBillingCode,
  readBillingFailReasonCode,
  resolveBillingErrorCodeMessage,
  resolveBillingFailReasonMessage,
  resolveBillingWarningMessage,
} from '../hints/billing-messages';
export { hasOtherPrice, type ShownPrice } from '../hints/shown-price';
export { formatVoiceBillingUnit, resolveVoiceBillingUnitLocale } from '../hints/voice-rate';
