/*
 * Puts a recharge through double taps, refusals, lost answers and reloads, and checks that coins
 * and payments still agree. shopAt adds to a stage what differs between the providers and the
 * steps for paying; each entry of CASES walks a shop through one mishap; mishapsAt turns every
 * entry into a flow and adds one in which the account changes. payUnanswered leaves an answer held
 * in the sandbox, and its caller has to release it.
 */
import { answerPayment, CHEN, expect, flow, LIN, paymentPage, type Stage } from '@orlavo/e2e';

const COINS = 60;
export const SUCCESS = 'Recharge successful.';
const BEING_CHECKED = 'Please do not pay again.';
const START = 'payment.my_wallet.start_recharge';
const CONFIRM = 'payment.my_wallet.confirm_native_payment_provider';
const VERIFY = 'POST /payments/purchases/verify';
const ORDER_STATUS = 'GET /payments/native/orders/*';

// A development build sells as the device's region would have it.
const CHANNELS = {
  google: { locale: 'en-MY', answer: VERIFY, notPaid: 'order status in Google Play' },
  alipay: { locale: 'en-CN', answer: ORDER_STATUS, notPaid: 'Alipay payment was not completed' },
  wechat: { locale: 'en-CN', answer: ORDER_STATUS, notPaid: 'WeChat payment was not completed' },
} as const;

type Provider = keyof typeof CHANNELS;

export function shopAt(stage: Stage, provider: Provider) {
  const { press, see, page, sandbox } = stage;
  const channel = CHANNELS[provider];
  const isStore = provider === 'google';
  // The price is awaited first, since it shows that the products have loaded. The store needs one
  // press; the other providers are chosen and confirmed, and the given tap is used for both main
  // buttons.
  async function start(tap = press) {
    await see(isStore ? 'RM 4.90' : '¥6.00');
    await tap(START);
    if (isStore) return;
    await press(`payment-provider-${provider}`);
    await tap(CONFIRM);
  }
  return {
    ...stage,
    ...channel,
    isStore,
    start,
    async pay(choice?: Parameters<typeof answerPayment>[1]) {
      await start();
      await answerPayment(page, choice);
    },
    /** Pays, and leaves the app waiting for the server. */
    async payUnanswered() {
      sandbox.hold(channel.answer);
      await start();
      // The wait is set up before the payment so that a quick request is not missed. Its pattern
      // covers the store's verification and the others' order status.
      const asked = page.waitForRequest(/\/purchases\/verify$|\/native\/orders\/\w+$/);
      await answerPayment(page);
      await asked;
    },
  };
}

/**
 * The number is how many payments must have been made and credited after the walk.
 */
type Case = [name: string, payments: number, walk: (shop: ReturnType<typeof shopAt>) => Promise<unknown>];

const CASES: Case[] = [
  [
    'a double tap',
    1,
    async ({ start, doubleTap, page, see }) => {
      await start(doubleTap);
      await answerPayment(page);
      await see(SUCCESS);
    },
  ],
  [
    'a cancelled payment',
    0,
    async ({ pay, find, notPaid }) => {
      await pay('cancel');
      // The trial click waits until the button is usable again; only then does the absence of a
      // message mean something.
      await find(START).click({ trial: true });
      expect(await find(notPaid).count()).toBe(0);
    },
  ],
  [
    'a failed payment',
    0,
    async ({ pay, see, notPaid }) => {
      await pay('fail');
      await see(notPaid);
    },
  ],
  [
    'a refusal before the payment',
    0,
    async ({ start, see, sandbox, isStore, settle }) => {
      // The page's first requests must be over, or one of them could use up the refusal meant for
      // the recharge.
      await settle();
      sandbox.next(isStore ? 'GET /payments/products' : 'POST /payments/native/orders', { status: 503 });
      await start();
      await see('You have not been charged.');
    },
  ],
  [
    'a refusal after the payment',
    0,
    async ({ pay, see, sandbox }) => {
      sandbox.answerNextRecharge('rejected');
      await pay();
      await see(BEING_CHECKED);
    },
  ],
  [
    'a lost answer',
    1,
    async ({ pay, see, reload, sandbox, answer, isStore }) => {
      sandbox.next(answer, { loseAnswer: true });
      await pay();
      await see(isStore ? 'cannot be confirmed yet' : SUCCESS);
      // The store's purchase is taken up again after a reload, whereas the other providers reach
      // success without one.
      if (isStore) await reload();
    },
  ],
  [
    'a late answer',
    1,
    async ({ pay, see, reload, sandbox }) => {
      sandbox.answerNextRecharge('received');
      await pay();
      await see(BEING_CHECKED);
      sandbox.settlePurchases();
      await reload();
    },
  ],
  [
    'a reload before the payment',
    0,
    async ({ start, page, reload }) => {
      await start();
      await paymentPage(page).locator('#pay').waitFor();
      await reload();
    },
  ],
  [
    'a reload before the server has heard',
    1,
    async ({ pay, see, reload, sandbox, answer, isStore }) => {
      sandbox.hold(answer, { cut: true });
      // Both ways of hearing about the payment are shut, the answer and the wallet notice, so that
      // the app cannot learn of it before the reload.
      sandbox.holdWalletNotices();
      await pay();
      await see(isStore ? 'cannot be confirmed yet' : BEING_CHECKED);
      sandbox.release();
      sandbox.releaseWalletNotices();
      await reload();
    },
  ],
  [
    'a reload while the server answers',
    1,
    async ({ payUnanswered, reload, sandbox }) => {
      await payUnanswered();
      await reload();
      sandbox.release();
    },
  ],
];

/** Each mishap at one shop. Every shop has a flow file of its own, since together they take the longest of all. */
export function mishapsAt(provider: Provider) {
  const options = { as: LIN.phoneNumber, locale: CHANNELS[provider].locale };

  for (const [name, payments, walk] of CASES) {
    flow(`${provider}: ${name} is charged and delivered alike`, options, async (stage) => {
      const { open, see, sandbox } = stage;
      // Reckoned before the page opens: a start of 2,680 and one payment of 60 make 2,740, and no
      // payment leaves 2,680.
      const coins = sandbox.coinsOf(LIN.phoneNumber) + payments * COINS;
      await open('/my-wallet');
      await walk(shopAt(stage, provider));
      await see(coins.toLocaleString('en'));
      expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(coins);
      expect(sandbox.paymentsMade()).toMatchObject(Array(payments).fill({ provider }));
    });
  }

  flow(`${provider}: the coins stay with the account that paid`, options, async (stage) => {
    const { open, see, page, sandbox } = stage;
    const { payUnanswered, start, isStore, notPaid } = shopAt(stage, provider);
    const other = await stage.newWindow();
    await other.open('/settings');
    await other.see('profile.settings.logout');
    async function changeTo({ phoneNumber }: { phoneNumber: string }) {
      const session = JSON.stringify({
        authSession: sandbox.signIn(phoneNumber),
        lastCompletionMethod: 'phone',
      });
      // A page of the site: a running app would write its own session back.
      await page.goto('/site/store/purchases');
      await page.evaluate((value) => localStorage.setItem('orlavo.secure.auth.store', value), session);
    }

    await open('/my-wallet');
    await payUnanswered();
    // The payer logs out in the second window while the answer is still held, so it is released
    // only when the account is gone.
    await other.press('profile.settings.logout');
    await other.press('confirm-logout');
    await page.waitForURL('/login');
    await other.page.close();
    sandbox.release();

    await changeTo(CHEN);
    await open('/my-wallet');
    if (isStore) {
      // The store is asked again under the other account, which must get neither the coins nor a
      // new payment.
      await start();
      await see(notPaid);
    }
    await changeTo(LIN);
    await open('/my-wallet');
    await see('2,740');
    expect(sandbox.coinsOf(CHEN.phoneNumber)).toBe(0);
    expect(sandbox.paymentsMade()).toHaveLength(1);
  });
}
