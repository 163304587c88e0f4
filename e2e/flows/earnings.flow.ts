import { CHEN, expect, flow, LIN } from '@orlavo/e2e';

const AMOUNT = 'master.master_withdraw.amount';
const CASH_OUT = 'master.master_withdraw.submit_preview';
const CONFIRM = 'master.master_withdraw_confirm_modal.confirm';

flow(
  'withdraws what was quoted, once, although the answer fails',
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, press, type, see, seeNo, settle, find, doubleTap, page, sandbox, checkAccessibility } =
      stage;
    sandbox.hold('GET /master/*/withdraw/home', { status: 503 });
    await open('/master-withdraw');
    await see('master.master_withdraw.retry');
    await seeNo('RM 0.00');
    sandbox.release();
    await press('master.master_withdraw.retry');
    await press('•••• 6409');
    await checkAccessibility();

    sandbox.hold('POST /master/*/withdraw/preview');
    await type(AMOUNT, '100');
    await press(CASH_OUT);
    await see('orlavo-button-loading');
    await type(AMOUNT, '0200');
    sandbox.release();
    await see('Cash Out RM 200');
    await seeNo(CONFIRM);

    sandbox.hold('POST /master/*/withdraw/preview');
    await press(CASH_OUT);
    await press('master.master_withdraw.open_history');
    await see('Completed');
    sandbox.release();
    await settle();
    await seeNo(CONFIRM);
    await page.goBack();
    await press(CASH_OUT);
    await see('≈ CNY 326');

    sandbox.next('POST /master/*/withdraw/requests', { actFirst: true, status: 500 });
    await doubleTap(CONFIRM);
    await see('We could not confirm this withdrawal');
    expect(await find(AMOUNT).inputValue()).toBe('');
    await press('master.master_withdraw.open_history');
    await see('Processing');
    expect(sandbox.withdrawalsOf(CHEN.phoneNumber)[0]).toEqual({
      amount: '200.00',
      status: 'PENDING_PAYOUT',
      bankName: 'ICBC',
    });
    expect(
      sandbox.requests.filter((request) => request === 'POST /master/chen/withdraw/requests'),
    ).toHaveLength(1);
  },
);

flow(
  'pays out once what is confirmed in two windows and answered late',
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { newWindow, sandbox, see } = stage;
    const PAY = 'POST /me/user-earnings/withdraw/requests';
    const AGREE = 'profile.user_withdraw_confirm_modal.confirm';
    const second = await newWindow();
    const third = await newWindow();
    sandbox.hold(PAY);
    for (const { open, type, press } of [third, stage, second]) {
      await open('/user-withdraw');
      await type('profile.user_withdraw.amount', '60');
      await press('profile.user_withdraw.submit_preview');
      if (press !== third.press) await press(AGREE);
    }
    await third.see(AGREE);
    // The browser repeats such a request by itself.
    sandbox.next(PAY, { actFirst: true, status: 408 });
    sandbox.release();
    await see('Withdraw Submitted');
    await second.see('Withdraw Submitted');
    // Nobody confirms there what has been paid here.
    await third.seeNo(AGREE);
    expect(sandbox.withdrawalsOf(CHEN.phoneNumber).filter(({ amount }) => amount === '60.00')).toHaveLength(
      1,
    );
  },
);

flow('holds and tells a withdrawal whose screen was left', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, type, see, seeNo, find, page, sandbox } = stage;
  const HISTORY = 'master.master_withdraw.open_history';
  const WITHDRAW = 'master.master_center_wallet.withdraw';
  await open('/master-center');
  await press(WITHDRAW);
  await press(HISTORY);
  await see('Completed');
  await page.goBack();
  await type(AMOUNT, '100');
  await press(CASH_OUT);
  sandbox.hold('POST /master/*/withdraw/requests', { actFirst: true });
  await press(CONFIRM);
  await see('Submitting...');
  await page.keyboard.press('Escape');
  await seeNo(CONFIRM);
  await press('Back');
  await press(WITHDRAW);
  await type(AMOUNT, '100');
  await expect.poll(() => find(CASH_OUT).isDisabled()).toBe(true);

  sandbox.release();
  await see('Withdraw Submitted');
  sandbox.hold('GET /master/withdraw/requests', { status: 503 });
  await press(HISTORY);
  await see('master.withdraw_history.retry');
  sandbox.release();
  await press('master.withdraw_history.retry');
  await see('Processing');
});

flow(
  'adds a bank account once verified, and withdraws gifts to it',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, type, see, seeNo, settle, page, sandbox, checkAccessibility } = stage;
    const FORM = 'profile.user_withdraw_add_bank';
    const MODAL = 'profile.user_withdraw_confirm_modal.confirm';
    await open('/profile');
    await press('profile.me.user_earnings.withdraw');
    await press('profile.user_withdraw.add_bank_account');
    await see('Verify your identity first');
    sandbox.verifyIdentity(LIN.phoneNumber, 'Lin Yue');
    await open('/identity-verification');
    await see('Your identity is confirmed');
    await open('/user-withdraw');
    await see('No withdrawal method yet');
    await settle();

    await press('profile.user_withdraw.add_bank_account');
    await see('Still needed');
    await press(`${FORM}.open_bank_picker`);
    await press('Hong Leong Bank');
    await type(`${FORM}.accountHolderName`, 'Somebody Else');
    await type(`${FORM}.accountNumber`, '1234567890');
    await type(`${FORM}.mobileNumber`, '+60123456789');
    await seeNo('Still needed');
    await press(`${FORM}.open_confirm`);
    await press(MODAL);
    await see('must match your verified identity name');
    await type(`${FORM}.accountHolderName`, 'Lin Yue');
    await checkAccessibility();
    await press(`${FORM}.open_confirm`);
    await press(MODAL);

    await press('profile.user_withdraw.select_max_amount');
    await press('profile.user_withdraw.submit_preview');
    await press(MODAL);
    await see('Withdraw Submitted');
    await see('RM 0.00');
    expect(sandbox.withdrawalsOf(LIN.phoneNumber)).toMatchObject([{ bankName: 'Hong Leong Bank' }]);

    await sandbox.advanceClock(3 * 60_000);
    await open('/notifications');
    await see('message-center-unread-service');
    await press('Service messages');
    await see('Withdrawal paid');
    await press('Back');
    await seeNo('message-center-unread-service');
    await open('/notification-list');
    await press('Withdrawal paid');
    await page.waitForURL('**/user-withdraw-history');
    await see('Completed');
  },
);

flow('shows a consultation in the orders of both sides', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, sandbox, invite, checkAccessibility } = stage;
  const BADGE = 'master-text-order-unread-badge';
  const answered = sandbox.consult(LIN.phoneNumber, 'chen');
  sandbox.writeInConsultation(CHEN.phoneNumber, answered, 'Wait for spring.');
  sandbox.closeConsultation(answered);
  sandbox.setCoins(LIN.phoneNumber, 777);
  const unanswered = sandbox.consult(LIN.phoneNumber, 'chen', 'Never mind.');
  const lin = await invite({ as: LIN.phoneNumber });
  await lin.open('/profile');
  await lin.see('727');
  sandbox.closeConsultation(unanswered, 'MASTER_NO_ANSWER_TIMEOUT');

  await open('/master-orders?mode=textOrders');
  await see('No serviced orders');
  await press('master-orders-filter-completed');
  await see('Wait for spring.');
  await see(BADGE);
  await checkAccessibility();
  await press('master-orders-filter-cancelled');
  await see('Never mind.');
  await seeNo(BADGE);

  await open('/master-income-details');
  await see('Lin Yue');
  await checkAccessibility();

  await lin.press('profile.notification_button.open_notifications');
  await lin.see('Your 50 coins are back.');
  await lin.page.goBack();
  await lin.see('777');
  await lin.open('/my-orders');
  await lin.see('Master Chen');
  await lin.checkAccessibility();
  await lin.press('my-orders-filter-cancelled');
  await lin.press('profile.my_orders.open_order_action');
  await lin.see('the coins were returned');
  await lin.page.goBack();
  await lin.press('my-orders-filter-completed');
  await lin.press('profile.my_orders.open_order_action');
  await expect.poll(() => lin.page.url()).toContain(`/master-chat/${answered}`);
});

flow(
  'tells of an order that ends while its list is open',
  { as: LIN.phoneNumber, clock: true },
  async ({ open, see, seeNo, passTime, sandbox }) => {
    const answered = sandbox.consult(LIN.phoneNumber, 'chen');
    sandbox.writeInConsultation(CHEN.phoneNumber, answered, 'Wait for spring.');
    await open('/my-orders');
    await see('In process');
    sandbox.closeConsultation(answered);
    await passTime(20_000);
    await seeNo('In process');
  },
);

// Income is summed by the day in Malaysia, which must not turn meanwhile.
const AT_NOON = { as: CHEN.phoneNumber, clock: '2027-03-10T12:00:00+08:00' };

flow('shows a call in income and orders as soon as it ends', AT_NOON, async (stage) => {
  const { open, press, see, seeNo, sandbox, invite } = stage;
  await open('/master-income-details');
  await see('35.00');
  await seeNo('Lin Yue');
  sandbox.grantFreeCall(LIN.phoneNumber);
  await expect.poll(() => sandbox.isReachable(CHEN.phoneNumber)).toBe(true);
  const lin = await invite({ as: LIN.phoneNumber });
  // It rings until it is answered.
  sandbox.pauseClock();
  sandbox.placeFreeCall(LIN.phoneNumber, 'chen');
  await lin.open('/profile');
  await lin.settle();
  await press('Answer Call');
  await see('realtime-call-room-connected');
  sandbox.resumeClock();
  await expect.poll(() => sandbox.callsOf(LIN.phoneNumber)[0]?.income).toBeGreaterThan(0);
  sandbox.hangUp(LIN.phoneNumber);
  await seeNo('realtime-call-room-screen');
  const income = sandbox.callsOf(LIN.phoneNumber)[0]?.income ?? 0;
  await see((35 + income).toFixed(2));
  await see('Lin Yue');

  await open('/master-orders?mode=voiceOrders');
  await see('master-order-newcomer-benefit');
  await see(income.toFixed(2));
  await lin.open('/my-orders');
  await lin.see('my-order-newcomer-benefit');
});

flow('keeps a new price until the server takes it', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, type, see, page, sandbox, checkAccessibility } = stage;
  const SAVE = 'master.master_price_settings.save_prices';
  await open('/master-price-settings');
  await type('master.master_price_settings.chatPrice', '3a0');
  await type('master.master_price_settings.callPrice', '2');
  await see('6,300');
  await checkAccessibility();
  sandbox.next('PATCH /master/me/price-settings', { status: 400, body: { message: 'Not during a call.' } });
  await press(SAVE);
  await see('Not during a call.');
  await see('Current: 50');
  await press(SAVE);
  await see('Total Balance');
  expect(sandbox.master('chen')).toMatchObject({ chatPrice: 30, callPrice: 2 });

  // A refusal is told also to a master who has left the page.
  let refuse = () => {};
  const isLeft = new Promise<void>((resolve) => {
    refuse = resolve;
  });
  await page.route('**/master/me/price-settings', async (route) => {
    await isLeft;
    await route.fulfill({ status: 400, json: { message: 'Not at night.' } });
  });
  await open('/master-price-settings');
  await type('master.master_price_settings.chatPrice', '31');
  await press(SAVE);
  await press('Back');
  await see('Total Balance');
  refuse();
  await see('Not at night.');
});
