import { flow, LIN } from '@orlavo/e2e';
import { toDataURL } from 'qrcode';
import { expect } from 'vitest';

const draw = (text: string) => toDataURL(text, { margin: 2, width: 280 });

flow('signs a browser in whose code was scanned', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, page, showToCamera, newWindow, sandbox } = stage;
  const browser = await newWindow();
  await browser.open('/site/en-sg/web-login/');
  const code = await browser.page.locator('#code svg').screenshot();

  // The phone's clock is wrong.
  await page.addInitScript(() => {
    const { now } = Date;
    Date.now = () => now() + 15 * 60_000;
  });
  await open('/');
  await showToCamera(`data:image/png;base64,${code.toString('base64')}`);
  await press('new_home.header.menu');
  await press('new_home.header_menu.scan');
  await see('Chrome');
  await browser.see('Scanned. Confirm the sign-in in the app.');

  sandbox.hold('POST /web-auth/qr-tickets/*/confirm');
  await stage.doubleTap('web-login-confirm');
  await page.keyboard.press('Escape');
  sandbox.release();
  await see('You’re signed in on the web');
  await seeNo('web-login-confirm');
  await browser.see('Confirmed. This browser is signed in.');
  expect(sandbox.requests.filter((request) => request.endsWith('/confirm'))).toHaveLength(1);
  await page.waitForURL('/scanner');
});

flow(
  'opens the page of any other code, and says what it can’t open',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { press, see, seeNo, page, showToCamera, sandbox } = stage;
    await stage.open('/profile');
    await showToCamera(await draw('a shopping list'));
    await press('profile.utility.scan');
    await see('ORLAVO can’t open this code.');

    await showToCamera(await draw(`${sandbox.url}/site/user-agreement/en-sg/`));
    await page.waitForURL(/web-browser/);
    expect(page.url()).not.toContain('userId');
    const login = sandbox.offerWebLogin({ browser: 'Firefox', os: null });
    await showToCamera(await draw(login));
    await press('Go back');
    await see('Firefox');

    await press('web-login-cancel');
    await seeNo('Firefox');
    expect(sandbox.webLoginStatus(login)).toBe('cancelled');
  },
);
