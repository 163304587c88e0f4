/*
 * Chooses a package in the wallet, and checks again an order that was seeded as waiting for a
 * manual review, which must still say so.
 */
import { LIN, onPhone, opens } from '@orlavo/phone';

opens('/my-wallet', async ({ press, see }) => {
  await press('recharge-package-620');
  await see('Popular');
});

onPhone('checks an order again', { as: LIN.phoneNumber }, async ({ open, press, see, sandbox }) => {
  await sandbox.seedPurchase(LIN.phoneNumber, { reconciliation: { status: 'manual_review' } });
  await open('/my-wallet-history');
  await press('payment.my_wallet_history.recheck_order');
  await see('Needs review');
});
