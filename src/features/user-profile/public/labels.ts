export { formatBirthDate } from '../labels/format-birth-date';
export { getUserProfileInitials, translateProfileRelationship } from '../labels/profile-labels';
export {
  getNullableLocationCoordinates,
  getOptionalLocationCoordinates,
  getUserProfileDisplayName,
} from '../labels/user-profile-display';
