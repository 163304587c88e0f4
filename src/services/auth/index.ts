export { type AppleCredential, isAppleSignInAvailable, signInWithApple } from './apple-sign-in';
export {
  type AuthCallOptions,
  acceptTerms,
  completePendingAuthLogin,
  deactivateAuthAccount,
  fetchAuthProfile,
  fetchLinkedAccounts,
  linkAppleAccount,
  linkGoogleAccount,
  linkPhoneAccount,
  loadPhoneSignInAhead,
  loginWithApple,
  loginWithGoogle,
  logoutAuthSession,
  type PhoneVerificationOptions,
  refreshAuthSession,
  sendPhoneOtp,
  updateAuthProfile,
  verifyPhoneOtp,
} from './auth.service';
export {
  type AuthFlow,
  bindPendingAuthFlow,
  ensureAuthFlow,
  finishAuthFlow,
  getCurrentAuthFlowId,
  startAuthFlow,
} from './auth-flow';
export type { AuthGeneration } from './create-auth-generations';
export { getAuthDeviceContext } from './device-context';
export { captureAuthGeneration } from './generation';
export {
  clearGoogleSignInSession,
  configureGoogleSignIn,
  GoogleSignInError,
  isGoogleSignInAvailable,
  isGoogleSignInConfigured,
  signInWithGoogle,
} from './google-sign-in';
export { onceTokenSettled } from './once-token-settled';
export { refreshCurrentAuthSession, syncCurrentAuthDeviceContext, tokenSettled } from './session-refresh';
