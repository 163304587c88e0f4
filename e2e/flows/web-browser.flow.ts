import { flow, LIN } from '../flow';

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
