export { getUserProfileInitials, translateProfileRelationship } from '../utils/profile-labels';
export {
  getNullableLocationCoordinates,
  getOptionalLocationCoordinates,
  getUserProfileDisplayName,
} from '../utils/user-profile-display';
