/*
 * Takes one account through its whole life: sign-in, linking a phone number, a refused and then a
 * successful deletion, and a second sign-in as a newcomer. The steps build on each other in one
 * browser, so their order matters. The sandbox supplies the coins and the refusal, and its list of
 * requests shows what the app has sent.
 */
import { CODE, expect, flow, NEW_PHONE_NUMBER, NURUL } from '../flow';
import { choosePerson } from '../sign-in';

const NATIONAL_DIGITS = NEW_PHONE_NUMBER.replace('+60 ', '');

flow('links a phone number, deletes the account, and joins anew', {}, async (visitor) => {
  const { open, reload, press, type, see, page, sandbox } = visitor;
  // The form for adding a number is nothing for a guest, who is led to the ways of signing in.
  await open('/login?mode=account-link-phone');
  await press('auth.terms_agreement_gate.agree_terms');
  await press('auth.login_phone_panel.back');
  const signInWithGoogle = () => choosePerson(visitor, 'auth.login.continue_google', 'nurul');
  await signInWithGoogle();
  await page.waitForURL('/');

  await open('/account-management');
  await see('nurul@example.com');
  await press('profile.account_management.phone');
  // After a reload inside the phone panel, its back button must still lead to the account page.
  await reload();
  await press('auth.login_phone_panel.back');
  await press('profile.account_management.phone');
  await type('auth.login_phone_panel.phone_number', NATIONAL_DIGITS);
  await press('auth.login_phone_panel.send_otp');
  await type('auth.login_otp_panel.code', CODE);
  await see(NEW_PHONE_NUMBER);
  // Coins are set under the phone number, which belongs to this account only since the linking
  // above.
  sandbox.setCoins(NEW_PHONE_NUMBER, 120);
  await reload();

  // The refusal answers one request, so the second confirmation goes through.
  sandbox.next('POST /auth/account/deactivate', { status: 409 });
  await press('profile.account_management.request_delete_account');
  await see('Your 120 ORLAVO Coins and your reports');
  await press('profile.account_management.confirm_delete_account');
  await see("Your account wasn't deleted");
  await press('profile.account_management.request_delete_account');
  await press('profile.account_management.confirm_delete_account');
  await page.waitForURL('/login');
  await expect.poll(() => sandbox.requests).toContain('POST /auth/logout');
  const [deletion, logout] = ['POST /auth/account/deactivate', 'POST /auth/logout'].map((request) =>
    sandbox.requests.indexOf(request),
  );
  expect(deletion).toBeLessThan(logout as number);

  // Storage is read as one string, so the id may remain in no key and no value. It is polled
  // because clearing may end after the page has changed.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toContain(NURUL.id);
  await signInWithGoogle();
  await press('auth.terms_agreement_gate.agree_terms');
  // The same person landed on the home page at the first sign-in. Landing here instead shows that
  // the old account is gone.
  await page.waitForURL('/onboarding-interest');
});
