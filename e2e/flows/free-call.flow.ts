import { answerPayment, expect, flow, LIN, type Stage } from '@orlavo/e2e';

const NEWCOMER = { as: LIN.phoneNumber, clock: true } as const;
const COINS = 100;
const AISYAH_PRICE = 2;
const MINUTE_MS = 60_000;
const CONTINUE = 'POST /billing/voice/sessions/*/continue';

/** From the voucher to the question at the end of the free minutes. */
async function talkForFree(stage: Stage, { coins = COINS, price = AISYAH_PRICE } = {}) {
  const { open, press, see, page, passTime, sandbox } = stage;
  sandbox.grantFreeCall(LIN.phoneNumber);
  sandbox.setCoins(LIN.phoneNumber, coins);
  sandbox.master('aisyah', { callPrice: price });
  await open('/my-vouchers');
  await press('Use Now');
  await page.getByRole('button', { name: 'Consult Aisyah' }).click();
  await press('Start Free Call');
  await see('newcomer-start-confirm');
  // What the call will cost can't be asked for at its beginning.
  sandbox.next('POST /billing/voice/sessions/*/sync', { status: 503, times: 2 });
  await press('newcomer-start-confirm');
  await expect.poll(() => sandbox.callsOf(LIN.phoneNumber)).toHaveLength(1);
  // It holds for the next call.
  sandbox.master('aisyah', { callPrice: price + 7 });
  await see('No charge during the free consultation');
  await passTime(4 * MINUTE_MS);
  await see('Final free minute');
  await passTime(MINUTE_MS);
  await see('Your free time with Aisyah is exhausted.');
  await see(`${price} ORLAVO Coins / Min`);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(coins);
}

flow('goes on for coins after the free minutes, and pays once', NEWCOMER, async (stage) => {
  const { press, doubleTap, see, checkAccessibility, sandbox } = stage;
  await talkForFree(stage);
  await checkAccessibility('newcomer-continuation-decision-modal');

  sandbox.next(CONTINUE, { status: 503 });
  await press('newcomer-decision-continue');
  await see("You won't be charged twice.");
  await doubleTap('newcomer-decision-continue');
  await see('Paid consultation is active');
  await see(`Consumed: ${AISYAH_PRICE} ORLAVO Coins`);
  await press('realtime-call.realtime_call_room.exit_room');
  await press('common.confirmation_modal.confirm');
  await see('realtime-call-summary-card');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - AISYAH_PRICE);
  expect(sandbox.callsOf(LIN.phoneNumber)).toMatchObject([{ status: 'ENDED', paidCoins: AISYAH_PRICE }]);
});

flow('buys the coins that the master costs, and goes on', NEWCOMER, async (stage) => {
  const { press, see, page, sandbox } = stage;
  const price = 80;
  await talkForFree(stage, { coins: 0, price });
  await press('newcomer-decision-continue');
  await see('newcomer-decision-insufficient');
  await press('newcomer-decision-recharge');
  await press('newcomer-consultation.recharge.start_recharge');
  await answerPayment(page);
  await press('newcomer-decision-continue');
  await see(`Consumed: ${price} ORLAVO Coins`);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(300 - price);
});

flow('leaves after the free minutes, pays nothing, and finds the voucher used', NEWCOMER, async (stage) => {
  const { open, press, see, find, sandbox } = stage;
  await talkForFree(stage);
  await press('Auto-Leave');
  await expect.poll(() => find('realtime-call-summary-total-cost').textContent()).toContain('0.00');
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS);

  await open('/my-vouchers');
  await see('No available vouchers');
  await press('vouchers-tab-used');
  await see('voucher-used');
});

flow('keeps the free call for a newcomer who takes it back while it rings', NEWCOMER, async (stage) => {
  const { open, press, see, page, sandbox } = stage;
  sandbox.grantFreeCall(LIN.phoneNumber);
  await open('/');
  await press('newcomer-welcome-consult-now');
  await page.getByRole('button', { name: 'Consult Master Chen' }).click();
  await press('Start Free Call');
  await press('newcomer-start-confirm');
  await press('realtime-call.realtime_call_outgoing_waiting_modal.cancel_call');
  await see('Start Free Call');
});
