import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { newToken } from '../auth/sessions';
import { HOUR_MS } from '../clock';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { RelayRefusal } from './refusal';

export const SDK_APP_ID = 1_400_000_001;
const LIFETIME_MS = 12 * HOUR_MS;

interface Signature {
  personId: string;
  /** In seconds since the epoch. */
  expiresAt: number;
  ended?: 'expired' | 'revoked';
}

const signatures = shelf(() => new Map<string, Signature>());
const signaturesOf = (store: Store, person: Person) =>
  [...store.get(signatures).values()].filter(({ personId }) => personId === person.id);

/** What a route hands out for logging in or joining a call. The app takes a later expiry as the sign of a newer one. */
export function issueUserSig(store: Store, person: Person) {
  const userSig = newToken();
  const afterTheLast = (signaturesOf(store, person).at(-1)?.expiresAt ?? 0) + 1;
  const expiresAt = Math.max(Math.floor((store.clock.now() + LIFETIME_MS) / 1000), afterTheLast);
  store.get(signatures).set(userSig, { personId: person.id, expiresAt });
  return { sdkAppId: SDK_APP_ID, userId: person.id, userSig, expiresAt };
}

/** Whom a signature proves, and until when. Refuses one that is somebody else's, old or revoked. */
export function checkUserSig(store: Store, given: { sdkAppId: number; userId: string; userSig: string }) {
  const signature = store.get(signatures).get(given.userSig);
  const person = personById(store, given.userId);
  if (!person || signature?.personId !== person.id || given.sdkAppId !== SDK_APP_ID) {
    throw new RelayRefusal(RELAY_CODE.sigInvalid, 'The signature is not valid');
  }
  if (signature.ended === 'revoked' || person.disabledAt) {
    throw new RelayRefusal(RELAY_CODE.kicked, 'The signature was revoked');
  }
  const expiresAtMs = signature.expiresAt * 1000;
  if (signature.ended || expiresAtMs <= store.clock.now()) {
    throw new RelayRefusal(RELAY_CODE.sigExpired, 'The signature has expired');
  }
  return { person, expiresAtMs };
}

export function endSignatures(store: Store, person: Person, how: NonNullable<Signature['ended']>) {
  for (const signature of signaturesOf(store, person)) {
    if (signature.ended !== 'revoked') signature.ended = how;
  }
}
