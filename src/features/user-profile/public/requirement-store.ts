export { useProfileRequirementStore } from '../requirement/profile-requirement.store';
