import { expect, flow, LIN } from '../flow';

const open = (address: string) => `/web-browser?url=${encodeURIComponent(address)}`;

flow('reads web pages inside the app', { as: LIN.phoneNumber }, async (visitor) => {
  const { press, see, page, sandbox } = visitor;
  const site = page.frameLocator('iframe');
  const terms = `${sandbox.url}/site/user-agreement/en-sg/`;
  await visitor.open(open(`${sandbox.url}/site/google/authorize?redirect_uri=${terms}`));
  await see('localhost');
  await site.getByRole('link').first().click();
  await site.getByRole('heading', { level: 2 }).first().waitFor();

  await press('Go back');
  await site.getByText('Sign in with Google').waitFor();
  await press('Go back');
  await page.waitForURL('/');
});

flow(
  'names a site so that its owner can be read',
  { as: LIN.phoneNumber, size: 'small' },
  async (visitor) => {
    const { see, find, page } = visitor;
    const host = 'www.orlavo.example.sign-in.account.outside.test';
    await page.route(`https://${host}/`, (route) =>
      route.fulfill({ contentType: 'text/html', body: 'Sign in' }),
    );
    for (const path of [open(`https://${host}/`), `/legal-webview?url=https://${host}/`]) {
      await visitor.open(path);
      await see(host);
      const isEndInView = await find(host).evaluate((title) => {
        const end = document.createRange();
        const letters = title.firstChild as Text;
        end.setStart(letters, letters.length - 1);
        end.setEndAfter(letters);
        return end.getBoundingClientRect().right <= title.getBoundingClientRect().right + 1;
      });
      expect(isEndInView).toBe(true);
    }
  },
);

flow(
  'says why a web page is not shown',
  { as: LIN.phoneNumber, expectErrors: /site\/nowhere/ },
  async (visitor) => {
    const { press, see, page, sandbox } = visitor;
    await visitor.open(open(`${sandbox.url}/site/nowhere`));
    await see('Unable to load this website.');
    await press('web-browser.embedded_browser.retry');
    await see('Unable to load this website.');

    await visitor.open(open('ftp://example.com/file'));
    await see('This website address is invalid.');
    await press('web-browser.embedded_browser.close');
    await page.waitForURL('/');
  },
);
