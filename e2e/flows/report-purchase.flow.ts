import { answerPayment, expect, flow, LIN, type Visitor } from '@orlavo/e2e';

const PHONE = LIN.phoneNumber;
const PREVIEW = '/report-preview?reportId=love_2026';
const UNLOCK = 'reports.preview.purchase';
const CONFIRM = 'report-purchase-confirm';

const readInPage = ({ page }: Pick<Visitor, 'page'>, text: string) =>
  page.frameLocator('iframe >> visible=true').getByText(text).first().waitFor();

const METHODS = [
  { method: 'orlavo-coins', locale: 'en', coinsLeft: 32 },
  { method: 'google', locale: 'en', coinsLeft: 100 },
  { method: 'alipay', locale: 'en-CN', coinsLeft: 100 },
] as const;

for (const { method, locale, coinsLeft } of METHODS) {
  for (const isAnswerLost of [false, true]) {
    const name = `sells a report once by ${method}${isAnswerLost ? ', over a lost answer and a reload' : ''}`;
    flow(name, { as: PHONE, locale }, async (visitor) => {
      const { open, press, doubleTap, see, reload, page, sandbox } = visitor;
      async function order() {
        await press(UNLOCK);
        await press(`report-payment-method-${method}`);
        await doubleTap(CONFIRM);
      }
      sandbox.setCoins(PHONE, 100);
      await open(PREVIEW);
      await readInPage(visitor, 'A first look for Aries');

      // The server takes the money, and nothing that it says afterwards arrives.
      const isInCoins = method === 'orlavo-coins';
      if (isAnswerLost) {
        if (isInCoins) sandbox.next('POST /report-purchases', { loseAnswer: true });
        if (method === 'google') sandbox.next('POST /report-purchases/*/confirm', { loseAnswer: true });
        sandbox.hold('GET /report-purchases/**', { cut: true });
      }
      await order();
      if (!isInCoins) await answerPayment(page);
      if (isAnswerLost) {
        await see('you won’t be charged twice');
        sandbox.release();
        await reload();
        await order();
      }

      await readInPage(visitor, 'Written for Lin Yue');
      expect(sandbox.reportOrdersOf(PHONE)).toMatchObject([{ paymentMethod: method, status: 'completed' }]);
      expect(sandbox.coinsOf(PHONE)).toBe(coinsLeft);
      expect(sandbox.paymentsMade()).toHaveLength(isInCoins ? 0 : 1);
    });
  }
}

flow('sells nothing to a full device until there is room', { as: PHONE }, async (visitor) => {
  const { open, press, see, page, sandbox } = visitor;
  sandbox.setCoins(PHONE, 100);
  await open(PREVIEW);
  await press(UNLOCK);
  // Filled to the brim, it would have room again as soon as the app lets go of anything.
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
    };
    Object.assign(window, { makeRoom: () => Object.assign(Storage.prototype, { setItem }) });
  });
  await press(CONFIRM);
  await see('Nothing was charged');
  expect(sandbox.reportOrdersOf(PHONE)).toEqual([]);
  await page.evaluate('void makeRoom()');
  await press(UNLOCK);
  await press(CONFIRM);
  await readInPage(visitor, 'Written for Lin Yue');
  expect(sandbox.coinsOf(PHONE)).toBe(32);
});

flow('recharges on the way, buys for two, and finds the report again', { as: PHONE }, async (visitor) => {
  const { open, press, see, find, page, sandbox, checkAccessibility } = visitor;
  sandbox.setCoins(PHONE, 67);
  sandbox.changeReport('love_2026', { requiredProfileCount: 2 });
  await open(PREVIEW);
  await press(UNLOCK);
  await press('report-purchase-recharge');
  await press('reports.preview.recharge.start_recharge');
  await answerPayment(page);

  await see('Selected 1 / 2');
  await see('LY');
  expect(await find(CONFIRM).isDisabled()).toBe(true);
  await checkAccessibility('report-purchase-sheet');
  await press('report-purchase-change-profile');
  await press('Daniel');
  await press('report-profile-selector-confirm');
  await see('Selected 2 / 2');
  await press(CONFIRM);
  await readInPage(visitor, 'Lin Yue and Daniel');

  await press('reports.detail.back');
  await page.waitForURL('/reports');
  await open('/my-reports');
  await see('Completed');
  await checkAccessibility();
  await press('View');
  await readInPage(visitor, 'Venus in Gemini');
});

flow('offers a recharge when the coins went on another device', { as: PHONE }, async (visitor) => {
  const { open, press, see, sandbox } = visitor;
  sandbox.setCoins(PHONE, 100);
  await open(PREVIEW);
  await press(UNLOCK);
  await see('Balance: 100 ORLAVO Coins');
  sandbox.setCoins(PHONE, 0);
  await press(CONFIRM);
  await see('Insufficient ORLAVO Coins. Please recharge first.');
  await press(UNLOCK);
  await see('report-purchase-recharge');
});

flow(
  'says so when the store is left, the report can’t be written, or is there after its buyer has gone on',
  { as: PHONE, expectErrors: /503/ },
  async (visitor) => {
    const { open, press, see, find, page, sandbox } = visitor;
    sandbox.setCoins(PHONE, 100);
    await open(PREVIEW);
    await press(UNLOCK);
    await press('report-payment-method-google');
    await press(CONFIRM);
    await answerPayment(page, 'cancel');
    await find('report-purchase-sheet').waitFor({ state: 'detached' });

    sandbox.steerNextReportOrder({ failsAt: 'generation_failed' });
    await press(UNLOCK);
    await press(CONFIRM);
    await see('Report generation failed');
    expect(sandbox.coinsOf(PHONE)).toBe(100);
    await press(UNLOCK);
    await see('Balance: 100 ORLAVO Coins');

    const WRITTEN_IN_MS = 600_000;
    sandbox.steerNextReportOrder({ startMs: WRITTEN_IN_MS });
    await press(CONFIRM);
    await see('Your report is being generated');
    await press('report-purchase-close');
    await find('report-purchase-sheet').waitFor({ state: 'detached' });
    await press('reports.preview.back');
    await page.waitForURL('/reports');
    sandbox.advanceClock(WRITTEN_IN_MS);
    await see('Your report is ready');

    // Google doesn't let go of what it has sold.
    await open('/report-preview?reportId=wealth_2026');
    await press(UNLOCK);
    await press('report-payment-method-google');
    sandbox.failNextInStore('finish', 4);
    await press(CONFIRM);
    await answerPayment(page);
    await see('Your report is ready');
    await find('report-purchase-sheet').waitFor({ state: 'detached' });

    // What is paid for in cash comes with the next launch.
    await open('/report-preview?reportId=career_2026');
    await press(UNLOCK);
    await press('report-payment-method-google');
    await press(CONFIRM);
    // It shows for a moment.
    await Promise.all([see('Payment pending'), answerPayment(page, 'pay-later')]);
    // An open app would hear of it at once.
    await page.goto('about:blank');
    sandbox.payAtShop();
    await open();
    await see('Your report is ready');
  },
);

flow(
  'opens a report again that was left, and sells the same for somebody else',
  { as: PHONE },
  async (visitor) => {
    const { open, press, see, find, page, sandbox } = visitor;
    const WRITTEN_IN_MS = 600_000;
    sandbox.setCoins(PHONE, 100);
    sandbox.steerNextReportOrder({ startMs: WRITTEN_IN_MS });
    await open(PREVIEW);
    await press(UNLOCK);
    await press(CONFIRM);
    await see('Your report is being generated');
    await press('report-purchase-close');
    await find('report-purchase-sheet').waitFor({ state: 'detached' });
    await press('reports.preview.back');
    await page.waitForURL('/reports');
    sandbox.advanceClock(WRITTEN_IN_MS);
    await see('Your report is ready');
    // It could be read before its last page was written.
    await sandbox.advanceClock(WRITTEN_IN_MS);

    await open('/report-preview?reportId=wealth_2026');
    await press(UNLOCK);
    await press('report-payment-method-google');
    await press(CONFIRM);
    await answerPayment(page);
    await page.waitForURL(/report-detail/);

    // The coins that are left pay for no other.
    await open(PREVIEW);
    await press(UNLOCK);
    await press('report-purchase-change-profile');
    await press('Daniel');
    await press('report-profile-selector-confirm');
    await see('report-purchase-recharge');
    await press('report-purchase-close');
    await press(UNLOCK);
    await press(CONFIRM);
    await page.waitForURL(/report-detail/);
    expect(sandbox.coinsOf(PHONE)).toBe(32);
  },
);

flow(
  'turns the preview to another profile without loading it again',
  { as: PHONE, expectErrors: /503/ },
  async (visitor) => {
    const { open, press, page, checkAccessibility } = visitor;
    await page.route('**/site/reports/**', (route) => route.fulfill({ status: 503, body: '' }));
    await open(PREVIEW);
    await visitor.see('Unable to load reports');
    await page.unroute('**/site/reports/**');
    await press('reports.preview.retry');
    await readInPage(visitor, 'A first look for Aries');
    await checkAccessibility();

    let loads = 0;
    page.on('request', (request) => {
      if (request.url().includes('/site/reports/')) loads += 1;
    });
    await press('report-preview-profile-switch');
    await press('Daniel');
    await readInPage(visitor, 'A first look for Virgo');
    expect(loads).toBe(0);
  },
);
