/*
 * Signs people in by phone number and a fixed code; the first route only tells how long a code
 * lives and sends none.
 */
import { CODE, digitsOf, personByPhone } from '../people';
import { Refusal } from '../refusal';
import type { Sandbox } from '../server';
import { signIn } from '../sign-in';

const CODE_LIFE_SECONDS = 600;

export default function phoneSignIn({ api, store }: Sandbox) {
  api.post('/auth/phone/send-otp', async (c) => c.json({ expiresInSeconds: CODE_LIFE_SECONDS }));

  api.post('/auth/phone/verify-otp', async (c) => {
    const { phoneNumber, otpCode, device } = await c.req.json();
    if (otpCode !== CODE) {
      throw new Refusal(400, 'OTP_INVALID', 'The code is wrong.', { status: 'invalid_otp' });
    }
    // A number that nobody has yet makes a newcomer named by its last digits: if `digitsOf` gives
    // 5550001234, the name is "Orlavo 1234".
    const arrival = personByPhone(store, phoneNumber) ?? {
      name: `Orlavo ${digitsOf(phoneNumber).slice(-4)}`,
      phoneNumber,
      provider: 'phone' as const,
    };
    return c.json(signIn(store, arrival, device.deviceId));
  });
}
