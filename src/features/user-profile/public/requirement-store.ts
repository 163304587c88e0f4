export { useProfileRequirementStore } from '../store/profile-requirement.store';
