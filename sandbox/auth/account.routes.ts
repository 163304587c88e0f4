/*
 * Serves the signed-in person's own account: reading and changing the profile, listing and adding
 * ways to sign in, and deactivating. Handlers get their person from signedIn and change that
 * object in place, so an answer built from it afterwards already shows the change. Linking asks
 * for proof before it looks for an owner: a provider's token for Google and Apple, a texted code
 * for a phone number. The linking routes answer with the same list that the plain query gives.
 */
import {
  authProfileResponseSchema,
  deactivateAccountResponseSchema,
  linkAppleAccountRequestSchema,
  linkedAccountsQuerySchema,
  linkedAccountsResponseSchema,
  linkGoogleAccountRequestSchema,
  type SocialPhoneBindingProvider,
  updateAuthProfileRequestSchema,
} from '@orlavo/shared-types/auth';
import { linkPhoneAccountRequestSchema } from '@orlavo/shared-types/auth-phone';
import { userMeResponseSchema } from '@orlavo/shared-types/profile';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { followStatsOf } from '../follows/follows';
import { checkPictures } from '../media';
import { personByIdentity, personByPhone, phoneTaken } from '../people/people';
import type { Person } from '../people/person';
import { changeOwnProfile } from '../profiles/profiles';
import { Refusal } from '../refusal';
import { readIdentityToken } from './identities';
import { checkCode } from './phone-codes';
import { disableAccount, userOf } from './sessions';

export default function account({ api, store, signedIn }: Sandbox) {
  api.get('/auth/profile', (c) => reply(c, authProfileResponseSchema, { user: userOf(signedIn(c)) }));

  api.patch('/auth/profile', async (c) => {
    const person = signedIn(c);
    const changes = await read(c, updateAuthProfileRequestSchema);
    // Comes before the assignment, so that a picture refused here leaves the profile untouched.
    checkPictures(changes.avatarUrl);
    // Copies just the keys that the parsed request holds; a field left out keeps its value.
    Object.assign(person, changes);
    changeOwnProfile(store, person);
    return reply(c, authProfileResponseSchema, { user: userOf(person) });
  });

  api.get('/users/me', (c) => {
    const { avatarUrl, ...person } = signedIn(c);
    const stats = { ...followStatsOf(store, person.id), favoriteCount: 0 };
    return reply(c, userMeResponseSchema, { user: { ...person, avatarUrl, tags: [], stats } });
  });

  api.get('/auth/linked-accounts', (c) => {
    readQuery(c, linkedAccountsQuerySchema);
    return linkedAccounts(c, signedIn(c));
  });

  api.post('/auth/account/link-google', async (c) => {
    const person = signedIn(c);
    const { idToken } = await read(c, linkGoogleAccountRequestSchema);
    link(person, 'google', idToken);
    return linkedAccounts(c, person);
  });

  api.post('/auth/account/link-apple', async (c) => {
    const person = signedIn(c);
    const { identityToken } = await read(c, linkAppleAccountRequestSchema);
    link(person, 'apple', identityToken);
    return linkedAccounts(c, person);
  });

  api.post('/auth/account/link-phone', async (c) => {
    const person = signedIn(c);
    const { phoneNumber, otpCode } = await read(c, linkPhoneAccountRequestSchema);
    // The code is checked before the owner is looked up, so a wrong code does not tell whether the
    // number belongs to somebody.
    checkCode(store, c, phoneNumber, otpCode);
    const owner = personByPhone(store, phoneNumber);
    if (owner && owner !== person) throw phoneTaken();
    // By now the number is nobody's or this person's own. Somebody with number A who proves a free
    // number B is refused, while proving A again passes and changes nothing.
    if (person.phoneNumber && owner !== person) throw alreadyLinked();
    person.phoneNumber = phoneNumber;
    return linkedAccounts(c, person);
  });

  api.post('/auth/account/deactivate', (c) => {
    const person = signedIn(c);
    // The person and their sessions stay in the store. The disabledAt set here is what makes later
    // calls with the old tokens fail.
    const disabledAt = disableAccount(store, person);
    // Whoever has deleted an account may join again.
    Object.assign(person, { phoneNumber: null, email: null, linked: {} });
    return reply(c, deactivateAccountResponseSchema, { accountState: 'disabled', disabledAt });
  });

  // Reads the token first, which throws for a bad one, and writes to the person only after both
  // conflicts are ruled out.
  function link(person: Person, provider: SocialPhoneBindingProvider, token: string) {
    const { subject, email } = readIdentityToken(store, provider, token);
    const owner = personByIdentity(store, provider, subject);
    if (owner && owner !== person) {
      throw new Refusal(409, 'SOCIAL_IDENTITY_LINK_CONFLICT', 'This account is linked to somebody else.');
    }
    // A person linked to "lin" who brings a token for an unowned "mei" is refused. Bringing "lin"
    // again passes, because the owner is the person, and stores the same identity anew.
    if (person.linked[provider] && owner !== person) throw alreadyLinked();
    person.linked[provider] = { subject, email };
  }
}

const alreadyLinked = () =>
  new Refusal(409, 'ACCOUNT_ALREADY_LINKED', 'Another one is linked to your account already.');

/**
 * A missing email gives null just as a missing link does, so isLinked is what tells the two apart.
 */
function linkedAccounts(c: Context, { phoneNumber, linked: { google, apple, wechat } }: Person) {
  return reply(c, linkedAccountsResponseSchema, {
    phone: phoneNumber ? { isLinked: true, phoneNumber } : { isLinked: false, phoneNumber: null },
    google: { isLinked: Boolean(google), providerEmail: google?.email ?? null },
    apple: { isLinked: Boolean(apple), providerEmail: apple?.email ?? null },
    wechat: { isLinked: Boolean(wechat) },
  });
}
