export {
  IDENTITY_VERIFICATION_QUERY_KEY,
  useIdentityVerification,
} from '../verification/use-identity-verification';
