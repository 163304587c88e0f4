/*
 * Shows a payment page for a wallet order and answers with the result that the chosen wallet's app
 * would give. A request without a valid choice gets the page; one with a choice may pay the order
 * and gets the matching entry of WALLET_ANSWERS.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import type { z } from 'zod';
import type { Sandbox } from '../domain';
import { inYuan } from './catalog';
import { answerPage, payChoiceSchema, payPage } from './pay-page';
import { payWalletOrder, wallets } from './wallet-orders';

/** A wallet takes no cash. */
export const walletChoiceSchema = payChoiceSchema.exclude(['pay-later']);

export const WALLET_ANSWERS: Record<
  NativePaymentProvider,
  Record<z.infer<typeof walletChoiceSchema>, object>
> = {
  alipay: {
    pay: { resultStatus: '9000' },
    cancel: { resultStatus: '6001' },
    fail: { resultStatus: '4000' },
    'pay-silently': { resultStatus: '8000' },
  },
  wechat: {
    pay: { status: 'success', errCode: 0 },
    cancel: { status: 'cancelled', errCode: -2 },
    fail: { status: 'failed', errCode: -1 },
    'pay-silently': {},
  },
};

/** Plays Alipay and WeChat Pay for the browser: /site/wallet/pay?order= */
export default function walletApps({ site, store }: Sandbox) {
  site.on(['GET', 'POST'], '/wallet/pay', async (c) => {
    const choice = walletChoiceSchema.safeParse((await c.req.parseBody()).choice).data;
    const order = store.get(wallets).orders.get(c.req.query('order') ?? '');
    // Without an order the provider is unknown, so the failures of both wallets are merged; their
    // keys don't overlap.
    if (!order) return c.html(answerPage({ ...WALLET_ANSWERS.alipay.fail, ...WALLET_ANSWERS.wechat.fail }));
    if (!choice) return c.html(payPage(order.provider, order.title, inYuan(order.amountMinor)));
    // Both "pay" and "pay-silently" take the money, while "cancel" and "fail" never reach
    // payWalletOrder. A closed order turns the answer into "fail"; one that is already paid still
    // answers as paid.
    const isRefused = choice.startsWith('pay') && !payWalletOrder(store, order);
    return c.html(answerPage(WALLET_ANSWERS[order.provider][isRefused ? 'fail' : choice]));
  });
}
