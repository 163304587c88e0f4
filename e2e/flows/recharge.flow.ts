import { answerPayment, CHEN, expect, flow, LIN, type Stage } from '@orlavo/e2e';

const SUCCESS = 'Recharge successful.';
const BEING_CHECKED = 'Please do not pay again.';
const START = 'payment.my_wallet.start_recharge';
const CONFIRM = 'payment.my_wallet.confirm_native_payment_provider';
// A page of the site, on which no app runs.
const AWAY = '/site/store/purchases';
const VERIFY = 'POST /payments/purchases/verify';
const ORDER_STATUS = 'GET /payments/native/orders/*';

// A development build sells as the device's region would have it.
const CHANNELS = [
  { provider: 'google', locale: 'en-MY', answer: VERIFY },
  { provider: 'alipay', locale: 'en-CN', answer: ORDER_STATUS },
  { provider: 'wechat', locale: 'en-CN', answer: ORDER_STATUS },
] as const;
const [GOOGLE] = CHANNELS;
const AS_LIN = { as: LIN.phoneNumber };

type Channel = (typeof CHANNELS)[number];

async function start({ press, see }: Stage, { provider }: Channel, tap = press) {
  await see(provider === 'google' ? 'RM 4.90' : '¥6.00');
  await tap(START);
  if (provider === 'google') return;
  await press(`payment-provider-${provider}`);
  await tap(CONFIRM);
}

for (const channel of CHANNELS) {
  const { provider, locale, answer } = channel;
  flow(`${provider}: a cancel, a purchase, and one over a reload`, { ...AS_LIN, locale }, async (stage) => {
    const { open, see, find, page, sandbox } = stage;
    await open('/my-wallet');
    await start(stage, channel);
    await answerPayment(page, 'cancel');
    await find(START).click({ trial: true });
    expect(await find('was not completed').count()).toBe(0);

    await see('2,680');
    sandbox.next('POST /app/bootstrap', { status: 500 });
    await start(stage, channel);
    await answerPayment(page);
    await see(SUCCESS);
    await see('2,740');

    sandbox.hold(answer, { cut: true });
    sandbox.holdWalletNotices();
    await start(stage, channel);
    await answerPayment(page);
    await see(provider === 'google' ? 'cannot be confirmed yet' : BEING_CHECKED);
    await page.goto(AWAY);
    sandbox.release();
    sandbox.releaseWalletNotices();
    await open('/my-wallet');
    await see('2,800');
    expect(sandbox.paymentsMade()).toMatchObject([{ provider }, { provider }]);
  });
}

flow(
  'charges once for a double tap, also when the store fails after taking the money',
  AS_LIN,
  async (stage) => {
    const { open, see, doubleTap, page, sandbox } = stage;
    await open('/my-wallet');
    await start(stage, GOOGLE, doubleTap);
    await answerPayment(page, 'pay-silently');
    await see(SUCCESS);
    await see('2,740');
    expect([await page.getByTestId('payment-page').count(), sandbox.paymentsMade().length]).toEqual([0, 1]);
  },
);

flow('keeps the coins for the account that paid, and brings them at its return', AS_LIN, async (stage) => {
  const { open, see, page, sandbox } = stage;
  const other = await stage.newWindow();
  await other.open('/settings');
  await other.see('profile.settings.logout');
  async function changeTo({ phoneNumber }: { phoneNumber: string }) {
    const session = JSON.stringify({
      authSession: sandbox.signIn(phoneNumber),
      lastCompletionMethod: 'phone',
    });
    await page.goto(AWAY);
    await page.evaluate((value) => localStorage.setItem('orlavo.secure.auth.store', value), session);
  }

  await open('/my-wallet');
  await start(stage, GOOGLE);
  sandbox.hold(VERIFY, { cut: true });
  await answerPayment(page);
  await see('cannot be confirmed yet');
  await other.press('profile.settings.logout');
  await other.press('confirm-logout');
  await page.waitForURL('/login');
  await other.page.close();
  sandbox.release();

  await changeTo(CHEN);
  await open('/my-wallet');
  await start(stage, GOOGLE);
  await see('order status in Google Play');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(2680);

  await changeTo(LIN);
  await open('/');
  await see(SUCCESS);
  expect([LIN, CHEN].map(({ phoneNumber }) => sandbox.coinsOf(phoneNumber))).toEqual([2740, 0]);
  expect(sandbox.paymentsMade()).toHaveLength(1);
});

flow('sells in the sheet only what the store has priced', AS_LIN, async (stage) => {
  const { open, press, see, find, page, sandbox, checkAccessibility } = stage;
  sandbox.spendTarotReadings(LIN.phoneNumber);
  sandbox.setCoins(LIN.phoneNumber, 0);
  sandbox.failNextInStore('prices');
  sandbox.withdrawFromStore('orlavo.coins.60');
  await open('/ai-talk-launch?launchRoleId=tarot');
  await press('tarot-unlock-readings-button');
  await press('tarot-credit-pack-tarot-10');
  await press('tarot-purchase-button');
  await see('The store cannot be reached right now.');
  expect(await find('tarot.billing.recharge.start_recharge').isDisabled()).toBe(true);
  await press('tarot.billing.recharge.retry_products');
  await see('recharge-package-300');
  expect(await find('recharge-package-60').count()).toBe(0);
  await checkAccessibility('recharge-package-sheet');

  sandbox.answerNextRecharge('received');
  await press('tarot.billing.recharge.start_recharge');
  await answerPayment(page);
  await see(BEING_CHECKED);
  await press('tarot.billing.recharge.close');
  await see('tarot-purchase-button');
});
