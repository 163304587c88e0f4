/*
 * Signs in by phone number in two steps: a code is sent, then checked and exchanged for a session
 * or, for somebody new, a pending token that waits for the terms. Both steps look the person up
 * afresh, so the second does not rely on what the first one found.
 */
import { phoneSendOtpResponseSchema, phoneVerifyOtpResponseSchema } from '@orlavo/shared-types/auth';
import { phoneSendOtpRequestSchema, phoneVerifyOtpRequestSchema } from '@orlavo/shared-types/auth-phone';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { inviterBy } from '../invitations/invitations';
import { newcomerByPhone, personByPhone } from '../people/people';
import { CODE_LIFETIME_SECONDS, checkCode, sendCode } from './phone-codes';
import { refuseDisabled, signIn } from './sessions';

export default function phoneSignIn({ api, store }: Sandbox) {
  api.post('/auth/phone/send-otp', async (c) => {
    const { phoneNumber } = await read(c, phoneSendOtpRequestSchema);
    const person = personByPhone(store, phoneNumber);
    // Before sending, so that a disabled account is refused without a code and without using up
    // the number's allowance.
    if (person) refuseDisabled(person);
    sendCode(store, c, phoneNumber);
    return reply(c, phoneSendOtpResponseSchema, {
      expiresInSeconds: CODE_LIFETIME_SECONDS,
      inviteCodeEligibility: person ? 'locked' : 'eligible',
    });
  });

  api.post('/auth/phone/verify-otp', async (c) => {
    const { phoneNumber, otpCode, invitationCode, device } = await read(c, phoneVerifyOtpRequestSchema);
    // Nothing about the number's owner or the invitation is looked at until the code has proved
    // right.
    checkCode(store, c, phoneNumber, otpCode);
    const person = personByPhone(store, phoneNumber);
    const invitedBy = inviterBy(store, invitationCode, person);
    // A known person goes on unchanged. Only a newcomer takes the inviter along, and having no id
    // makes signIn ask for the terms.
    const who = person ?? { ...newcomerByPhone(phoneNumber), invitedBy };
    return reply(c, phoneVerifyOtpResponseSchema, signIn(store, who, device.deviceId));
  });
}
