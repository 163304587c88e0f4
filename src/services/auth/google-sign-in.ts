/*
 * Sets up the app's Google sign-in from the build settings and exports its functions. An
 * authorization address in the settings replaces the default page and also turns Play Services
 * off.
 */
import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import { googlePlaySignIn } from '@/platform/google-sign-in';
import { newUuid } from '@/platform/ids';
import { createGoogleSignIn } from './create-google-sign-in';

export { GoogleSignInError } from './create-google-sign-in';

const GOOGLES_PAGE = 'https://accounts.google.com/o/oauth2/v2/auth';
const { googleWebClientId, googleIosClientId, googleAuthorizationUrl } = buildSettings;

export const {
  isGoogleSignInConfigured,
  configureGoogleSignIn,
  isGoogleSignInAvailable,
  signInWithGoogle,
  clearGoogleSignInSession,
} = createGoogleSignIn({
  webClientId: googleWebClientId,
  iosClientId: googleIosClientId,
  authorizationEndpoint: resolveServerAddress(googleAuthorizationUrl ?? GOOGLES_PAGE),
  // Google's own sheet doesn't know the accounts of whoever plays Google.
  playSignIn: googleAuthorizationUrl ? null : googlePlaySignIn,
  // Fetched only when the web page is needed. A failed import surfaces in signInOnWebPage as a
  // GoogleSignInError.
  loadOAuthPage: () => import('@/platform/oauth-page'),
  newSecret: newUuid,
});
