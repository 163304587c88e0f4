export {
  IDENTITY_VERIFICATION_QUERY_KEY,
  useIdentityVerification,
  useSubmitIdentityVerification,
} from '../identity/use-identity-verification';
export {
  getIdentityVerification,
  submitIdentityVerification,
} from '../services/identity-verification.service';
