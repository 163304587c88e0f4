export { isPersonalProfileRequiredError } from '../services/profile-required-error';
