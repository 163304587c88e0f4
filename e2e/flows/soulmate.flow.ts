import { answerPayment, expect, flow, LIN, type Stage } from '@orlavo/e2e';
import sharp from 'sharp';

const AS_LIN = { as: LIN.phoneNumber };
/** For somebody who wants less motion, a portrait is there without a reveal. */
const SEES_REVEAL = { ...AS_LIN, motion: true } as const;
const PORTRAIT = 'GET /soulmate-portraits/*';
const COINS = 500;
const FIRST_PRICE = 68;

async function order({ open, press, sandbox }: Stage) {
  sandbox.setCoins(LIN.phoneNumber, COINS);
  await open('/soulmate-portrait');
  await press('soulmate-gender-female');
  await press('soulmate.preview.generate');
  await press('report-purchase-confirm');
}

flow(
  'reveals a portrait, saves it, finds it again in My reports, and sells the next at its full price',
  SEES_REVEAL,
  async (stage) => {
    const { press, see, find, page, sandbox, checkAccessibility } = stage;
    const picture = () => find('soulmate-result-picture').locator('img').getAttribute('src');
    await page.addInitScript('window.showDirectoryPicker = undefined');
    sandbox.refuseNextPortrait('SOULMATE_PROFILE_INVALID');
    await order(stage);
    await see('Creating your portrait…');
    await see('soulmate.result.save');
    await see('your chart has least of');
    await checkAccessibility();
    const first = await picture();

    const [file] = await Promise.all([page.waitForEvent('download'), press('soulmate.result.save')]);
    const { format } = await sharp(await file.path()).metadata();
    expect([file.suggestedFilename(), format]).toEqual(['soulmate-portrait.jpg', 'jpeg']);

    await press('soulmate.result.replay');
    await press('soulmate-gender-male');
    await checkAccessibility();
    await press('soulmate.preview.generate');
    await press('report-purchase-confirm');
    await see('soulmate.result.save');
    expect(await picture()).not.toBe(first);
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - FIRST_PRICE - 128);

    await press('soulmate.preview.back');
    await press('reports-purchased-action');
    sandbox.hold(PORTRAIT, { status: 503 });
    await press(`my-reports-view-${sandbox.reportOrdersOf(LIN.phoneNumber)[0]?.purchaseId}`);
    await see('The portrait could not be loaded.');
    sandbox.release();
    await press('soulmate.preview.generate');
    await see('soulmate.result.save');
    expect(await picture()).toBe(first);
    expect(await page.getByText('Reveal again').count()).toBe(0);
  },
);

flow(
  'comes back to the checkout after a recharge, and says when the offer is out of reach',
  AS_LIN,
  async ({ open, press, see, page, sandbox }) => {
    sandbox.setCoins(LIN.phoneNumber, 10);
    sandbox.hold('GET /reports/catalog', { status: 503 });
    await open('/soulmate-portrait');
    await see(LIN.name);
    await press('soulmate.preview.generate');
    await see('Unable to load reports');
    sandbox.release();
    await press('soulmate.preview.generate');
    await press('report-purchase-recharge');
    await press('soulmate.purchase.recharge.start_recharge');
    await answerPayment(page, 'pay');
    await press('report-purchase-confirm');
    await see('soulmate.result.save');
  },
);

flow(
  'waits for the profiles, sells by the store, and reveals anew after a hidden tab',
  SEES_REVEAL,
  async (stage) => {
    const { open, press, see, find, page, sandbox } = stage;
    sandbox.hold('GET /user-profiles', { status: 503 });
    await open('/soulmate-portrait');
    await see('reports.profiles.retry');
    expect(await find('soulmate.preview.generate').isDisabled()).toBe(true);
    sandbox.release();
    await press('reports.profiles.retry');
    await press('soulmate.preview.generate');
    await press('report-payment-method-google');
    await press('report-purchase-confirm');
    await answerPayment(page);
    await find('soulmate-revealing').or(find('soulmate.result.save')).waitFor();
    await stage.showTab('hidden');
    await stage.showTab('visible');
    await see('soulmate.result.save');
    expect(sandbox.paymentsMade()).toHaveLength(1);
  },
);

flow("keeps the first portrait's price for one of two windows", AS_LIN, async (first) => {
  const { sandbox } = first;
  const second = await first.newWindow();
  await second.open('/soulmate-portrait');
  await second.press('soulmate.preview.generate');
  await second.see('report-first-discount-original-price');
  await order(first);
  await first.see('soulmate.result.save');
  await second.press('report-purchase-confirm');
  await second.see('The price has changed.');
  await second.seeNo('report-first-discount-original-price');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - FIRST_PRICE);
  await second.press('report-purchase-confirm');
  await second.see('soulmate.result.save');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - FIRST_PRICE - 128);
});

flow('shows each wish its own portrait after the app was closed on the first', AS_LIN, async (stage) => {
  const { press, see, sandbox } = stage;
  const orders = () => sandbox.reportOrdersOf(LIN.phoneNumber);
  sandbox.hold('GET /report-purchases/*');
  await order(stage);
  await expect.poll(() => orders()[0]?.status).toBe('completed');
  await stage.reload();
  sandbox.release();
  await see('soulmate-placeholder-female');
  await press('soulmate-gender-male');
  await press('soulmate.preview.generate');
  await press('report-purchase-confirm');
  await see('soulmate.result.save');
  await press('soulmate.result.replay');
  await press('soulmate-gender-female');
  await press('soulmate.preview.generate');
  await see('soulmate.result.save');
  const loaded = new Set(
    sandbox.requests.filter((request) => request.startsWith('GET /soulmate-portraits/')),
  );
  const [first, second] = orders().map(({ resultId }) => `GET /soulmate-portraits/${resultId}`);
  expect([...loaded]).toEqual([second, first]);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - FIRST_PRICE - 128);
});

const MISHAPS: Record<string, (stage: Stage) => Promise<void>> = {
  'its picture is broken': async (stage) => {
    stage.sandbox.spoilNextPortraitPicture();
    await order(stage);
    await stage.see('The portrait image could not be displayed.');
  },
  'the painter fails': async (stage) => {
    stage.sandbox.refuseNextPortrait('SOULMATE_PROVIDER_UNAVAILABLE');
    await order(stage);
    await stage.see('The portrait could not be loaded.');
  },
  'the tab is hidden while it is painted': async (stage) => {
    stage.sandbox.hold(PORTRAIT);
    await order(stage);
    await stage.see('soulmate-waiting');
    await stage.showTab('hidden');
    await stage.seeNo('soulmate-waiting');
    await stage.showTab('visible');
  },
  'the page is reloaded while it is painted': async (stage) => {
    stage.sandbox.hold(PORTRAIT);
    await order(stage);
    await stage.see('soulmate-waiting');
    await stage.reload();
  },
  'the page is reloaded before the order is heard to be paid': async (stage) => {
    const { sandbox } = stage;
    sandbox.hold('GET /report-purchases/*');
    await order(stage);
    await expect.poll(() => sandbox.reportOrdersOf(LIN.phoneNumber)[0]?.status).toBe('completed');
    await stage.reload();
  },
  'the answer to the order is lost': async (stage) => {
    stage.sandbox.next('POST /report-purchases', { loseAnswer: true });
    await order(stage);
    await stage.seeNo('report-purchase-sheet');
  },
};

for (const [mishap, happen] of Object.entries(MISHAPS)) {
  flow(`charges a portrait once when ${mishap}`, AS_LIN, async (stage) => {
    const { press, see, sandbox } = stage;
    await happen(stage);
    sandbox.release();
    await see('soulmate-placeholder-female');
    await press('soulmate.preview.generate');
    await see('soulmate.result.save');
    expect(sandbox.reportOrdersOf(LIN.phoneNumber)).toHaveLength(1);
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - FIRST_PRICE);
  });
}
