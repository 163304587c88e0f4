/*
 * Covers the reports from the list over the preview and the purchase to the finished report. Coins
 * and the free benefit are set in the sandbox before a page opens, as the prices and the ways to
 * pay depend on them.
 */
import { expect, LIN, onPhone, opens } from '@orlavo/phone';
import { viewsOfType } from '../harness/views';

onPhone(
  'lists the reports, at their price or for free',
  { as: LIN.phoneNumber },
  async ({ open, see, sandbox }) => {
    // A benefit neither reserved nor used makes love_2026 free, while the portrait keeps its
    // price.
    await sandbox.setOnboarding(LIN.phoneNumber, {
      benefit: { status: 'available', reservedReportId: null, usedAt: null },
    });
    await open('/reports');
    await see('report-free-price-mark-love_2026');
    await see('report-original-price-soulmate_portrait');
    await see('68 ORLAVO Coins');
  },
);

onPhone('buys a report from its preview', { as: LIN.phoneNumber }, async ({ open, press, see, sandbox }) => {
  // Gives the buyer the coins that the purchase below is paid with.
  await sandbox.setCoins(LIN.phoneNumber, 100);
  // The preview asks for the list anew, which lies beneath it.
  await open('/reports');
  await open('/report-preview?reportId=love_2026');
  await press('reports.preview.purchase');
  await see('report-payment-method-orlavo-coins');
  await press('report-purchase-confirm');
  await see('report-detail-webview-layer');
});

onPhone('chooses whom a report is for', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/report-preview?reportType=career_2026');
  await press('reports.preview.purchase');
  await press('report-purchase-change-profile');
  await see('report-profile-selector-other-card');
});

// The last native screen is the one on top. If there were none, the check would fail too, as
// undefined is not false.
opens('/report-preview?flow=onboarding&reportType=career_2026', async () => {
  // A swipe would lead to the first steps, and from there back here.
  expect(viewsOfType('RNSScreen').at(-1)?.props.gestureEnabled).toBe(false);
});

opens('/report-detail?reportType=wealth_2026&demo=1');
