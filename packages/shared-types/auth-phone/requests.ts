/*
 * Checks the bodies of requests that carry a phone number: asking for a code, verifying it,
 * linking the number to an account and binding it to a social login. The shared number schema
 * judges the number alike at every step and leaves it trimmed but otherwise as typed.
 */
import { z } from 'zod';
import { authDeviceContextSchema } from '../auth/device';
import { nonEmptyTextSchema } from '../common';
import { invitationCodeInputSchema } from '../invitation/code';
import { authPhoneCountrySchema, phoneNumberSchema } from './phone-number';

/**
 * Kept as text so that leading zeros survive: '012345' passes, while the number 12345 and a code
 * with spaces around it are refused.
 */
export const phoneOtpCodeSchema = z.string().regex(/^[0-9]{6}$/);

export const phoneSendOtpRequestSchema = z.object({ phoneNumber: phoneNumberSchema });
export type PhoneSendOtpRequest = z.infer<typeof phoneSendOtpRequestSchema>;

export const phoneVerifyOtpRequestSchema = z.object({
  phoneNumber: phoneNumberSchema,
  phoneCountry: authPhoneCountrySchema.optional(),
  otpCode: phoneOtpCodeSchema,
  device: authDeviceContextSchema,
  invitationCode: invitationCodeInputSchema.optional(),
});
export type PhoneVerifyOtpRequest = z.infer<typeof phoneVerifyOtpRequestSchema>;

/**
 * Unknown fields are refused here and inside device; the verify request above silently drops them
 * instead.
 */
export const linkPhoneAccountRequestSchema = z.strictObject({
  phoneNumber: phoneNumberSchema,
  otpCode: phoneOtpCodeSchema,
  device: authDeviceContextSchema.strict(),
});
export type LinkPhoneAccountRequest = z.infer<typeof linkPhoneAccountRequestSchema>;

export const socialPhoneBindingVerifyRequestSchema = z.object({
  phoneBindingToken: nonEmptyTextSchema,
  phoneNumber: phoneNumberSchema,
  phoneCountry: authPhoneCountrySchema.optional(),
  otpCode: phoneOtpCodeSchema,
  invitationCode: invitationCodeInputSchema.optional(),
  device: authDeviceContextSchema,
});
export type SocialPhoneBindingVerifyRequest = z.infer<typeof socialPhoneBindingVerifyRequestSchema>;

/** Finishes a social login with a verified phone number, an invitation code, or both. */
export const socialPhoneBindingCompleteRequestSchema = z
  .object({
    phoneBindingToken: nonEmptyTextSchema,
    phoneNumber: phoneNumberSchema.optional(),
    phoneCountry: authPhoneCountrySchema.optional(),
    otpCode: phoneOtpCodeSchema.optional(),
    invitationCode: invitationCodeInputSchema.optional(),
    device: authDeviceContextSchema,
  })
  .superRefine(({ phoneNumber, phoneCountry, otpCode, invitationCode }, context) => {
    // Adds an issue without stopping, so one request can be told about several fields at once.
    const report = (field: string, message: string) =>
      context.addIssue({ code: 'custom', path: [field], message });
    if (phoneCountry && !phoneNumber) report('phoneCountry', 'phoneCountry requires phoneNumber');
    // The missing half of the pair is the field that gets the issue: a number alone reports
    // otpCode, a code alone reports phoneNumber.
    if (Boolean(phoneNumber) !== Boolean(otpCode)) {
      report(phoneNumber ? 'otpCode' : 'phoneNumber', 'phoneNumber and otpCode must be provided together');
    }
    // A lone otpCode therefore collects two issues, one on phoneNumber and one here.
    if (!phoneNumber && !invitationCode) {
      report('invitationCode', 'invitationCode or verified phone is required');
    }
  });
export type SocialPhoneBindingCompleteRequest = z.infer<typeof socialPhoneBindingCompleteRequestSchema>;
