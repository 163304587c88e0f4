/*
 * Starts a recharge from the gift sheet and lets the store end it as cancelled.
 */
import { expect, jest } from '@jest/globals';
import { shows } from '@orlavo/phone';
import { waitFor } from '@testing-library/react-native';
import { GiftRechargeSheet } from '@/features/billing/public/recharge-sheet';

const [onClose, onRechargeFailure] = [jest.fn(), jest.fn()];

shows(
  'the gift recharge sheet, which closes with the store’s sheet',
  <GiftRechargeSheet
    visible
    onClose={onClose}
    onRechargeSuccess={() => {}}
    onRechargeFailure={onRechargeFailure}
  />,
  async ({ see, press }) => {
    await see('RM 9.90');
    await press('payment.recharge_sheet.start_recharge');
    // The sheet closes only when the store is done. The failure is then checked without waiting,
    // so it must have been reported by that time.
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    expect(onRechargeFailure).toHaveBeenCalledWith(expect.objectContaining({ reason: 'user_cancelled' }));
  },
);
