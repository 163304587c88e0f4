/*
 * Issues the tokens with which a person joins one channel, and later tells whom a token proves.
 * Issuing also admits the person to the channel under the given number. A token isn't used up by a
 * check: it holds until it expires or is revoked.
 */
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { newToken } from '../auth/sessions';
import { HOUR_MS } from '../clock';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { admit } from './channels';
import { RelayRefusal } from './refusal';

const LIFETIME_MS = 12 * HOUR_MS;

const tokens = shelf(() => new Map<string, { person: Person; channel: string; expiresAtMs: number }>());

/** Admits a person under a number, and gives them what they join with. It needs no login. */
export function issueRtcToken(store: Store, person: Person, channel: string, uid: number) {
  const rtcToken = newToken();
  const expiresAtMs = store.clock.now() + LIFETIME_MS;
  store.get(tokens).set(rtcToken, { person, channel, expiresAtMs });
  admit(store, channel, person.id, { uid });
  return { rtcToken, expiresAtMs };
}

export function personWithRtcToken(store: Store, channel: string, rtcToken: string): Person {
  const token = store.get(tokens).get(rtcToken);
  // An unknown token has no channel either, so it gets the same refusal as one for another
  // channel.
  if (token?.channel !== channel) throw new RelayRefusal(RELAY_CODE.sigInvalid, 'The token is not valid');
  // The last moment is exclusive: at exactly `expiresAtMs` the token has expired.
  if (token.expiresAtMs <= store.clock.now())
    throw new RelayRefusal(RELAY_CODE.sigExpired, 'The token has expired');
  return token.person;
}

export function revokeRtcTokens(store: Store, person: Person) {
  // Matches by the person object itself and not by id. Deleting from a Map while iterating over it
  // is well defined.
  for (const [rtcToken, token] of store.get(tokens))
    if (token.person === person) store.get(tokens).delete(rtcToken);
}
