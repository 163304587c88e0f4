import { expect, flow, NEW_PHONE_NUMBER } from '../flow';

const INTEREST_PAGE = '/onboarding-interest';
const asNewcomer = { as: NEW_PHONE_NUMBER };

flow('keeps a newcomer in the onboarding, wherever links and Back lead', asNewcomer, async (visitor) => {
  const { open, press, see, page, find } = visitor;
  await open('/report-preview?reportId=r1');
  await page.waitForURL(INTEREST_PAGE);
  await press('onboarding-interest-option-career');
  await press('onboarding-interest-continue');
  await see('onboarding-profile-skip');

  await page.goBack();
  await page.waitForURL(INTEREST_PAGE);
  expect(await find('onboarding-interest-option-career').getAttribute('aria-checked')).toBe('true');
  for (let visit = 0; visit < 2; visit++) {
    await page.evaluate(() => {
      history.pushState(null, '', '/settings');
      dispatchEvent(new PopStateEvent('popstate'));
    });
    await page.waitForURL('/settings');
    await page.waitForURL(INTEREST_PAGE);
  }
  await press('onboarding-interest-skip');
  await page.waitForURL('/report-preview?reportId=r1');
});

flow('waits for a server that is down, and skips once it answers', asNewcomer, async (visitor) => {
  const { open, press, see, page, sandbox } = visitor;
  const skips = () => sandbox.requests.filter((request) => request === 'POST /onboarding/skip').length;
  sandbox.next('GET /onboarding/state', { status: 503, times: 4 });
  await open();
  await press('onboarding.state.retry');
  await press('onboarding-interest-option-love');
  await press('onboarding-interest-continue');

  sandbox.next('POST /onboarding/skip', { status: 503, delayMs: 300 });
  await press('onboarding-profile-skip');
  await press('onboarding-profile-skip');
  await expect.poll(skips).toBe(1);
  await page.waitForTimeout(500);
  await see('onboarding-profile-skip');
  await press('onboarding-profile-skip');
  await page.waitForURL('/');
  expect(skips()).toBe(2);
});
