import { expect, flow, LIN } from '@orlavo/e2e';

const USE_NOW = 'newcomer-consultation.vouchers.primary-action';

flow('welcomes a newcomer once, and keeps the offer on the home', { as: LIN.phoneNumber }, async (stage) => {
  const { open, reload, press, see, seeNo, settle, checkAccessibility, sandbox } = stage;
  sandbox.grantFreeCall(LIN.phoneNumber);
  await open('/');
  await see('Valid for 72 hours');
  await checkAccessibility('newcomer-welcome-modal');
  await press('Maybe Later');
  await reload();
  await see('1-on-1 voucher expires soon');
  await seeNo('newcomer-welcome-modal');

  await press('newcomer-consultation.badge.use-now');
  await see('FREE NOW');
  await checkAccessibility();
  await settle();
  sandbox.loseFreeCall(LIN.phoneNumber, 'expired');
  await press('newcomer_consultation.featured_masters.back');
  await see('new_home.header.menu');
  await seeNo('1-on-1 voucher expires soon');
});

flow('asks the server before a voucher is used', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, settle, checkAccessibility, page, sandbox } = stage;
  sandbox.grantFreeCall(LIN.phoneNumber, { freeDurationSeconds: 330 });
  sandbox.hold('GET /newcomer-consultation/me', { status: 503 });
  await open('/profile');
  await press('profile.me.myVouchers');
  await see('load-failed');
  await seeNo('No available vouchers');
  await settle();
  sandbox.release();
  await press('newcomer-consultation.vouchers.retry');
  await page.getByRole('img', { name: '6 MIN' }).waitFor();
  await checkAccessibility();

  await press(USE_NOW);
  await see('FREE NOW');
  await press('newcomer_consultation.featured_masters.back');
  await see(USE_NOW);
  await settle();
  sandbox.loseFreeCall(LIN.phoneNumber, 'used');
  await press(USE_NOW);
  await see('Voucher data changed');
  await see('voucher-used');
  expect(page.url()).toContain('/my-vouchers');
});

flow(
  'shows no free master as a paid one while the gift is unknown',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, settle, sandbox } = stage;
    sandbox.grantFreeCall(LIN.phoneNumber);
    sandbox.hold('GET /newcomer-consultation/me', { status: 503 });
    await open('/newcomer-featured-masters');
    await see('load-failed');
    await settle();
    sandbox.release();
    await press('newcomer_consultation.featured_masters.retry');
    await see('FREE NOW');
  },
);
