/*
 * Collects a country, a bank and the account texts, and creates a withdrawal bank account from
 * them after a confirmation. Every render derives the chosen bank, the request body and the list
 * of missing fields from the state, so none of these can go stale. A valid body enables the
 * button, the button opens the confirmation, and confirming sends the body. Success shows a toast
 * and leaves the page, while a failure shows its message and returns to the form with the entries
 * kept.
 */
import { createMasterWithdrawBankAccountRequestSchema } from '@orlavo/shared-types/master';
import type { WithdrawBankCountry } from '@orlavo/shared-types/withdrawal';
import type { Href } from 'expo-router';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { toThisUser } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { FormScreen } from '@/ui/form/FormScreen';
import { StillNeeded } from '@/ui/form/StillNeeded';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr, useLeaveWhenDone } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { masterWithdrawIcons as icons } from '@/ui/pictures/images/master-withdraw-icons';
import { masterWithdrawImages } from '@/ui/pictures/images/master-withdraw-images';
import type { useCreateWithdrawalBankAccount } from '../client/queries';
import { BankLogo } from '../controls/BankLogo';
import { Footnote } from '../controls/Hint';
import { resolveWithdrawSubmitErrorMessage } from '../controls/submit-errors';
import { useWithdrawalTexts, type WithdrawalNamespace } from '../controls/texts';
import { CONFIRM_TAP_GROUP, WithdrawalConfirmModal } from '../controls/WithdrawalConfirmModal';
import { AccountFields } from './AccountFields';
import { banksOfCountry, maskConfirmAccountNumber, maskConfirmMobileNumber } from './bank-form';
import { BankPicker, type BanksState, COUNTRIES, CountryPicker } from './pickers';

const TOAST_MS = 1000;

/**
 * Pairs a field of the request with the last part of its label's translation key, since the two
 * can differ: accountNumber is labelled bankAccountNumber. The order is the one in which missing
 * fields are listed. A field without a row here can still make the form invalid but is not named
 * to the user.
 */
const FIELD_LABELS = [
  ['bankCode', 'bank'],
  ['accountHolderName', 'accountHolderName'],
  ['accountNumber', 'bankAccountNumber'],
  ['mobileNumber', 'mobileNumber'],
] as const;

interface WithdrawalAddBankScreenProps {
  /**
   * May hold banks of several countries, disabled ones included. They are narrowed down below
   * before the picker sees them.
   */
  banksState: BanksState;
  createBankAccountMutation: ReturnType<typeof useCreateWithdrawalBankAccount>;
  /** Where the way back leads when a link has opened this page. */
  withdrawRoute: Href;
  analyticsPrefix: string;
  /**
   * Kept apart from analyticsPrefix because it goes to the confirmation modal alone.
   */
  confirmAnalyticsPrefix: string;
  translationNamespace?: WithdrawalNamespace;
}

export function WithdrawalAddBankScreen(props: WithdrawalAddBankScreenProps) {
  const { banksState, createBankAccountMutation: creation, analyticsPrefix } = props;
  const t = useWithdrawalTexts(props.translationNamespace);
  const leave = useLeaveWhenDone(props.withdrawRoute);
  // Country and bank share one state so that they change together: choosing a country sets an
  // object without bankCode, which drops a bank of the previous country in the same update.
  const [{ country, bankCode }, setChoice] = useState<{ country: WithdrawBankCountry; bankCode?: string }>({
    country: 'MY',
  });
  const [texts, setTexts] = useState({ accountHolderName: '', accountNumber: '', mobileNumber: '' });
  // Not enough by itself to show the modal, which is rendered only while a bank is chosen because
  // its rows read the bank's name and logo.
  const [isConfirming, setConfirming] = useState(false);

  const banks = banksOfCountry(banksState.banks, country);
  // Only the code is stored, and the bank is looked up in the current list. If a refetch removes
  // or disables that bank, the form counts as having none.
  const bank = banks.find((listed) => listed.bankCode === bankCode);
  // data is set only when parsing succeeds, so body is at once the test of validity and the exact
  // request to send. With no bank chosen the spread adds nothing, and the schema judges the texts
  // alone.
  const { data: body, error } = createMasterWithdrawBankAccountRequestSchema.safeParse({ ...bank, ...texts });
  // Matches on the first element of an issue's path: an issue at ["bankCode"] puts the label
  // "bank" on the list. Several issues on one field still name it once.
  const stillNeeded = FIELD_LABELS.filter(([field]) => error?.issues.some(({ path }) => path[0] === field));
  const shared = { t, analyticsPrefix };

  function handleConfirmAddBank() {
    // Guards against a second confirmation while the first is under way, and narrows body to a
    // valid request for the call below.
    if (!body || creation.isPending) return;
    // Clears the outcome of an earlier attempt before a new one starts.
    creation.reset();
    // Wrapped before the request goes out, not in the handlers, which run only after it has
    // settled. Both outcomes are told through this one function.
    const tell = toThisUser(showInfoToast);
    // The failure handler is the second argument of then, not a catch behind it, so an error
    // thrown while handling success is not shown as a failed submission. The modal closes in
    // either case, but only once the request has settled, so it can show the submitting label
    // until then.
    creation
      .mutateAsync(body)
      .then(
        () => {
          tell(t('withdraw.addBank.successToast'), TOAST_MS);
          leave();
        },
        (error) => tell(resolveWithdrawSubmitErrorMessage(error, t('withdraw.addBank.submitFailed'), t)),
      )
      .finally(() => setConfirming(false));
  }

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('withdraw.addBank.title')}
        accessibilityLabel={t('withdraw.actions.back')}
        onBackPress={() => goBackOr(props.withdrawRoute)}
      />
      <FormScreen
        horizontalPadding={16}
        scrollBottomPadding={48}
        contentContainerStyle={styles.content}
        scrollViewProps={{ bottomOffset: 16 }}
      >
        <CountryPicker {...shared} country={country} onChoose={(chosen) => setChoice({ country: chosen })} />
        <BankPicker
          {...shared}
          country={country}
          state={{ ...banksState, banks }}
          bank={bank}
          onChoose={(chosen) => setChoice({ country, bankCode: chosen })}
        />
        <AccountFields
          {...shared}
          texts={texts}
          onChange={(change) => setTexts((held) => ({ ...held, ...change }))}
        />
        <StillNeeded fields={stillNeeded.map(([, label]) => t(`withdraw.addBank.${label}`))} />
        <OrlavoButton
          variant="theme"
          size="full"
          analytics={`${analyticsPrefix}.open_confirm`}
          disabled={!body || creation.isPending}
          tapGroup={CONFIRM_TAP_GROUP}
          onPress={() => {
            // Puts the keyboard away first, so that it does not stay up over the confirmation.
            Keyboard.dismiss();
            setConfirming(true);
          }}
        >
          {t('withdraw.addBank.addAccount')}
        </OrlavoButton>
        <Footnote>{t('withdraw.securityHint')}</Footnote>
      </FormScreen>
      {bank && (
        <WithdrawalConfirmModal
          visible={isConfirming}
          title={t('withdraw.addBank.confirm.title')}
          description={t('withdraw.addBank.confirm.description')}
          badgeSource={masterWithdrawImages.bankTag}
          rows={[
            {
              icon: icons.bank,
              iconSlot: <BankLogo bankName={bank.bankName} logoUrl={bank.logoUrl} imageStyle={styles.logo} />,
              label: t('withdraw.addBank.confirm.bankLabel'),
              value: bank.bankName,
            },
            {
              icon: icons.country,
              label: t('withdraw.addBank.confirm.countryLabel'),
              value: t(COUNTRIES[country].name),
            },
            {
              icon: icons.accountHolder,
              label: t('withdraw.addBank.confirm.accountHolderLabel'),
              value: texts.accountHolderName.trim(),
            },
            {
              icon: icons.card,
              label: t('withdraw.addBank.confirm.accountNumberLabel'),
              value: maskConfirmAccountNumber(texts.accountNumber),
            },
            {
              icon: icons.mobile,
              label: t('withdraw.addBank.confirm.mobileNumberLabel'),
              value: maskConfirmMobileNumber(texts.mobileNumber),
            },
          ]}
          note={t('withdraw.addBank.confirm.note')}
          cancelLabel={t('withdraw.confirm.edit')}
          confirmLabel={t(creation.isPending ? 'withdraw.addBank.submitting' : 'withdraw.confirm.confirm')}
          onCancel={() => setConfirming(false)}
          onConfirm={handleConfirmAddBank}
          disabled={creation.isPending}
          analyticsPrefix={props.confirmAnalyticsPrefix}
        />
      )}
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 6 },
  logo: { width: 24, height: 24, borderRadius: 8 },
});
