/*
 * Turns a quote into the rows of the confirmation modal. Figures come from the server's preview,
 * not from the typed text, and the set and order of rows depend on whether the account is abroad.
 */
import { formatMoney } from '@/core/text/format-number';
import { masterWithdrawIcons as icons } from '@/ui/pictures/images/master-withdraw-icons';
import { UNKNOWN_AMOUNT } from '../controls/formats';
import type { WithdrawalTexts } from '../controls/texts';
import type { ConfirmRow } from '../controls/WithdrawalConfirmModal';
import type { Quote } from './use-cash-out';

/**
 * The screen picks the modal's note by this same test, so the note and the rows always agree.
 */
export const isCrossBorder = ({ account }: Quote) => account.countryCode === 'CN';

export function buildWithdrawConfirmRows(quote: Quote, t: WithdrawalTexts): ConfirmRow[] {
  const { account, preview } = quote;
  const bank = {
    icon: icons.bank,
    label: t('withdraw.confirm.withdrawToLabel'),
    value: `${account.bankName}\n${account.accountNumberMasked}`,
  };
  const arrival: ConfirmRow = {
    icon: icons.time,
    label: t('withdraw.confirm.arrivalLabel'),
    value: preview.estimatedArrivalText,
    valueTone: 'accent',
  };
  const receive = (label: string, value: string): ConfirmRow => ({
    icon: icons.receive,
    label,
    value,
    valueTone: 'accent',
  });

  if (!isCrossBorder(quote)) {
    const amount = formatMoney(Number(preview.amount), 2);
    return [
      bank,
      arrival,
      receive(t('withdraw.confirm.receiveLabel'), t('withdraw.confirm.receiveValue', { amount })),
    ];
  }
  // Both values may be absent from a preview, and each then shows `UNKNOWN_AMOUNT` on its own,
  // never a 0 or NaN.
  const { estimatedReceiveAmount: yuan, exchangeRate } = preview;
  const amount = yuan ? formatMoney(Number(yuan)) : UNKNOWN_AMOUNT;
  // Rounded for display only: '1.526' is shown as 1.53.
  const rate = exchangeRate ? Number(exchangeRate).toFixed(2) : UNKNOWN_AMOUNT;
  return [
    bank,
    receive(
      t('withdraw.confirm.estimatedReceiveLabel'),
      t('withdraw.confirm.estimatedReceiveValue', { amount }),
    ),
    {
      icon: icons.exchange,
      label: t('withdraw.confirm.exchangeRateLabel'),
      value: t('withdraw.confirm.exchangeRateValue', { rate }),
    },
    arrival,
  ];
}
