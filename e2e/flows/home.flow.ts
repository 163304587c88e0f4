import { expect, flow, fortuneOfLin, LIN } from '@orlavo/e2e';

flow(
  'tells of a failure once, shows all after one retry, and keeps the fortune without the server',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async (stage) => {
    const { open, press, see, seeNo, scrollTo, reload, sandbox } = stage;
    sandbox.hold('POST /bazi/yunshi', { status: 503 });
    sandbox.hold('GET /home/recommendations', { status: 503 });
    sandbox.hold('GET /home/banners', { status: 503 });
    await open('/');
    await see('new_home.lucky.retry');
    await seeNo('new-home-section-header-recommendations');
    sandbox.release();
    await press('new_home.lucky.retry');
    await see(fortuneOfLin(sandbox, 'daily'));
    await see('home-banner-image-articles-1');
    await scrollTo('new-home-section-header-recommendations');

    sandbox.leaveFortunesUntranslated(1);
    await press('new_home.fortune.period.weekly');
    await see(fortuneOfLin(sandbox, 'weekly'));

    sandbox.hold('POST /*/yunshi', { status: 503 });
    await reload();
    await press('new_home.fortune.period.weekly');
    await see(fortuneOfLin(sandbox, 'weekly'));
    await stage.checkAccessibility();
  },
);

flow(
  'shows the fortune after an answer that broke off, and once the network is back',
  { as: LIN.phoneNumber, expectErrors: /ERR_/ },
  async ({ open, see, seeNo, press, settle, goOffline, goOnline, sandbox }) => {
    sandbox.next('POST /bazi/yunshi', { cut: true });
    await open('/');
    await see(fortuneOfLin(sandbox, 'daily'));
    await settle();
    await goOffline();
    await press('new_home.fortune.period.weekly');
    await see('new_home.lucky.retry');
    await goOnline();
    await see(fortuneOfLin(sandbox, 'weekly'));
    await seeNo('new_home.lucky.retry');
  },
);

flow(
  'says the same of a server out of reach on the home and in Me, until the network is back',
  { as: LIN.phoneNumber, expectErrors: /ERR_/ },
  async ({ open, press, see, goOffline, goOnline, sandbox }) => {
    sandbox.hold('GET /user-profiles', { cut: true });
    sandbox.hold('GET /users/me', { cut: true });
    await open('/');
    await see('Please check your network and try again.');
    await press('Me');
    await see('profile.me.retry');
    await see('Please check your network and try again.');
    sandbox.release();
    await goOffline();
    await goOnline();
    await see('Followers');
    await press('Home');
    await see(fortuneOfLin(sandbox, 'daily'));
  },
);

flow(
  'stays where a swipe has left it, whenever its last parts come',
  { as: LIN.phoneNumber },
  async ({ open, see, find, settle, page, sandbox }) => {
    sandbox.hold('GET /home/recommendations');
    await open('/');
    await settle();
    await page.mouse.move(200, 400);
    const topOf = async (name: string) => (await find(name).boundingBox())?.y ?? 0;
    const opened = await topOf('new_home.fortune.period.weekly');
    await page.mouse.wheel(0, 800);
    await see('new-home-section-header-recommendations');
    expect(await topOf('new_home.fortune.period.weekly')).toBe(opened - 800);

    // On to where nothing but the cards' placeholder is in view.
    await page.mouse.wheel(0, 800);
    const topOfCards = () => topOf('new-home-section-header-recommendations');
    await expect.poll(topOfCards).toBeLessThan(0);
    sandbox.release();
    await see('Moonlight tarot');
    expect(await topOfCards()).toBeLessThan(0);
  },
);

flow(
  'leads to the day’s details and to the birth chart, and back',
  { as: LIN.phoneNumber },
  async ({ open, press, see, page, sandbox }) => {
    await open('/');
    await press(fortuneOfLin(sandbox, 'daily'));
    await see('fortune-insight-daily-score');
    await page.goBack();
    await press('Birth chart');
    await see('natal-object-Sun');
    await page.goBack();
    await see(fortuneOfLin(sandbox, 'daily'));
  },
);

flow(
  'puts a question of the home to its character',
  { as: LIN.phoneNumber },
  async ({ open, press, see, scrollTo, page }) => {
    await open('/');
    await scrollTo('What does my sun sign say about love?');
    await press('new_home.ai_questions.refresh');
    await press('What kind of work suits my sign?');
    await page.waitForURL(/ai-talk-chat/);
    await see('What kind of work suits my sign?');
  },
);

flow(
  'turns the banners round by themselves, and opens one',
  { as: LIN.phoneNumber, motion: true },
  async ({ open, press, see, page }) => {
    await open('/');
    for (const index of [1, 2, 0]) {
      const dot = page.getByTestId(`home-banner-indicator-${index}`);
      await expect.poll(async () => (await dot.boundingBox())?.width).toBeGreaterThan(10);
    }
    await press('home-banner-image-articles-1');
    await see('The Star: hope after a storm');
  },
);
