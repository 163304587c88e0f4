export { getUserProfileInitials, translateProfileRelationship } from '../utils/profile-labels';
export {
  getNullableLocationCoordinates,
  getOptionalLocationCoordinates,
  getUserProfileDisplayName,
  getUserProfileLocationDisplayAddress,
} from '../utils/user-profile-display';
