import { CODE, expect, flow, LIN, SOMCHAI } from '../flow';
import { signInByPhone } from '../sign-in';
import type { Visitor } from '../visitor';

const nationalDigits = (phoneNumber: string) => phoneNumber.replace('+60 ', '');

async function askForCode({ type, press }: Pick<Visitor, 'type' | 'press'>, phoneNumber: string) {
  await type('auth.login_phone_panel.phone_number', nationalDigits(phoneNumber));
  await press('auth.login_phone_panel.send_otp');
}

flow('signs in by phone, and stays signed in', {}, async (visitor) => {
  const { open, press, type, see, settle, page, sandbox } = visitor;
  await open();
  await press('auth.terms_agreement_gate.disagree_terms');
  await press('I know');
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', nationalDigits(LIN.phoneNumber));
  await page.keyboard.press('Enter');

  await type('auth.login_otp_panel.code', '000000');
  await see('Wrong Code. Try again');
  await press('auth.login_auth_error_sheet.retry');
  await type('auth.login_otp_panel.code', CODE);
  await page.waitForURL('/');
  await expect.poll(() => sandbox.pushDeviceOf(LIN.phoneNumber).hasToken).toBe(true);
  await settle();

  const visited: string[] = [];
  page.on('framenavigated', (frame) => visited.push(new URL(frame.url()).pathname));
  const refreshes = () => sandbox.requests.filter((request) => request === 'POST /auth/refresh').length;
  const earlier = refreshes();
  sandbox.expireToken(LIN.phoneNumber);
  await page.reload();
  await expect.poll(refreshes).toBeGreaterThan(earlier);
  await settle();
  // One for all the requests that met the old token, and one that tells of the push token.
  expect(refreshes() - earlier).toBeLessThanOrEqual(2);
  expect(visited).not.toContain('/login');
  // Back from the home leads out of the app, and not to the login page.
  await page.goBack();
  await page.waitForURL('about:blank');
  await open('/login');
  await page.waitForURL('/');
});

flow('says what stands in the way of a code, and keeps the number', {}, async (visitor) => {
  const { open, press, see, find, goOffline, goOnline, sandbox } = visitor;
  await open();
  await press('auth.terms_agreement_gate.agree_terms');

  await askForCode(visitor, SOMCHAI.phoneNumber);
  await see('Account disabled');
  await press('OK');

  await goOffline();
  await press('auth.login_phone_panel.send_otp');
  await see('Please check your network and try again.');
  await goOnline();
  sandbox.next('POST /auth/phone/send-otp', { status: 503 });
  await press('auth.login_phone_panel.send_otp');
  await see('Something went wrong. Please try again shortly.');
  expect(await find('auth.login_phone_panel.phone_number').inputValue()).toBe('12 300 0004');
});

flow('asks again when the terms have changed', {}, async ({ sandbox, invite }) => {
  sandbox.forgetTerms(LIN.phoneNumber);
  const refusing = await invite({ as: LIN.phoneNumber });

  await refusing.open();
  await refusing.see('auth.terms_agreement_gate.agree_terms');
  expect(sandbox.requests).toEqual([]);
  await refusing.press('auth.terms_agreement_gate.disagree_terms');
  await refusing.page.waitForURL('/login');
  await expect.poll(() => sandbox.requests).toEqual(['POST /auth/logout']);

  const agreeing = await invite({ as: LIN.phoneNumber });
  await agreeing.open();
  await agreeing.press('auth.terms_agreement_gate.agree_terms');
  await expect.poll(() => sandbox.requests).toContain('GET /user-profiles');
  expect(new URL(agreeing.page.url()).pathname).toBe('/');
});

flow(
  'ends the session on the word of the server',
  { as: LIN.phoneNumber },
  async ({ sandbox, ...visitor }) => {
    const { open, press, see, settle, page } = visitor;
    sandbox.expireToken(LIN.phoneNumber);
    sandbox.next('POST /auth/refresh', { status: 401, body: { code: 'REFRESH_TOKEN_INVALID' } });
    await open();
    await see('Session expired');
    await press('OK');
    await page.waitForURL('/login');

    await signInByPhone(visitor, LIN.phoneNumber);
    await page.waitForURL('/');
    // A request still on its way would bring the news before the reload, which takes it away.
    await settle();
    sandbox.disable(LIN.phoneNumber);
    await page.reload();
    await see('Account disabled');
    await press('OK');
    await page.waitForURL('/login');
  },
);
