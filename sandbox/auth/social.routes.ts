/*
 * Signs people in through Google, Apple or WeChat. Each login route turns its token into an
 * identity and hands it to signInWith, which either signs in at once or parks the newcomer under a
 * binding token. The link-phone routes pick that newcomer up again in bindPhone, with or without a
 * phone number, and pass them to signIn, where the terms come next.
 */
import {
  appleLoginRequestSchema,
  authLoginResponseSchema,
  googleLoginRequestSchema,
  type SocialLoginResponse,
  type SocialPhoneBindingProvider,
  socialLoginResponseSchema,
  socialPhoneBindingSkipRequestSchema,
  wechatAuthCapabilityRequestSchema,
  wechatAuthCapabilityResponseSchema,
  wechatLoginRequestSchema,
  wechatMvpExchangeCodeRequestSchema,
  wechatMvpExchangeCodeResponseSchema,
} from '@orlavo/shared-types/auth';
import {
  socialPhoneBindingCompleteRequestSchema,
  socialPhoneBindingVerifyRequestSchema,
} from '@orlavo/shared-types/auth-phone';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { inviterBy } from '../invitations/invitations';
import { type Newcomer, personByPhone, personOf, phoneTaken } from '../people/people';
import { Refusal } from '../refusal';
import { shelf } from '../store';
import { type Identity, readIdentityToken } from './identities';
import { checkCode } from './phone-codes';
import { newToken, pendingUserOf, signIn } from './sessions';

const WECHAT_APP_ID = 'wx-sandbox';

/**
 * Narrows the provider to a social one, which the answer asking for a phone number has to name.
 */
type SocialNewcomer = Newcomer & { provider: SocialPhoneBindingProvider };

/** Those who have signed in at a provider and are asked for a phone number first. */
const waitingForPhone = shelf(() => new Map<string, SocialNewcomer>());

export default function socialSignIn({ api, store }: Sandbox) {
  // Gives a session to a known person, a pending token to a newcomer, or a request for a phone
  // number that has to be settled first.
  function signInWith(
    provider: SocialPhoneBindingProvider,
    { subject, name, email, asksForPhone }: Identity,
    phoneBindingSupported: boolean | undefined,
    deviceId: string,
  ): SocialLoginResponse {
    const newcomer: SocialNewcomer = { name, email, provider, linked: { [provider]: { subject, email } } };
    const person = personOf(store, newcomer);
    // The detour needs three things: somebody new, an identity that asks for a phone, and an app
    // that can handle it. "mei" on an app that says nothing about support is signed in as a
    // newcomer without a number, and "dao" is never asked.
    if (person || !asksForPhone || !phoneBindingSupported) return signIn(store, person ?? newcomer, deviceId);
    const phoneBindingToken = newToken();
    // bindPhone does not remove the entry, so after a wrong code the same token can be used for
    // another try.
    store.get(waitingForPhone).set(phoneBindingToken, newcomer);
    return {
      status: 'phone_binding_required',
      phoneBindingToken,
      inviteCodeEligibility: asksForPhone,
      user: { ...pendingUserOf(newcomer), provider },
    };
  }

  /** Goes on with what was asked for: a proved phone number, an invitation code, both or neither. */
  function bindPhone(
    c: Context,
    token: string,
    deviceId: string,
    given: { phoneNumber?: string; otpCode?: string; invitationCode?: string } = {},
  ) {
    const newcomer = store.get(waitingForPhone).get(token);
    if (!newcomer) {
      throw new Refusal(400, 'PHONE_BINDING_TOKEN_INVALID', 'Please sign in again.', {
        status: 'token_invalid',
      });
    }
    // Without a number there is nothing to prove, and a code that came alone is ignored.
    if (given.phoneNumber) {
      checkCode(store, c, given.phoneNumber, given.otpCode);
      // Unlike signing in by phone, a number that has an owner is refused here instead of signing
      // that owner in. The code comes first, so only somebody who has proved the number learns
      // that it is taken.
      if (personByPhone(store, given.phoneNumber)) throw phoneTaken();
    }
    const invitedBy = inviterBy(store, given.invitationCode);
    // Builds a copy, so the parked newcomer stays as the provider described them and a later try
    // starts from there. It has no id, so signIn answers with a pending token.
    return signIn(store, { ...newcomer, phoneNumber: given.phoneNumber ?? null, invitedBy }, deviceId);
  }

  api.post('/auth/google/login', async (c) => {
    const { idToken, device, phoneBindingSupported } = await read(c, googleLoginRequestSchema);
    const identity = readIdentityToken(store, 'google', idToken);
    const answer = signInWith('google', identity, phoneBindingSupported, device.deviceId);
    return reply(c, socialLoginResponseSchema, answer);
  });

  api.post('/auth/apple/login', async (c) => {
    const { identityToken, device, phoneBindingSupported } = await read(c, appleLoginRequestSchema);
    const identity = readIdentityToken(store, 'apple', identityToken);
    const answer = signInWith('apple', identity, phoneBindingSupported, device.deviceId);
    return reply(c, socialLoginResponseSchema, answer);
  });

  api.post('/auth/wechat/login', async (c) => {
    const { code, device, phoneBindingSupported } = await read(c, wechatLoginRequestSchema);
    // The code is an identity token under another name, signed for "wechat", so it is read the
    // same way as those of Google and Apple.
    const identity = readIdentityToken(store, 'wechat', code);
    const answer = signInWith('wechat', identity, phoneBindingSupported, device.deviceId);
    return reply(c, socialLoginResponseSchema, answer);
  });

  api.get('/auth/wechat/capability', (c) => {
    // The query is checked for its form only; the answer is the same for everybody.
    readQuery(c, wechatAuthCapabilityRequestSchema);
    return reply(c, wechatAuthCapabilityResponseSchema, {
      appId: WECHAT_APP_ID,
      desiredEnabled: true,
      effectiveEnabled: true,
      status: 'available',
    });
  });

  // Checks a code without signing anybody in or storing anything.
  api.post('/auth/wechat/mvp/exchange-code', async (c) => {
    const { code } = await read(c, wechatMvpExchangeCodeRequestSchema);
    const { subject } = readIdentityToken(store, 'wechat', code);
    // Keeps the first character: "lin" becomes "l***".
    const masked = `${subject.slice(0, 1)}***`;
    return reply(c, wechatMvpExchangeCodeResponseSchema, {
      status: 'validated',
      openIdMasked: masked,
      unionIdMasked: masked,
    });
  });

  api.post('/auth/social/link-phone/verify', async (c) => {
    // Whatever is left beside the token and the device is passed on as given, so the request
    // schema decides which of its fields can arrive.
    const { phoneBindingToken, device, ...given } = await read(c, socialPhoneBindingVerifyRequestSchema);
    return reply(c, authLoginResponseSchema, bindPhone(c, phoneBindingToken, device.deviceId, given));
  });

  api.post('/auth/social/link-phone/complete', async (c) => {
    // Does the same work as the verify route; only the schema of the request differs.
    const { phoneBindingToken, device, ...given } = await read(c, socialPhoneBindingCompleteRequestSchema);
    return reply(c, authLoginResponseSchema, bindPhone(c, phoneBindingToken, device.deviceId, given));
  });

  api.post('/auth/social/link-phone/skip', async (c) => {
    const { phoneBindingToken, device } = await read(c, socialPhoneBindingSkipRequestSchema);
    // Nothing is given, so the newcomer goes on without a phone number or an invitation code.
    return reply(c, authLoginResponseSchema, bindPhone(c, phoneBindingToken, device.deviceId));
  });
}
