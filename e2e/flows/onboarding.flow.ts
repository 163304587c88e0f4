import { cue, expect, flow, LIN, NEW_PHONE_NUMBER, signInByPhone } from '@orlavo/e2e';

const INTEREST_PAGE = '/onboarding-interest';
const asNewcomer = { as: NEW_PHONE_NUMBER };

flow('keeps a newcomer in the onboarding, wherever links and Back lead', asNewcomer, async (visitor) => {
  const { open, press, doubleTap, type, see, page, find } = visitor;
  await open('/report-preview?reportId=r1');
  await page.waitForURL(INTEREST_PAGE);
  await press('onboarding-interest-option-career');
  await doubleTap('onboarding-interest-continue');
  await see('onboarding-profile-skip');
  expect(await find('Please enter a name.').count()).toBe(0);
  await type('user-profile.edit_user_profile.name', 'Rose');

  await page.goBack();
  await page.waitForURL(INTEREST_PAGE);
  expect(await find('onboarding-interest-option-career').getAttribute('aria-checked')).toBe('true');
  await press('onboarding-interest-continue');
  await see('onboarding-profile-skip');
  expect(await find('user-profile.edit_user_profile.name').inputValue()).toBe('Rose');
  await page.goBack();
  await page.waitForURL(INTEREST_PAGE);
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
  const { open, press, doubleTap, see, settle, page, sandbox } = visitor;
  const skips = () => sandbox.requests.filter((request) => request === 'POST /onboarding/skip').length;
  sandbox.next('GET /onboarding/state', { status: 503, times: 4 });
  await open();
  await press('onboarding.state.retry');
  await press('onboarding-interest-option-love');
  await press('onboarding-interest-continue');

  // The browser holds the request back, so that both taps come before its refusal.
  const tapped = cue();
  await page.route('**/onboarding/skip', (route) => tapped.then(() => route.continue()));
  sandbox.next('POST /onboarding/skip', { status: 503 });
  await doubleTap('onboarding-profile-skip');
  tapped.give();
  await settle();
  expect(skips()).toBe(1);
  await see('onboarding-profile-skip');
  await doubleTap('onboarding-profile-skip');
  await page.waitForURL('/');
  await settle();
  expect(skips()).toBe(2);
  // The first step still lies beneath.
  await page.goBack();
  await see('new_home.header.menu');
});

flow(
  'asks nobody for a profile while the list of theirs is unknown',
  { expectErrors: /503/ },
  async (stage) => {
    const { sandbox, invite } = stage;
    sandbox.setOnboarding(LIN.phoneNumber, { stage: 'interest_selection' });
    sandbox.hold('GET /user-profiles', { status: 503 });
    const visitor = await invite();
    const { open, press, see, reload } = visitor;
    await open();
    await signInByPhone(visitor, LIN.phoneNumber);
    await see('onboarding.state.retry');
    // One press asks for all that has failed.
    sandbox.hold('GET /onboarding/state', { status: 503 });
    await reload();
    await see('onboarding.state.retry');
    sandbox.release();
    await press('onboarding.state.retry');
    await press('app.tabs.select_tab.profile');
    await see(LIN.name);
  },
);

flow("lets a newcomer leave a report that the server hasn't finished", asNewcomer, async (visitor) => {
  const { open, press, see, settle, page, sandbox } = visitor;
  sandbox.setOnboarding(NEW_PHONE_NUMBER, {
    stage: 'report_generating',
    report: {
      reportId: 'no-longer-sold',
      reportType: 'career_2026',
      reportDocumentId: null,
      generationStatus: 'processing',
    },
  });
  await open();
  await see('Unable to load reports');
  await press('reports.preview.back');
  await page.waitForURL('/');
  await settle();
  expect(new URL(page.url()).pathname).toBe('/');
});

flow(
  'opens without a network for whoever has been through it once',
  { ...asNewcomer, expectErrors: /ERR_/ },
  async ({ open, press, see, seeNo, settle, reload, page, sandbox }) => {
    await open();
    await press('onboarding-interest-skip');
    await page.waitForURL('/');
    await settle();
    for (const method of ['GET', 'POST']) sandbox.hold(`${method} /**`, { cut: true });
    await reload();
    await press('Me');
    await see('profile.utility.settings');
    await settle();
    await seeNo('onboarding.state.retry');
  },
);

flow(
  'opens without a network for whoever has their own profile, also after an update',
  { as: LIN.phoneNumber, expectErrors: /ERR_/ },
  async ({ open, press, see, settle, reload, page, sandbox }) => {
    await open();
    await settle();
    // Earlier versions never noted that the onboarding was over.
    await page.evaluate((key) => {
      const session = localStorage.getItem(key) ?? '';
      localStorage.setItem(key, session.replace('"home"', '"new_user_onboarding"'));
    }, 'orlavo.secure.auth.store');
    for (const method of ['GET', 'POST']) sandbox.hold(`${method} /**`, { cut: true });
    await reload();
    await press('app.tabs.select_tab.profile');
    await see('profile.utility.settings');
  },
);
