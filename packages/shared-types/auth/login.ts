/*
 * Defines the login requests of each provider and the answers they share. A login ends in a
 * session, in a pending login that waits for the terms, or, for social providers, in a request for
 * a phone number. Verifying, skipping or completing that binding leads back to one of the first
 * two.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText } from '../common';
import { inviteCodeEligibilitySchema } from '../invitation/code';
import { authDeviceContextSchema } from './device';
import { authSessionResponseSchema } from './session';
import { pendingAuthUserSchema, socialPhoneBindingProviderSchema } from './user';

/** A login that waits until the terms are accepted. */
export const pendingAuthResponseSchema = z.object({
  pendingAuthToken: nonEmptyTextSchema,
  user: pendingAuthUserSchema,
});
export type PendingAuth = z.infer<typeof pendingAuthResponseSchema>;
export const googlePendingLoginResponseSchema = pendingAuthResponseSchema;

/** A social login that asks for a phone number first. */
export const socialPhoneBindingRequiredResponseSchema = z.object({
  status: z.literal('phone_binding_required'),
  phoneBindingToken: nonEmptyTextSchema,
  inviteCodeEligibility: inviteCodeEligibilitySchema.optional(),
  user: pendingAuthUserSchema.extend({ provider: socialPhoneBindingProviderSchema }),
});
export type SocialPhoneBindingRequiredResponse = z.infer<typeof socialPhoneBindingRequiredResponseSchema>;

/** The pending form comes first: an answer with both kinds of tokens still waits for the terms. */
export const authLoginResponseSchema = z.union([pendingAuthResponseSchema, authSessionResponseSchema]);
export type AuthLoginResponse = z.infer<typeof authLoginResponseSchema>;

/**
 * Members are tried in order and the first match wins, with its unknown keys dropped. An answer
 * holding pendingAuthToken beside session tokens thus loses the session tokens. The binding form
 * can stand last because it has neither kind of token.
 */
export const socialLoginResponseSchema = z.union([
  pendingAuthResponseSchema,
  authSessionResponseSchema,
  socialPhoneBindingRequiredResponseSchema,
]);
export type SocialLoginResponse = z.infer<typeof socialLoginResponseSchema>;

/** Tells the server that this client can answer a request for a phone number. */
const phoneBindingSupportedSchema = z.literal(true).optional();

/**
 * A client without phone binding omits phoneBindingSupported; an explicit false is refused, as
 * only true is allowed. The same holds for the Apple and WeChat requests.
 */
export const googleLoginRequestSchema = z.object({
  idToken: nonEmptyTextSchema,
  device: authDeviceContextSchema,
  phoneBindingSupported: phoneBindingSupportedSchema,
});
export type GoogleLoginRequest = z.infer<typeof googleLoginRequestSchema>;
export const googleLoginResponseSchema = socialLoginResponseSchema;

export const appleLoginRequestSchema = z.object({
  identityToken: nonEmptyTextSchema,
  fullName: trimmedText(1, 100).nullish(),
  device: authDeviceContextSchema,
  phoneBindingSupported: phoneBindingSupportedSchema,
});
export type AppleLoginRequest = z.infer<typeof appleLoginRequestSchema>;
export const appleLoginResponseSchema = socialLoginResponseSchema;

export const wechatLoginRequestSchema = z.object({
  code: trimmedText(1, 512),
  device: authDeviceContextSchema,
  phoneBindingSupported: phoneBindingSupportedSchema,
});
export type WechatLoginRequest = z.infer<typeof wechatLoginRequestSchema>;
export const wechatLoginResponseSchema = socialLoginResponseSchema;

/**
 * The lifetime is a fixed value, not a range: 600 passes and 300 is refused. A server that changes
 * it needs this literal changed too.
 */
export const phoneSendOtpResponseSchema = z.object({
  expiresInSeconds: z.literal(600),
  inviteCodeEligibility: inviteCodeEligibilitySchema.optional(),
});
export type PhoneSendOtpResponse = z.infer<typeof phoneSendOtpResponseSchema>;
export const phoneVerifyOtpResponseSchema = authLoginResponseSchema;

export const socialPhoneBindingSkipRequestSchema = z.object({
  phoneBindingToken: nonEmptyTextSchema,
  device: authDeviceContextSchema,
});
export type SocialPhoneBindingSkipRequest = z.infer<typeof socialPhoneBindingSkipRequestSchema>;
/**
 * This answer and the two below exclude phone_binding_required, so a binding step cannot ask for a
 * phone number again.
 */
export const socialPhoneBindingVerifyResponseSchema = authLoginResponseSchema;
export const socialPhoneBindingSkipResponseSchema = authLoginResponseSchema;
export const socialPhoneBindingCompleteResponseSchema = authLoginResponseSchema;
