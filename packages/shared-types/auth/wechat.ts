/*
 * Describes WeChat sign-in beyond the login request itself: whether it is available for an app,
 * how it fails, and a code exchange that answers with masked ids. The schemas drop unknown fields
 * instead of refusing them.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const WECHAT_FALLBACK_DISPLAY_NAME = 'WeChat User';

export const wechatAuthCapabilityStatusSchema = z.enum(['unconfigured', 'partial', 'available']);
export type WechatAuthCapabilityStatus = z.infer<typeof wechatAuthCapabilityStatusSchema>;

export const wechatAuthCapabilityRequestSchema = z.object({ appId: trimmedText(1, 255) });
export type WechatAuthCapabilityRequest = z.infer<typeof wechatAuthCapabilityRequestSchema>;

/**
 * appId may be null but not absent. The two flags and the status are checked independently, so a
 * reader should not derive one from another.
 */
export const wechatAuthCapabilityResponseSchema = z.object({
  appId: trimmedText(1, 128).nullable(),
  desiredEnabled: z.boolean(),
  effectiveEnabled: z.boolean(),
  status: wechatAuthCapabilityStatusSchema,
});
export type WechatAuthCapabilityResponse = z.infer<typeof wechatAuthCapabilityResponseSchema>;

export const wechatAuthFailureStatusSchema = z.enum([
  'not_configured',
  'provider_rejected',
  'provider_unavailable',
  'identity_incomplete',
  'unsupported_client',
  'identity_link_conflict',
]);
export type WechatAuthFailureStatus = z.infer<typeof wechatAuthFailureStatusSchema>;

/**
 * A code and its status are separate lists here, so the sender chooses the matching pair; the
 * parse checks only that each value is known.
 */
export const wechatAuthErrorResponseSchema = z.object({
  code: z.enum([
    'WECHAT_LOGIN_NOT_CONFIGURED',
    'WECHAT_AUTH_CODE_INVALID',
    'WECHAT_PROVIDER_UNAVAILABLE',
    'WECHAT_IDENTITY_INCOMPLETE',
    'WECHAT_CLIENT_UNSUPPORTED',
    'WECHAT_IDENTITY_LINK_CONFLICT',
  ]),
  status: wechatAuthFailureStatusSchema,
  message: trimmedText(1, 500),
});
export type WechatAuthErrorResponse = z.infer<typeof wechatAuthErrorResponseSchema>;

export const wechatMvpExchangeCodeRequestSchema = z.object({
  code: trimmedText(1, 512),
  appId: trimmedText(1, 255),
});
export type WechatMvpExchangeCodeRequest = z.infer<typeof wechatMvpExchangeCodeRequestSchema>;

/**
 * Both masked ids are required and non-empty, so a result without a union id cannot be reported as
 * validated.
 */
export const wechatMvpExchangeCodeResponseSchema = z.object({
  status: z.literal('validated'),
  openIdMasked: trimmedText(1, 128),
  unionIdMasked: trimmedText(1, 128),
});
export type WechatMvpExchangeCodeResponse = z.infer<typeof wechatMvpExchangeCodeResponseSchema>;
