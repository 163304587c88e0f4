export { isPersonalProfileRequiredError } from '../requirement/profile-required-error';
