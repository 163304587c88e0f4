import { CODE } from '../sandbox/people/seed';
import type { AppWindow } from './window';

/** From the login page up to the code. Whoever is new may add an invitation there, and goes on by a press of their own. */
export async function signInByPhone({ press, type }: AppWindow, phoneNumber: string): Promise<void> {
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', phoneNumber.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  await type('auth.login_otp_panel.code', CODE);
}
