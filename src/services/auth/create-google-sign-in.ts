import { type GooglePlaySignIn, PLAY_SERVICES_NOT_AVAILABLE } from '@/platform/google-sign-in';
import { GOOGLE_REDIRECT_PATH } from './redirect-paths';

export class GoogleSignInError extends Error {
  override name = 'GoogleSignInError';
}

interface OAuthPage {
  getOAuthRedirectUri(path: string): string;
  openOAuthPage(url: string, path: string): Promise<string | null>;
}

interface GoogleSignInSetup {
  webClientId: string | null;
  iosClientId: string | null;
  authorizationEndpoint: string;
  // Without it, everybody signs in on the web page.
  playSignIn: GooglePlaySignIn | null;
  loadOAuthPage(): Promise<OAuthPage>;
  newSecret(): string;
}

// Obtains a Google ID token, from Google Play Services where they are there, else from Google's web page.
export function createGoogleSignIn({
  webClientId,
  iosClientId,
  authorizationEndpoint,
  playSignIn,
  loadOAuthPage,
  newSecret,
}: GoogleSignInSetup) {
  const isGoogleSignInConfigured = () => webClientId !== null;

  function configureGoogleSignIn(): boolean {
    if (webClientId === null) return false;
    playSignIn?.configure({ webClientId, iosClientId });
    return true;
  }

  const hasPlayServices = async () =>
    playSignIn !== null && unlessPlayServicesMissing(playSignIn.hasPlayServices(), false);

  async function isGoogleSignInAvailable(): Promise<boolean> {
    if (!isGoogleSignInConfigured()) return false;
    if (await hasPlayServices()) return true;
    const { getOAuthRedirectUri } = await loadOAuthPage();
    return getOAuthRedirectUri(GOOGLE_REDIRECT_PATH) !== '';
  }

  // Answers null when the user cancels.
  async function signInWithGoogle(): Promise<string | null> {
    // Account linking comes here without the login page, which configures the SDK otherwise.
    if (!configureGoogleSignIn()) {
      throw new GoogleSignInError('Google sign-in is unavailable in this app build.');
    }
    if (!playSignIn || !(await hasPlayServices())) return signInOnWebPage();
    const result = await unlessPlayServicesMissing(playSignIn.signIn(), null);
    if (result === null) return signInOnWebPage();
    return result.type === 'cancelled' ? null : requireIdToken(result.idToken);
  }

  async function signInOnWebPage(): Promise<string | null> {
    const { getOAuthRedirectUri, openOAuthPage } = await loadOAuthPage().catch(() => {
      throw new GoogleSignInError(
        'Google browser sign-in is unavailable in this app build. Please update the app.',
      );
    });
    const state = newSecret();
    const nonce = newSecret();
    const request = new URLSearchParams({
      client_id: webClientId ?? '',
      redirect_uri: getOAuthRedirectUri(GOOGLE_REDIRECT_PATH),
      response_type: 'id_token',
      scope: 'openid profile email',
      state,
      nonce,
    });
    const returned = await openOAuthPage(`${authorizationEndpoint}?${request}`, GOOGLE_REDIRECT_PATH);
    if (returned === null) return null;
    const answer = new URLSearchParams(returned.slice(returned.indexOf('#') + 1));
    const idToken = answer.get('state') === state ? answer.get('id_token') : null;
    // Any page can open the redirect address: a token counts only when it was made for this very attempt.
    const claims = idToken ? readClaims(idToken) : null;
    return requireIdToken(claims?.nonce === nonce && claims.aud === webClientId ? idToken : null);
  }

  return {
    isGoogleSignInConfigured,
    configureGoogleSignIn,
    isGoogleSignInAvailable,
    signInWithGoogle,
    // The next one to sign in is asked which account it shall be, also after a start that showed no login page.
    async clearGoogleSignInSession() {
      if (configureGoogleSignIn()) await playSignIn?.signOut();
    },
  };
}

async function unlessPlayServicesMissing<T, F>(answer: Promise<T>, fallback: F): Promise<T | F> {
  try {
    return await answer;
  } catch (error) {
    if ((error as { code?: unknown }).code === PLAY_SERVICES_NOT_AVAILABLE) return fallback;
    throw error;
  }
}

function requireIdToken(idToken: string | null): string {
  if (!idToken) throw new GoogleSignInError('Missing Google ID token.');
  return idToken;
}

// The signature is the server's to check.
function readClaims(idToken: string): { nonce?: unknown; aud?: unknown } | null {
  try {
    const payload = idToken.split('.')[1] ?? '';
    return JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
  } catch {
    return null;
  }
}
