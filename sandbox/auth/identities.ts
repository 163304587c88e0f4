/*
 * Stands in for the sign-in providers with a fixed list of identities and signed tokens that name
 * the chosen one. A token has three parts joined by dots: a header, the claims and a signature
 * over the two before it. Reading recomputes the signature with the key from the store, and only
 * then parses the claims and looks the subject up in the list.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import type { InviteCodeEligibility } from '@orlavo/shared-types/invitation';
import { personByIdentity } from '../people/people';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

/** An account at Google, Apple or WeChat. */
export interface Identity {
  /**
   * Must be unique in IDENTITIES, as reading a token takes the first match. The sign-in pages also
   * use it as an element id.
   */
  subject: string;
  name: string;
  email: string | null;
  /** Whether signing up with it asks for a phone number, and then for an invitation code too. */
  asksForPhone?: InviteCodeEligibility;
}

export const IDENTITIES: Identity[] = [
  { subject: 'lin', name: 'Lin Yue', email: 'lin.yue@example.com' },
  { subject: 'nurul', name: 'Nurul', email: 'nurul@example.com' },
  { subject: 'mei', name: 'Mei', email: 'mei@example.com', asksForPhone: 'eligible' },
  { subject: 'arif', name: 'Arif', email: 'arif@example.com', asksForPhone: 'locked' },
  { subject: 'dao', name: 'Dao', email: 'dao@example.com' },
  { subject: 'somchai', name: 'Somchai', email: 'somchai@example.com' },
];

/** What signing in with this identity leads to. */
export function describeIdentity(
  store: Store,
  provider: SocialPhoneBindingProvider,
  { subject, asksForPhone }: Identity,
): string {
  const person = personByIdentity(store, provider, subject);
  // Asked before the phone number, since a disabled account cannot sign in whatever else it has.
  if (person?.disabledAt) return 'Has a disabled account';
  if (person) return person.phoneNumber ? 'Has an account' : 'Has an account without a phone number';
  if (!asksForPhone) return 'New, not asked for a phone number';
  // For somebody new, "mei" (eligible) mentions the invitation code and "arif" (locked) only the
  // phone number.
  return `New, asked for a phone number${asksForPhone === 'eligible' ? ' and an invitation code' : ''}`;
}

/**
 * Random, so a token signed with another key is refused.
 */
const signingKey = shelf(() => randomBytes(32));
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (store: Store, text: string) =>
  createHmac('sha256', store.get(signingKey)).update(text).digest('base64url');

/** What a provider hands to the app after somebody chose an account there: a signed token with these claims. */
export function issueIdentityToken(
  store: Store,
  provider: SocialPhoneBindingProvider,
  { subject, name, email }: Identity,
  claims: Record<string, string> = {},
): string {
  // The extra claims are spread first, so that they cannot override the issuer, subject, name or
  // email.
  const text = `${encode({ alg: 'HS256' })}.${encode({ ...claims, iss: provider, sub: subject, name, email })}`;
  return `${text}.${sign(store, text)}`;
}

export function readIdentityToken(
  store: Store,
  provider: SocialPhoneBindingProvider,
  token: string,
): Identity {
  // The signature covers everything before the last dot: "a.b.c" is cut into "a.b" and "c".
  const cut = token.lastIndexOf('.');
  const text = token.slice(0, cut);
  const given = Buffer.from(token.slice(cut + 1));
  const expected = Buffer.from(sign(store, text));
  // timingSafeEqual throws when the lengths differ, so they are compared first.
  if (given.length === expected.length && timingSafeEqual(given, expected)) {
    const { iss, sub } = JSON.parse(Buffer.from(text.split('.')[1] ?? '', 'base64url').toString());
    const identity = IDENTITIES.find(({ subject }) => subject === sub);
    // A token issued for one provider is refused at another, even with a good signature.
    if (iss === provider && identity) return identity;
  }
  // A bad signature, the wrong provider and an unknown subject all end here with the same answer,
  // which differs only in its form for WeChat.
  throw provider === 'wechat'
    ? new Refusal(400, 'WECHAT_AUTH_CODE_INVALID', 'WeChat did not accept this code.', {
        status: 'provider_rejected',
      })
    : new Refusal(400, 'PROVIDER_TOKEN_INVALID', 'This sign-in is not valid.');
}
