import type { MasterWithdrawHome } from '@orlavo/shared-types/master';
import type { WithdrawBankAccount, WithdrawPreview } from '@orlavo/shared-types/withdrawal';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isFinalRefusal } from '@/core/failure';
import { NotStoredError } from '@/platform/key-value-store';
import { toThisUser } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import type { useCreateWithdrawalPreview, useCreateWithdrawalRequest } from '../client/queries';
import type { WithdrawalBody } from '../client/withdrawal-client';
import { resolveWithdrawSubmitErrorMessage } from '../controls/submit-errors';
import type { WithdrawalTexts } from '../controls/texts';
import { amountToSend, isValidWithdrawAmountInput, maxWithdrawableOf, withPoint } from './amount';
import { describeRequestFailure } from './request-failure';

const TOAST_MS = 1000;

export interface CashOutSource {
  homeState: { home: MasterWithdrawHome | null; error: unknown; isFetching: boolean; refetch(): unknown };
  previewMutation: ReturnType<typeof useCreateWithdrawalPreview>;
  requestMutation: ReturnType<typeof useCreateWithdrawalRequest>;
  isSourceReady: boolean;
}

/** What the modal shows is what Confirm sends. */
export interface Quote {
  body: WithdrawalBody;
  account: WithdrawBankAccount;
  preview: WithdrawPreview;
}

export function useCashOut(home: MasterWithdrawHome, source: CashOutSource, t: WithdrawalTexts) {
  const { homeState, previewMutation, requestMutation, isSourceReady } = source;
  const navigation = useNavigation();
  const [amountText, setAmountText] = useState('');
  const [chosenId, chooseAccount] = useState<string>();
  const [quote, setQuote] = useState<Quote>();
  const [isConfirming, setConfirming] = useState(false);

  const account =
    home.bankAccounts.find(({ bankAccountId }) => bankAccountId === chosenId) ?? home.bankAccounts[0];
  if (account && !chosenId) chooseAccount(account.bankAccountId);
  const maxWithdrawable = maxWithdrawableOf(home.availableAmount);
  const amount = amountToSend(amountText, maxWithdrawable);

  // The form, and the way to other pages, stay usable while a preview is on its way.
  const latest = useRef({ amount, account });
  useEffect(() => {
    latest.current = { amount, account };
  });

  // A refusal may mean that the balance or the accounts on the screen are out of date.
  function reloadIfRefused(error: unknown) {
    if (isFinalRefusal(error)) void homeState.refetch();
  }

  function askForQuote() {
    if (!isSourceReady || !amount || !account) return;
    const body = { amount, bankAccountId: account.bankAccountId };
    previewMutation.mutate(body, {
      onSuccess({ preview }) {
        const now = latest.current;
        if (now.amount !== amount || now.account?.bankAccountId !== body.bankAccountId) return;
        if (!navigation.isFocused()) return;
        setQuote({ body, account, preview });
        setConfirming(true);
      },
      onError(error) {
        showInfoToast(resolveWithdrawSubmitErrorMessage(error, t('withdraw.confirm.submitFailed'), t));
        reloadIfRefused(error);
      },
    });
  }

  // After another window's payout, what is asked here is out of date: Confirm would pay a second time.
  const dropQuote = useEffectEvent(() => {
    void homeState.refetch();
    if (!isConfirming || requestMutation.isPending) return;
    setConfirming(false);
    setAmountText('');
  });
  const { watchOthers } = requestMutation;
  useEffect(() => watchOthers(() => dropQuote()), [watchOthers]);

  // Awaited, so that the outcome is told also to somebody who has left the screen.
  async function confirm() {
    if (!isSourceReady || !quote || !isConfirming || requestMutation.isPending) return;
    const tell = toThisUser(showInfoToast);
    requestMutation.reset();
    try {
      await requestMutation.mutateAsync(quote.body);
      setAmountText('');
      tell(t('withdraw.success.title'), TOAST_MS);
    } catch (error) {
      const { mayBePaid, message } = describeRequestFailure(error, t);
      // A second payout must not be two taps away.
      if (mayBePaid) setAmountText('');
      // Whoever has no room for the key has been told.
      if (!(error instanceof NotStoredError)) tell(message);
      reloadIfRefused(error);
    }
    setConfirming(false);
  }

  return {
    amountText,
    changeAmount(typed: string) {
      const text = withPoint(typed, amountText);
      if (isValidWithdrawAmountInput(text)) setAmountText(text);
    },
    maxWithdrawable,
    account,
    chooseAccount,
    canCashOut: Boolean(account && amount) && !previewMutation.isPending && !requestMutation.isPending,
    askForQuote,
    quote,
    isConfirming,
    edit: () => setConfirming(false),
    confirm,
  };
}
