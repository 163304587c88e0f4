import { expect, flow, LIN } from '../flow';

const NAME = 'profile.edit_my_info.name';
const SAVE = 'profile.edit_my_info.save_profile';
const PICTURE = new URL('../../src/assets/avatar.webp', import.meta.url).pathname;

flow('speaks the language that was chosen, also after a reload', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, find, page, sandbox } = stage;
  await open('/profile');
  await press('profile.utility.language');
  await press('ไทย');
  const title = find('ภาษา');
  expect(await title.evaluate((text) => getComputedStyle(text).fontFamily)).toContain('Thai_600SemiBold');
  // The server learns the language of this device.
  await expect.poll(() => sandbox.requests).toContain('POST /auth/refresh');
  await page.goBack();
  await see('พื้นที่ของฉัน');
  await page.reload();
  await see('พื้นที่ของฉัน');
});

flow('keeps a new name and picture until the server takes them', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, find, page, sandbox } = stage;
  await open('/profile');
  await press('profile.identity.avatar');
  await type(NAME, 'Lin of the Tides');
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press('profile.edit_my_info.change_avatar'),
  ]);
  await chooser.setFiles(PICTURE);
  await expect.poll(() => sandbox.requests).toContain('POST /uploads/credentials');

  sandbox.next('PATCH /auth/profile', { status: 503 });
  await press(SAVE);
  await see("Your changes weren't saved. Please try again.");
  expect(await find(NAME).inputValue()).toBe('Lin of the Tides');
  await press(SAVE);
  await page.waitForURL('/profile');
  await see('Lin of the Tides');
  await expect
    .poll(() => find('profile.identity.avatar').locator('img').getAttribute('src'))
    .toContain('/media/uploads/');
});

flow('shows another server no token', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, page, sandbox } = stage;
  const other = sandbox.url.replace('localhost', '127.0.0.1');
  const logouts: string[] = [];
  const tokensSeenThere: (string | undefined)[] = [];
  page.on('request', (request) => {
    const { origin, pathname } = new URL(request.url());
    if (pathname === '/api/auth/logout') logouts.push(origin);
    if (origin === other) tokensSeenThere.push(request.headers().authorization);
  });

  await open('/account-management');
  await see('Account Management');
  for (let tap = 0; tap < 20; tap += 1) await page.mouse.click(354, 28);
  await type('Passphrase', 'mirth');
  await press('profile.account_management.confirm_api_debug_unlock');
  await type('api-base-url-input', `${other}/api/`);
  await press('profile.api_base_url_debug.save_base_url');
  await see(`Saved API base URL: ${other}/api`);
  await page.reload();
  await page.waitForURL('/login');
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', LIN.phoneNumber.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  await see('auth.login_otp_panel.code');
  expect(logouts).toEqual([sandbox.url]);
  expect(new Set(tokensSeenThere)).toEqual(new Set([undefined]));
});
