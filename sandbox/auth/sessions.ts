/*
 * Keeps the sessions of a store and decides which tokens still count. Signing in leads to
 * openSession, directly for a known person and through a pending token and the terms for a new
 * one. From then on, calls by access token and renewals both go through find, which refuses
 * unknown, disabled and replaced ones in the same way. Sessions are changed in place, and
 * accessEnded tells listeners when a device is replaced or an account disabled.
 */
import { randomBytes } from 'node:crypto';
import { type AuthSession, CURRENT_TERMS_VERSION, type PendingAuth } from '@orlavo/shared-types/auth';
import { onboardingOf } from '../onboarding/onboarding';
import { join, type Newcomer, personById, personOf } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { topic } from '../topic';

interface Session {
  personId: string;
  deviceId: string;
  accessToken: string;
  refreshToken: string;
  /**
   * While "expired", the access tokens are refused but a renewal opens the session again;
   * "replaced" refuses both kinds of token.
   */
  state: 'open' | 'expired' | 'replaced';
  /**
   * Access tokens from before a renewal, which hold as long as the session is open.
   */
  earlierAccessTokens?: string[];
  /**
   * The token that the latest renewal was asked with. It still counts, in case the answer got
   * lost.
   */
  lastRefreshToken?: string;
  pushToken?: string | null;
}

/**
 * A set keeps the order of insertion, and pushTokenOf relies on it to find the newest session.
 */
const sessions = shelf(() => new Set<Session>());
/**
 * Entries stay after use, which is what lets completeSignIn be repeated.
 */
const waitingForTerms = shelf(() => new Map<string, Newcomer>());

/** This person's device was replaced, or their account disabled. */
export const accessEnded = topic<Person>();

/**
 * 24 bytes make 32 characters, without padding and fit for a web address.
 */
export const newToken = () => randomBytes(24).toString('base64url');

export const pendingUserOf = (person: Newcomer | Person): PendingAuth['user'] => ({
  email: person.email ?? null,
  phoneNumber: person.phoneNumber ?? null,
  name: person.name,
  avatarUrl: 'avatarUrl' in person ? person.avatarUrl : null,
  provider: person.provider,
  emailVerified: Boolean(person.email),
});

export const userOf = (person: Person): AuthSession['user'] => ({
  ...pendingUserOf(person),
  id: person.id,
  userIdDisplay: person.userIdDisplay,
  termSignedVer: person.termSignedVer,
  termSignedAt: person.termSignedAt,
});

const answerFor = (person: Person, { accessToken, refreshToken }: Session): AuthSession => ({
  accessToken,
  refreshToken,
  tokenType: 'Bearer',
  expiresIn: '1h',
  user: userOf(person),
});

/** Signs a known person in. Somebody new accepts the terms first, and joins with that. */
export function signIn(store: Store, who: Person | Newcomer, deviceId: string): AuthSession | PendingAuth {
  // Only a person who has joined has an id; that tells the two types apart.
  if ('id' in who) return openSession(store, who, deviceId);
  const pendingAuthToken = newToken();
  store.get(waitingForTerms).set(pendingAuthToken, who);
  return { pendingAuthToken, user: pendingUserOf(who) };
}

/** May be repeated: whoever has joined with this login in the meantime is signed in. */
export function completeSignIn(store: Store, pendingAuthToken: string, deviceId: string): AuthSession {
  const newcomer = store.get(waitingForTerms).get(pendingAuthToken);
  if (!newcomer) throw new Refusal(400, 'PENDING_TOKEN_INVALID', 'Please sign in again.');
  // Looks for the person first, so that a repeated call does not join them a second time.
  const person = personOf(store, newcomer) ?? join(store, newcomer);
  acceptTerms(store, person);
  return openSession(store, person, deviceId);
}

export function acceptTerms(store: Store, person: Person) {
  person.termSignedVer = CURRENT_TERMS_VERSION;
  person.termSignedAt = store.clock.iso();
}

/** A person has one device at a time: the one before learns that it was replaced. */
export function openSession(store: Store, person: Person, deviceId: string): AuthSession {
  // Comes first, so that a refused sign-in leaves the person's other sessions as they are.
  refuseDisabled(person);
  // Sessions on the same device are left alone, so signing in there again does not count as a
  // replacement.
  const others = [...store.get(sessions)].filter(
    (one) => one.personId === person.id && one.deviceId !== deviceId && one.state !== 'replaced',
  );
  for (const other of others) other.state = 'replaced';
  // Emitted once, however many sessions were replaced, and not at all when there were none.
  if (others.length > 0) accessEnded.emit(store, person);
  const session: Session = {
    personId: person.id,
    deviceId,
    accessToken: newToken(),
    refreshToken: newToken(),
    state: 'open',
  };
  store.get(sessions).add(session);
  const isNew = onboardingOf(store, person).stage === 'interest_selection';
  return { ...answerFor(person, session), onboardingEntry: isNew ? 'new_user_onboarding' : 'home' };
}

const isRenewedBy = (token: string) => (session: Session) =>
  session.refreshToken === token || session.lastRefreshToken === token;

/**
 * Turns both tokens over. An access token holds until it expires, and a refresh token until its successor is used:
 * the app renews at every start, and an answer that was lost on the way must not sign anybody out.
 */
export function renewSession(store: Store, refreshToken: string, pushToken?: string | null): AuthSession {
  const { person, session } = find(store, isRenewedBy(refreshToken), 'REFRESH_TOKEN_INVALID');
  const isOpen = session.state === 'open';
  session.pushToken = pushToken;
  // The app has sent the token before the current one, so it missed the last answer and gets the
  // current pair again. With R1 turned into R2, sending R1 returns R2 once more; sending R2 makes
  // R3, and from then on R1 fits nothing.
  if (isOpen && session.refreshToken !== refreshToken) return answerFor(person, session);
  // An open session keeps its old access tokens valid. After an expiry they are dropped, as
  // opening the session again would otherwise revive them.
  session.earlierAccessTokens = isOpen ? [...(session.earlierAccessTokens ?? []), session.accessToken] : [];
  session.lastRefreshToken = refreshToken;
  Object.assign(session, { state: 'open', accessToken: newToken(), refreshToken: newToken() });
  return answerFor(person, session);
}

export function closeSession(store: Store, refreshToken: string) {
  const open = store.get(sessions);
  // Takes the previous refresh token too, so an app that missed a renewal can still log out.
  // Deleting from a set while looping over it is allowed.
  for (const session of open) if (isRenewedBy(refreshToken)(session)) open.delete(session);
}

/** Of the device on which this person is signed in. */
export const pushTokenOf = (store: Store, personId: string) =>
  [...store.get(sessions)].findLast((one) => one.personId === personId && one.state !== 'replaced')
    ?.pushToken;

export function markSessions(store: Store, person: Person, state: Session['state']) {
  for (const session of store.get(sessions)) if (session.personId === person.id) session.state = state;
  // Tells listeners even if the person had no session; an expiry is silent, as the app can renew.
  if (state === 'replaced') accessEnded.emit(store, person);
}

/** Gives back when it happened. */
export function disableAccount(store: Store, person: Person): string {
  const disabledAt = store.clock.iso();
  // The sessions keep their state. They are refused through this field, so clearing it makes their
  // tokens work again.
  person.disabledAt = disabledAt;
  accessEnded.emit(store, person);
  return disabledAt;
}

/** Who holds this access token. */
export function personWithToken(store: Store, accessToken: string | undefined): Person {
  const { person, session } = find(
    store,
    (one) => [one.accessToken, ...(one.earlierAccessTokens ?? [])].includes(accessToken ?? ''),
    'ACCESS_TOKEN_INVALID',
  );
  // Only open and expired sessions get this far, since find has refused the rest.
  if (session.state === 'expired') throw new Refusal(401, 'ACCESS_TOKEN_EXPIRED', 'The access token is old.');
  return person;
}

/**
 * Lets expired sessions through, because a renewal has to reach them; whoever must refuse them
 * checks the state afterwards.
 */
function find(store: Store, matches: (session: Session) => boolean, otherwise: string) {
  const session = [...store.get(sessions)].find(matches);
  const person = session && personById(store, session.personId);
  // Covers both a token without a session and a session whose person is not found.
  if (!person) throw new Refusal(401, otherwise, 'Please sign in.');
  // Asked before the replacement, so a disabled person on a replaced device hears about the
  // account.
  refuseDisabled(person);
  if (session.state === 'replaced') {
    throw new Refusal(401, 'DEVICE_SESSION_REPLACED', 'You have signed in on another device.');
  }
  return { person, session };
}

export function refuseDisabled(person: Person) {
  if (person.disabledAt) throw new Refusal(401, 'ACCOUNT_DISABLED', 'This account is disabled.');
}
