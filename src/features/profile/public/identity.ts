export { useMeIdentityStore } from '../me/me-identity.store';
