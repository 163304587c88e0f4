export {
  formatMasterRating,
  formatOrlavocoinAmount,
  formatProfessionalExperience,
  getAvailabilityStatusLabel,
} from '../formats/master-formats';
export { useVoiceBillingUnit } from '../formats/use-voice-billing-unit';
