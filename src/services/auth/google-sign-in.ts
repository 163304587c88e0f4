import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import { googlePlaySignIn } from '@/platform/google-sign-in';
import { newUuid } from '@/platform/ids';
import { createGoogleSignIn } from './create-google-sign-in';

export { GoogleSignInError } from './create-google-sign-in';

export const {
  isGoogleSignInConfigured,
  configureGoogleSignIn,
  isGoogleSignInAvailable,
  signInWithGoogle,
  clearGoogleSignInSession,
} = createGoogleSignIn({
  webClientId: buildSettings.googleWebClientId,
  iosClientId: buildSettings.googleIosClientId,
  authorizationEndpoint: resolveServerAddress(buildSettings.googleAuthorizationUrl),
  playSignIn: googlePlaySignIn,
  loadOAuthPage: () => import('@/platform/oauth-page'),
  newSecret: newUuid,
});
