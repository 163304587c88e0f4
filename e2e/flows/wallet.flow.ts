import { expect, flow, LIN, type Stage } from '../flow';
import { answerPayment } from '../payment';

const RECHARGE = 'payment.my_wallet.start_recharge';
const RECHECK = 'payment.my_wallet_history.recheck_order';
const CONSENT = 'apple-refund-data-consent-toggle';
const HISTORY = 'GET /payments/purchases/history';
const AS_LIN = { as: LIN.phoneNumber };

const seeBalance = ({ find }: Stage, coins: string) =>
  expect.poll(() => find('wallet-balance').innerText()).toBe(coins);
const newestOrder = ({ find }: Stage) => expect.poll(() => find('payment-history-card').innerText());

flow('buys coins in the store, and finds the order in the history', AS_LIN, async (stage) => {
  const { open, press, doubleTap, see, seeNo, checkAccessibility, page, sandbox } = stage;
  sandbox.setCoins(LIN.phoneNumber, 500);
  await open('/profile');
  await press('profile.me.open_wallet');
  await seeBalance(stage, '500');
  await press('Popular');
  await checkAccessibility();
  await doubleTap(RECHARGE);
  await answerPayment(page);
  await see('Recharge successful.');
  await seeBalance(stage, '1,120');
  expect(sandbox.paymentsMade()).toHaveLength(1);

  await press('payment.my_wallet.open_history');
  await newestOrder(stage).toMatch(/Completed.*620.*\d\d \w{3} \d{4}, \d\d:\d\d/s);
  await seeNo(RECHECK);
  sandbox.setCoins(LIN.phoneNumber, 40);
  await page.goBack();
  await seeBalance(stage, '40');
  await page.goBack();
  await see('profile.me.open_wallet');
});

flow('pays with WeChat only once that is confirmed', { ...AS_LIN, locale: 'en-CN' }, async (stage) => {
  const { open, press, see, seeNo, page, sandbox } = stage;
  sandbox.setCoins(LIN.phoneNumber, 0);
  await open('/my-wallet');
  await press('recharge-package-300');
  await press(RECHARGE);
  await press('payment-provider-wechat');
  expect(sandbox.requests).not.toContain('POST /payments/native/orders');
  await press('payment.my_wallet.confirm_native_payment_provider');
  await answerPayment(page, 'fail');
  await see('WeChat payment was not completed.');
  await seeNo('recharge-native-payment-sheet');

  await press(RECHARGE);
  await press('payment.my_wallet.confirm_native_payment_provider');
  await answerPayment(page);
  await seeBalance(stage, '300');
});

flow('shows no balance and sells nothing until the server answers', AS_LIN, async (stage) => {
  const { open, press, see, seeNo, find, sandbox } = stage;
  sandbox.setCoins(LIN.phoneNumber, 70);
  sandbox.hold('POST /app/bootstrap', { status: 503 });
  sandbox.hold('GET /payments/products', { status: 503 });
  await open('/my-wallet');
  await see('payment.my_wallet.retry_products');
  await seeBalance(stage, '--');
  expect(await find(RECHARGE).isDisabled()).toBe(true);
  sandbox.release('GET /payments/products');
  await press('payment.my_wallet.retry_products');
  await see('recharge-package-60');
  await seeNo('payment.my_wallet.retry_products');
  await see("Your balance couldn't be loaded.");
  sandbox.release();
  await press('payment.my_wallet.retry_balance');
  await seeBalance(stage, '70');
});

flow(
  'sells what it knows beside a kind that is new',
  { ...AS_LIN, expectErrors: /can’t be read/ },
  async (stage) => {
    const { open, see, seeNo, page } = stage;
    await page.route('**/payments/products?*', async (route) => {
      const response = await route.fetch();
      const { products } = await response.json();
      await route.fulfill({
        response,
        json: {
          products: products.map((one: { coins: number }) =>
            one.coins === 60 ? { ...one, benefitType: 'moons' } : one,
          ),
        },
      });
    });
    await open('/my-wallet');
    await see('recharge-package-300');
    await seeNo('recharge-package-60');
  },
);

flow('follows an order that is being checked until its coins arrive', AS_LIN, async (stage) => {
  const { open, press, see, settle, find, sandbox } = stage;
  const refreshes = () => sandbox.requests.filter((request) => request === 'POST /app/bootstrap').length;
  sandbox.seedPurchase(LIN.phoneNumber, { purchasedAt: null, reconciliation: { status: 'manual_review' } });
  await open('/my-wallet-history');
  await newestOrder(stage).toContain('Needs review');
  await newestOrder(stage).not.toContain('1970');
  sandbox.next('POST /payments/apple-iap/intents/*/recheck', { status: 503 });
  await press(RECHECK);
  await see("The order couldn't be checked.");

  sandbox.seedPurchase(LIN.phoneNumber, { reconciliation: { status: 'processing', canRecheck: false } });
  sandbox.hold(HISTORY);
  await press(RECHECK);
  await expect.poll(() => find(RECHECK).innerText()).toBe('Checking');
  sandbox.release();
  await newestOrder(stage).toContain('We are confirming this payment');
  await settle();

  const refreshedBefore = refreshes();
  sandbox.settlePurchases();
  await newestOrder(stage).toContain('Completed');
  await expect.poll(refreshes).toBe(refreshedBefore + 1);
});

flow('shows her consent as the server has it', AS_LIN, async (stage) => {
  const { open, reload, press, see, seeNo, find, checkAccessibility, sandbox } = stage;
  const route = '/payments/apple-iap/consumption-consent';
  const consent = () => expect.poll(() => find(CONSENT).getAttribute('aria-checked'));
  sandbox.hold(`GET ${route}`, { status: 503 });
  await open('/apple-refund-data-consent');
  await see('payments.apple_refund_data_consent.retry');
  await seeNo(CONSENT);
  sandbox.release();
  await press('payments.apple_refund_data_consent.retry');

  sandbox.next(`POST ${route}`, { status: 409 });
  await press(CONSENT);
  await see("Your choice couldn't be loaded or saved.");
  await consent().toBe('false');
  await checkAccessibility();
  await press(CONSENT);
  await consent().toBe('true');
  await reload();
  await consent().toBe('true');
});
