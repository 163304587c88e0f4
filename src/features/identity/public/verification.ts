export {
  getIdentityVerification,
  submitIdentityVerification,
} from '../verification/identity-verification.service';
export {
  IDENTITY_VERIFICATION_QUERY_KEY,
  useIdentityVerification,
  useSubmitIdentityVerification,
} from '../verification/use-identity-verification';
