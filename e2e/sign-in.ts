import { CODE } from '../sandbox/people/seed';
import type { Visitor } from './visitor';
import type { AppWindow } from './window';

/** From the login page up to the code. Whoever is new may add an invitation there, and goes on by a press of their own. */
export async function signInByPhone({ press, type }: AppWindow, phoneNumber: string): Promise<void> {
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', phoneNumber.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  await type('auth.login_otp_panel.code', CODE);
}

/** Signs in at the provider's own page, as one of those who are known there. */
export async function choosePerson({ page, press }: Visitor, button: string, person: string) {
  const [provider] = await Promise.all([page.waitForEvent('popup'), press(button)]);
  const closed = new Promise((resolve) => provider.once('close', resolve));
  await provider
    .locator(`#${person}`)
    .click()
    .catch((error: Error) => {
      // The press has closed the page before it was reported as done.
      if (!error.message.includes('has been closed')) throw error;
    });
  await closed;
}
