export { type ProfileSnapshot, toTemporaryUserProfile } from '../temporary-profile';
