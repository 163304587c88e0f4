/*
 * Signs somebody in, in one step or two. `signIn` opens a session at once for a person who already
 * has an `id`. An arrival without one is set aside in `waitingForTerms` under a fresh token, and
 * the caller gets that token instead of a session. `completeSignIn` trades the token for a person
 * through `welcome`, records the accepted terms and opens the first session. Both paths build
 * their session answer with `sessionOf`, so the user looks the same in either.
 */
import { type Arrival, newToken, openSession, type Person, welcome } from './people';
import { Refusal } from './refusal';
import { type Store, shelf } from './store';

/**
 * Arrivals by their pending token. In this module `signIn` adds entries and `completeSignIn` alone
 * takes them out, so an arrival whose terms are not accepted stays here.
 */
const waitingForTerms = shelf(() => new Map<string, Arrival>());

/**
 * Absent fields become null because JSON drops undefined ones, and the client would then miss the
 * key. `emailVerified` follows from there being an email; no separate flag is consulted.
 */
const shownTo = (person: Arrival) => ({
  email: person.email ?? null,
  phoneNumber: person.phoneNumber ?? null,
  name: person.name,
  avatarUrl: person.avatarUrl ?? null,
  provider: person.provider,
  emailVerified: Boolean(person.email),
});

/**
 * Lists its fields one by one, so whatever else a person holds stays out of the answer. A new
 * field reaches the client only once it is added here or in `shownTo`.
 */
export const userOf = (person: Person) => ({
  ...shownTo(person),
  id: person.id,
  userIdDisplay: person.userIdDisplay,
  termSignedVer: person.termSignedVer,
  termSignedAt: person.termSignedAt,
});

/**
 * `expiresIn` is a fixed text in the answer, not worked out from the tokens. Changing it changes
 * what the client is told, not how long a session lasts.
 */
export const sessionOf = (person: Person, tokens: { accessToken: string; refreshToken: string }) => ({
  accessToken: tokens.accessToken,
  refreshToken: tokens.refreshToken,
  tokenType: 'Bearer' as const,
  expiresIn: '1h',
  user: userOf(person),
});

/** Signs a known person in. Somebody new accepts the terms first, and joins with that. */
export function signIn(store: Store, arrival: Person | Arrival, deviceId: string) {
  // Tests that the key is there, not its value: an arrival object with `id: undefined` would be
  // taken for a known person.
  if ('id' in arrival) {
    return {
      ...sessionOf(arrival, openSession(store, arrival, deviceId)),
      onboardingEntry: 'home' as const,
    };
  }
  // Nobody has joined yet at this point. The token is the one link between this answer and the
  // later request, and the device is not kept with it, so `completeSignIn` takes a `deviceId` of
  // its own.
  const pendingAuthToken = newToken();
  store.get(waitingForTerms).set(pendingAuthToken, arrival);
  return { pendingAuthToken, user: shownTo(arrival) };
}

/**
 * Changes the person in place and returns nothing, so answers built earlier with `userOf` keep the
 * old values.
 */
export function acceptTerms(person: Person, version: number) {
  person.termSignedVer = version;
  person.termSignedAt = new Date().toISOString();
}

export function completeSignIn(store: Store, pendingAuthToken: string, version: number, deviceId: string) {
  const arrival = store.get(waitingForTerms).get(pendingAuthToken);
  if (!arrival) throw new Refusal(401, 'PENDING_TOKEN_INVALID', 'Please sign in again.');
  // Removed before anything else happens, so a token works once: a second request with it gets the
  // 401 above. Should `welcome` throw, the arrival is gone too and the sign-in starts over.
  store.get(waitingForTerms).delete(pendingAuthToken);
  const person = welcome(store, arrival);
  // Has to come before `sessionOf`, which copies `termSignedVer` and `termSignedAt` into the
  // answer.
  acceptTerms(person, version);
  return {
    ...sessionOf(person, openSession(store, person, deviceId)),
    onboardingEntry: 'new_user_onboarding' as const,
  };
}
