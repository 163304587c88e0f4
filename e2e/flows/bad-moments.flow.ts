/*
 * Puts the app through failed requests, broken components and lost connections, and checks that it
 * says so and finds a way on. Failures are put in place before the page opens, and lifted before
 * the retry. Faults in the app's own code are planted in the browser and tied to one address, so
 * that the page it flees to still works.
 */
import type { Page } from 'playwright-core';
import { MEI } from '../../sandbox/people/friends';
import { expect, flow, LIN } from '../flow';

const AS_LIN = { as: LIN.phoneNumber };
const DOWN = { status: 503 };

flow(
  'takes a list that failed for unknown, not for empty',
  AS_LIN,
  async ({ open, press, see, page, sandbox }) => {
    // A held failure answers each request until the release, so a retry that the app makes by
    // itself can't hide it.
    sandbox.hold('GET /user-profiles', DOWN);
    await open('/user-profiles');
    await see('user-profile.profiles.retry');
    // An empty list leads on to the form for one's own profile. Staying at this address shows that
    // the failure wasn't taken for one.
    expect(new URL(page.url()).pathname).toBe('/user-profiles');
    sandbox.release();
    await press('user-profile.profiles.retry');
    await see('Daniel');
  },
);

flow(
  'shows no coins and no links that it has not been told',
  AS_LIN,
  async ({ open, press, see, seeNo, find, sandbox }) => {
    sandbox.hold('POST /app/bootstrap', DOWN);
    await open('/profile');
    await see('profile.me.retry');
    // No digit at all may appear, so a 0 would be as wrong here as an old balance.
    expect(await find('profile.me.open_wallet').innerText()).not.toMatch(/\d/);
    sandbox.release();
    await press('profile.me.retry');
    await see('2,680');

    sandbox.hold('GET /auth/linked-accounts', DOWN);
    await open('/account-management');
    await see('profile.account_management.retry');
    await seeNo('Not linked');
    sandbox.release();
    await press('profile.account_management.retry');
    await see('profile.account_management.wechat');
  },
);

flow(
  'lets the server choose a title for a stranger, but no link, and no link break the page',
  AS_LIN,
  async ({ open, see, seeNo, page, sandbox }) => {
    // This address has no host, so it can't be parsed, and the page must say so instead of
    // breaking.
    await open('/legal-webview?url=http://');
    await see('Invalid legal page URL.');
    await open(`/legal-webview?title=Offer&url=${sandbox.url}/site/user-agreement/en-sg/`);
    await see('Offer');
    await page.route('https://stranger.example/**', (route) =>
      route.fulfill({ contentType: 'text/html', body: 'Hello' }),
    );
    // For a foreign site the title in the link is ignored and the host is shown. With a banner's
    // id, as below, the banner's own title is shown.
    await open('/legal-webview?title=Offer&url=https://stranger.example/');
    await see('stranger.example');
    await seeNo('Offer');
    await open('/legal-webview?bannerId=new-moon&title=Offer&url=https://stranger.example/');
    await see('The new moon and you');
  },
);

flow('keeps a web page away from the session', AS_LIN, async ({ open, page }) => {
  // The page served here tries both storages and writes down the result. Each is passed as a
  // function, so that the throw happens inside the try and becomes the word 'nothing'.
  await page.route('**/site/privacy-policy/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<body><script>
        const reach = (storage) => { try { return storage().length; } catch { return 'nothing'; } };
        document.body.textContent = 'Finds ' + [reach(() => localStorage), reach(() => parent.localStorage)];
      </script>`,
    }),
  );
  await open('/legal-webview?legalType=privacyPolicy');
  await page.frameLocator('iframe').getByText('Finds nothing,nothing').waitFor();
});

flow(
  'leads home from a page that throws',
  { ...AS_LIN, expectErrors: /Broken on purpose/ },
  async ({ open, press, see, page }) => {
    // The script runs before the app's own code at each load. It replaces the getter of format,
    // which throws on the profile page and elsewhere hands on to the original.
    await page.addInitScript(() => {
      const { prototype } = Intl.NumberFormat;
      const format = Object.getOwnPropertyDescriptor(prototype, 'format');
      Object.defineProperty(prototype, 'format', {
        get() {
          if (location.pathname === '/profile') throw new Error('Broken on purpose');
          // The original getter needs the formatter it was asked on, hence the call with this.
          return format?.get?.call(this);
        },
      });
    });
    await open('/profile');
    await see('Something went wrong.');
    // The tabs remain, so the error has taken down the page but not the frame around it.
    await see('app.tabs.select_tab.party');
    await press('Go to the home screen');
    await page.waitForURL('/');
  },
);

/** Changes the app's code on its way, so that a component throws while the address is this one. */
const breakComponent = (page: Page, name: string, path: string) =>
  page.route('**/*.js', async (route) => {
    const code = await (await route.fetch()).text();
    const fault = `if (location.pathname === '${path}') throw new Error('Broken on purpose');`;
    // The fault goes in right after the opening brace, as in .RootLayout=function(){if
    // (location.pathname === '/settings') throw … A script without that text is passed on
    // unchanged.
    const body = code.replace(`.${name}=function(){`, (start) => start + fault);
    await route.fulfill({ contentType: 'text/javascript', body });
  });

flow(
  'goes on without a coordinator that throws',
  { ...AS_LIN, expectErrors: /Broken on purpose/ },
  async ({ open, press, see, page }) => {
    await breakComponent(page, 'BillingBootstrapCoordinator', '/settings');
    // The wait begins before the page opens, or the message could be logged before anyone listens.
    const thrown = page.waitForEvent('console', (line) => line.text().includes('Broken on purpose'));
    await open('/settings');
    await thrown;
    await press('Account Management');
    await see('profile.account_management.phone');
    // Scripts may still be on their way through the route, and their errors no longer matter here.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
);

flow(
  'leads home when the frame of all pages throws',
  { ...AS_LIN, expectErrors: /Broken on purpose/ },
  async ({ open, press, see, page }) => {
    await breakComponent(page, 'RootLayout', '/settings');
    await open('/settings');
    // Going home changes the address, so the planted condition no longer holds and the frame can
    // be drawn again.
    await press('app.broken_app.go_home');
    await see('app.tabs.select_tab.profile');
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
);

flow(
  'says that a page needs a connection, and opens it when there is one',
  { ...AS_LIN, expectErrors: /ERR_INTERNET_DISCONNECTED/ },
  async ({ open, press, see, settle, goOffline, goOnline }) => {
    await open('/settings');
    await see('profile.settings.logout');
    // The page finishes its own requests before the connection is cut, so that only the next page
    // lacks something.
    await settle();
    await goOffline();
    await press('Account Management');
    await see("You're offline.");
    await press('app.notice_page.back');
    await press('Account Management');
    await see("You're offline.");
    await goOnline();
    // Nothing is pressed after the connection returns: the page that was asked for has to open by
    // itself.
    await see('profile.account_management.phone');

    await open('/notifications');
    await see(MEI.name);
    await settle();
    await goOffline();
    await press(MEI.name);
    await see("You're offline.");
    await goOnline();
    await see('I drew The Star');
  },
);

flow(
  'shows the pictures that a tunnel has kept back',
  { ...AS_LIN, expectErrors: /ERR_FAILED/ },
  async ({ open, see, settle, page, goOffline, goOnline }) => {
    await page.route('**/reports/*.webp*', (route) => route.abort());
    await open('/reports');
    await see('report-list');
    await settle();
    const covers = page.getByTestId('report-list').locator('img[src*="/reports/"]');
    // Pictures that failed are taken out of the list, not left broken. The count doesn't wait,
    // hence the settling before it.
    expect(await covers.count()).toBe(0);
    await page.unrouteAll();
    // The route is gone by now, but the pictures are asked for again only because the connection
    // comes back.
    await goOffline();
    await goOnline();
    await expect.poll(() => covers.count()).toBeGreaterThan(0);
  },
);
