import { LIN, onAndroid, opens } from '@orlavo/android';

opens('/my-wallet', async ({ press, see }) => {
  await press('recharge-package-620');
  await see('Popular');
});

onAndroid('checks an order again', { as: LIN.phoneNumber }, async ({ open, press, see, sandbox }) => {
  await sandbox.seedPurchase(LIN.phoneNumber, { reconciliation: { status: 'manual_review' } });
  await open('/my-wallet-history');
  await press('payment.my_wallet_history.recheck_order');
  await see('Needs review');
});
