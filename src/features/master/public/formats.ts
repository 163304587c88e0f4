export {
  formatMasterRating,
  formatOrlavocoinAmount,
  formatProfessionalExperience,
  getAvailabilityStatusLabel,
  isValidOrlavocoinAmount,
} from '../formats/master-formats';
