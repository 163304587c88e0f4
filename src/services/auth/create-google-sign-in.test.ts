/*
 * Tries createGoogleSignIn with a fake Play Services SDK and a fake web page, both built by
 * createWorld. The `answerPage` function plays the provider's page: it gets the state and nonce
 * from the opened address and returns the fields of the redirect, or null for a page that was
 * closed. The tests cover the native way, the change to the web page, and the refusal of tokens
 * that don't belong to the attempt.
 */
import { expect, it, vi } from 'vitest';
import { type GooglePlaySignIn, PLAY_SERVICES_NOT_AVAILABLE } from '@/platform/google-sign-in';
import { createGoogleSignIn } from './create-google-sign-in';

/**
 * Only the middle part is real, base64url JSON, because readClaims looks at nothing else.
 */
const tokenWith = (claims: object) =>
  `header.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.sign`;

interface PageRequest {
  state: string;
  nonce: string;
}

function createWorld(
  playSignIn: Partial<GooglePlaySignIn>,
  answerPage: (request: PageRequest) => Record<string, string> | null = () => null,
) {
  const openOAuthPage = vi.fn(async (url: string, path: string) => {
    // Taken from the address itself, so a secret that was not sent would show up as an empty text.
    const { state = '', nonce = '' } = Object.fromEntries(new URL(url).searchParams);
    const answer = answerPage({ state, nonce });
    // The fields follow the "#", where signInOnWebPage looks for them.
    return answer && `orlavo://${path}#${new URLSearchParams(answer)}`;
  });
  let secrets = 0;
  const google = createGoogleSignIn({
    webClientId: 'client',
    iosClientId: null,
    authorizationEndpoint: 'https://google.example/authorize',
    playSignIn: {
      configure: () => {},
      hasPlayServices: async () => true,
      signIn: async () => ({ type: 'success', idToken: 'native' }),
      signOut: async () => {},
      ...playSignIn,
    },
    loadOAuthPage: async () => ({
      getOAuthRedirectUri: (path) => `https://app.example/${path}`,
      openOAuthPage,
    }),
    newSecret: () => {
      // Counting up keeps the two secrets apart: the state gets secret-1 and the nonce secret-2.
      secrets += 1;
      return `secret-${secrets}`;
    },
  });
  return { google, openOAuthPage };
}

/**
 * Only this code leads to the web page. An error with another code would be thrown on to the
 * caller.
 */
const missing = async () => {
  throw Object.assign(new Error('Missing'), { code: PLAY_SERVICES_NOT_AVAILABLE });
};

it('signs in with Play Services where they are', async () => {
  const { google, openOAuthPage } = createWorld({});
  expect(await google.signInWithGoogle()).toBe('native');
  expect(openOAuthPage).not.toHaveBeenCalled();

  const cancelled = createWorld({ signIn: async () => ({ type: 'cancelled' }) });
  expect(await cancelled.google.signInWithGoogle()).toBeNull();
});

it.each([
  ['are missing', { hasPlayServices: async () => false }],
  ['turn out to be missing', { signIn: missing }],
])('signs in on the web page when Play Services %s', async (_, playSignIn) => {
  const answer = ({ state, nonce }: PageRequest) => ({
    state,
    id_token: tokenWith({ nonce, aud: 'client' }),
  });
  const { google } = createWorld(playSignIn, answer);
  expect(await google.signInWithGoogle()).toMatch(/^header/);
  // Without an `answerPage` the page returns null, as when the user closes it.
  expect(await createWorld(playSignIn).google.signInWithGoogle()).toBeNull();
});

// Each row spoils one thing and keeps the rest right, so that one check alone has to refuse it.
// The token "x" has no second part, which leaves an empty text that JSON.parse rejects.
it.each<[string, (request: PageRequest) => Record<string, string>]>([
  [
    'made for another attempt',
    ({ state }) => ({ state, id_token: tokenWith({ nonce: 'x', aud: 'client' }) }),
  ],
  ['made for another app', ({ state, nonce }) => ({ state, id_token: tokenWith({ nonce, aud: 'x' }) })],
  ['that nobody asked for', ({ nonce }) => ({ state: 'x', id_token: tokenWith({ nonce, aud: 'client' }) })],
  ['that is none', ({ state }) => ({ state, id_token: 'x' })],
  ['that is missing', ({ state }) => ({ state, error: 'access_denied' })],
])('refuses a token %s', async (_, answerPage) => {
  const { google } = createWorld({ hasPlayServices: async () => false }, answerPage);
  await expect(google.signInWithGoogle()).rejects.toMatchObject({
    name: 'GoogleSignInError',
    message: 'Missing Google ID token.',
  });
});
