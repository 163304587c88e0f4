import { expect, flow, LIN, NEW_PHONE_NUMBER } from '@orlavo/e2e';

flow(
  'lists the reports with their prices, and leads to a preview and back',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async (visitor) => {
    const { open, press, see, find, page, sandbox, checkAccessibility } = visitor;
    await open('/reports');
    await see('12,840 unlocked');
    sandbox.hold('GET /reports/catalog', { status: 503 });
    await page.getByRole('button', { name: 'Refresh' }).press('Enter');
    await see('Something went wrong');
    sandbox.release();
    expect(await find('report-price-soulmate_portrait').textContent()).toBe('68');
    expect(await find('report-original-price-soulmate_portrait').textContent()).toBe('128');
    await checkAccessibility();

    await press('report-preview-comprehensive_exploration_2026');
    await page.waitForURL('/report-preview?reportId=comprehensive_exploration_2026');
    await page.goBack();
    await expect.poll(() => find('reports-scroll').evaluate((list) => list.scrollTop)).toBeGreaterThan(0);
    await press('reports-soulmate-featured');
    await page.waitForURL('/soulmate-portrait');
  },
);

flow(
  'offers a newcomer every report but the portrait for free, once the server answers',
  { as: NEW_PHONE_NUMBER },
  async ({ open, press, see, page, sandbox }) => {
    sandbox.setOnboarding(NEW_PHONE_NUMBER, { stage: 'skipped' });
    sandbox.sellReportsLikeAnOlderServer();
    sandbox.hold('GET /reports/catalog', { status: 503 });
    await open('/reports');
    await see('Unable to load reports');
    sandbox.release();
    await press('reports-retry');
    await see('report-free-now-love_2026');
    await see('report-price-soulmate_portrait');
    expect(await page.getByRole('img', { name: '88 ORLAVO Coins, Free' }).count()).toBe(1);
  },
);

flow(
  'opens a free report that was ordered on another device, once it can be read',
  { as: LIN.phoneNumber },
  async (phone) => {
    const { invite, sandbox } = phone;
    const PREVIEW = '/report-preview?reportId=love_2026';
    const WRITTEN_IN_MS = 600_000;
    sandbox.setOnboarding(LIN.phoneNumber, {
      benefit: { status: 'available', reservedReportId: null, usedAt: null },
    });
    sandbox.steerNextReportOrder({ startMs: WRITTEN_IN_MS });
    await phone.open(PREVIEW);
    await phone.press('New users unlock free');
    await phone.press('report-purchase-confirm');
    await phone.see('Generating report');

    const tablet = await invite({ as: LIN.phoneNumber });
    await tablet.open(PREVIEW);
    await tablet.see('Generating report');
    await tablet.settle();
    sandbox.advanceClock(WRITTEN_IN_MS);
    await tablet.page.waitForURL(/report-detail/);
  },
);
