export {
  describeBlock,
  formatMasterRating,
  formatProfessionalExperience,
  getAvailabilityStatusLabel,
  isBlockedByMe,
} from '../formats/master-formats';
export { useVoiceBillingUnit } from '../formats/use-voice-billing-unit';
