import { CODE, expect, flow, LIN, NEW_PHONE_NUMBER } from '../flow';
import { choosePerson } from '../sign-in';
import type { Visitor } from '../visitor';

async function openLogin({ open, press, find }: Visitor) {
  await open();
  await press('auth.terms_agreement_gate.agree_terms');
  await press('auth.login_phone_panel.back');
  await find('auth.login.continue_google').waitFor();
}

flow('joins with Google, and an invitation in place of a phone number', {}, async (visitor) => {
  const { type, press, see, page, sandbox } = visitor;
  await openLogin(visitor);
  await choosePerson(visitor, 'auth.login.continue_google', 'mei');
  await type('auth.login_phone_panel.invitation_code', 'nobody');
  await press('auth.login_phone_panel.continue');
  await see('Invitation code does not exist');

  await type('auth.login_phone_panel.invitation_code', LIN.inviteCode);
  const [request] = await Promise.all([
    page.waitForRequest('**/auth/social/link-phone/complete'),
    press('auth.login_phone_panel.continue'),
  ]);
  expect(Object.keys(request.postDataJSON()).sort()).toEqual([
    'device',
    'invitationCode',
    'phoneBindingToken',
  ]);
  await page.waitForURL('/onboarding-interest');
  expect(sandbox.requests).toContain('POST /auth/terms/complete-login');
});

flow('takes from WeChat only the answer it asked for', {}, async (visitor) => {
  const { see, page, sandbox } = visitor;
  await openLogin(visitor);
  for (const way of ['stranger', 'cancel', 'leave', 'deny']) {
    await choosePerson(visitor, 'auth.login.continue_wechat', way);
  }
  await see('WeChat authorization was not approved.');
  expect(sandbox.requests).not.toContain('POST /auth/wechat/login');
  await choosePerson(visitor, 'auth.login.continue_wechat', 'lin');
  await page.waitForURL('/');
});

flow('says why Google signs nobody in, and asks newcomers for their agreement', {}, async (visitor) => {
  const { see, press, page, sandbox } = visitor;
  await openLogin(visitor);
  await choosePerson(visitor, 'auth.login.continue_google', 'fail');
  await see('Google sign-in failed. Please try again.');
  await choosePerson(visitor, 'auth.login.continue_google', 'somchai');
  await see('This account has been disabled. Please contact support.');
  sandbox.next('POST /auth/terms/complete-login', { status: 400, body: { code: 'PENDING_TOKEN_INVALID' } });
  await choosePerson(visitor, 'auth.login.continue_google', 'dao');
  await press('auth.terms_agreement_gate.agree_terms');
  await see('Your session expired. Please sign in again.');
  await choosePerson(visitor, 'auth.login.continue_google', 'dao');
  await press('auth.terms_agreement_gate.agree_terms');
  await page.waitForURL('/onboarding-interest');
});

flow('takes nobody for agreed who has unticked the terms', {}, async (visitor) => {
  const { open, press, type, see, sandbox } = visitor;
  await open();
  await press('auth.terms_agreement_gate.agree_terms');
  await press('auth.login.toggle_terms_agreement');
  await type('auth.login_phone_panel.phone_number', NEW_PHONE_NUMBER.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  await type('auth.login_otp_panel.code', CODE);
  await press('auth.login_otp_panel.verify_otp');
  await see('auth.terms_agreement_gate.disagree_terms');
  expect(sandbox.requests).not.toContain('POST /auth/terms/complete-login');
});
