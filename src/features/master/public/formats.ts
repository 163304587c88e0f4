export {
  formatMasterRating,
  formatOrlavocoinAmount,
  formatProfessionalExperience,
  getAvailabilityStatusLabel,
  isValidOrlavocoinAmount,
} from '../formats/master-formats';
export { useVoiceBillingUnit } from '../formats/use-voice-billing-unit';
