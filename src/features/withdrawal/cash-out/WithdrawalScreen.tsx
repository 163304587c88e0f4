/*
 * Puts the cash-out page together, from loading the balance to confirming the payout. The outer
 * component handles the header and the time before `home` exists; the inner one runs `useCashOut`
 * and hands its state to the cards. The path through the form is amount and account, then a quote
 * from the server, then a modal that shows this quote and confirms it. The screen itself takes no
 * decision about money: it passes presses to the hook and draws what the hook returns.
 */
import type { MasterWithdrawHome } from '@orlavo/shared-types/master';
import { type Href, router } from 'expo-router';
import { type ImageSourcePropType, Keyboard, StyleSheet } from 'react-native';
import { formatMoney } from '@/core/text/format-number';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { FormScreen } from '@/ui/form/FormScreen';
import { StillNeeded } from '@/ui/form/StillNeeded';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Footnote } from '../controls/Hint';
import { resolveWithdrawSubmitErrorMessage } from '../controls/submit-errors';
import { useWithdrawalTexts, type WithdrawalNamespace } from '../controls/texts';
import {
  CONFIRM_TAP_GROUP,
  WITHDRAWAL_CONFIRM_BADGES,
  WithdrawalConfirmModal,
} from '../controls/WithdrawalConfirmModal';
import { AmountCard } from './AmountCard';
import { amountValueOf, MIN_AMOUNT } from './amount';
import { BalanceCard, currencyOf } from './BalanceCard';
import { BankAccounts } from './BankAccounts';
import { buildWithdrawConfirmRows, isCrossBorder } from './confirm-rows';
import { KeyNotes } from './KeyNotes';
import { type CashOutSource, useCashOut } from './use-cash-out';

/**
 * Also carries the queries and mutations of `CashOutSource`, so that the caller chooses which
 * income is paid out and the screen stays the same.
 */
interface WithdrawalScreenProps extends CashOutSource {
  historyRoute: Href;
  addBankRoute: Href;
  /** In the place of opening `addBankRoute`. */
  onAddBankPress?: () => void;
  analyticsPrefix: string;
  /**
   * Without it the info button reports `pending_earning_info` under `analyticsPrefix`.
   */
  pendingEarningAnalytics?: string;
  /**
   * Used for the modal alone; the rest of the page reports under `analyticsPrefix`.
   */
  confirmAnalyticsPrefix: string;
  translationNamespace?: WithdrawalNamespace;
  /** How often this income may be withdrawn, if not always. */
  limit?: string;
  balanceMascotSource?: ImageSourcePropType;
}

/**
 * Split from `CashOutForm` because `useCashOut` needs a `home` that isn't null, and a hook can't
 * be called conditionally.
 */
export function WithdrawalScreen(props: WithdrawalScreenProps) {
  const {
    homeState: { home, error, isFetching, refetch },
    analyticsPrefix,
  } = props;
  const t = useWithdrawalTexts(props.translationNamespace);
  const guardNavigation = useNavigationSingleFlight();
  // Used only while there is no `home`. A retry sets `isFetching`, which swaps the error for the
  // loading state until the answer is in.
  const withoutHome =
    error && !isFetching ? (
      <LoadFailed
        error={error}
        message={resolveWithdrawSubmitErrorMessage(error, undefined, t)}
        analytics={`${analyticsPrefix}.retry`}
        onRetry={refetch}
      />
    ) : (
      <Loading />
    );
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('withdraw.title')}
        accessibilityLabel={t('withdraw.actions.back')}
        onBackPress={() => goBackOr('/profile')}
        rightSlot={
          <GlassIconButton
            accessibilityLabel={t('withdraw.historyAction')}
            analytics={`${analyticsPrefix}.open_history`}
            hitSlop={4}
            onPress={() => guardNavigation(() => router.push(props.historyRoute))}
          >
            <commonIcons.history width={24} color={PALETTE.ink} />
          </GlassIconButton>
        }
      />
      {home ? <CashOutForm {...props} home={home} /> : withoutHome}
    </AppBackground>
  );
}

/**
 * Owns the typed amount, the chosen account and the quote through `useCashOut`. They last as long
 * as this component is mounted, so a failed reload that leaves `home` in place costs no input: it
 * only adds a compact notice above the balance.
 */
function CashOutForm({ home, ...props }: WithdrawalScreenProps & { home: MasterWithdrawHome }) {
  const { analyticsPrefix, homeState, previewMutation, requestMutation } = props;
  const t = useWithdrawalTexts(props.translationNamespace);
  const guardNavigation = useNavigationSingleFlight();
  // `props` serves as the hook's `CashOutSource`; the fields beyond that type are ignored.
  const form = useCashOut(home, props, t);
  // Stays set after the modal closes, so visibility hangs on `isConfirming` instead. The modal
  // reads its amount from `quote.body`, not from the field, because that body is what Confirm
  // sends.
  const { quote } = form;
  // For labels and the hint on what is missing; the string that is sent is made in the hook. At 30
  // the minimum is listed as still needed. At 10000 with 12000 available nothing is listed, yet
  // the button is disabled and `AmountCard` gives the reason.
  const amount = amountValueOf(form.amountText);
  const shared = { t, analyticsPrefix };
  return (
    <>
      <FormScreen
        horizontalPadding={16}
        scrollBottomPadding={48}
        contentContainerStyle={styles.content}
        scrollViewProps={{ bottomOffset: 16 }}
      >
        {Boolean(homeState.error) && !homeState.isFetching && (
          <LoadFailed
            compact
            message={t('withdraw.balanceOutOfDate')}
            analytics={`${analyticsPrefix}.retry`}
            onRetry={homeState.refetch}
          />
        )}
        <BalanceCard
          t={t}
          home={home}
          mascot={props.balanceMascotSource}
          infoAnalytics={props.pendingEarningAnalytics ?? `${analyticsPrefix}.pending_earning_info`}
        />
        <AmountCard
          {...shared}
          currency={currencyOf(home)}
          text={form.amountText}
          available={Number(home.availableAmount)}
          max={form.maxWithdrawable}
          onChange={form.changeAmount}
        />
        <BankAccounts
          {...shared}
          accounts={home.bankAccounts}
          chosen={form.account}
          onChoose={form.chooseAccount}
          onAdd={props.onAddBankPress ?? (() => guardNavigation(() => router.push(props.addBankRoute)))}
        />
        <KeyNotes t={t} limit={props.limit} />
        <StillNeeded
          fields={[
            ...(amount < MIN_AMOUNT
              ? [`${t('withdraw.notes.minAmountTitle')} ${t('withdraw.notes.minAmountValue')}`]
              : []),
            ...(form.account ? [] : [t('withdraw.withdrawTo')]),
          ]}
        />
        <OrlavoButton
          variant="theme"
          size="full"
          analytics={`${analyticsPrefix}.submit_preview`}
          disabled={!form.canCashOut}
          loading={previewMutation.isPending || requestMutation.isPending}
          tapGroup={CONFIRM_TAP_GROUP}
          onPress={() => {
            // The keyboard goes down first, so that it isn't still up when the modal opens.
            Keyboard.dismiss();
            // Returns before the quote is there. The modal opens on success only if the amount and
            // account are still the same and the screen still has focus.
            form.askForQuote();
          }}
        >
          {amount > 0
            ? t('withdraw.cashOutWithAmount', { amount: formatMoney(amount) })
            : t('withdraw.cashOut')}
        </OrlavoButton>
        <Footnote>{t('withdraw.securityHint')}</Footnote>
      </FormScreen>
      {quote && (
        <WithdrawalConfirmModal
          visible={form.isConfirming}
          title={t('withdraw.confirm.title')}
          amountLabel={t('withdraw.confirm.amountValue', { amount: formatMoney(Number(quote.body.amount)) })}
          badgeSource={WITHDRAWAL_CONFIRM_BADGES.cashOut}
          rows={buildWithdrawConfirmRows(quote, t)}
          note={t(isCrossBorder(quote) ? 'withdraw.confirm.exchangeRateHint' : 'withdraw.confirm.note')}
          cancelLabel={t('withdraw.confirm.edit')}
          confirmLabel={t(
            requestMutation.isPending ? 'withdraw.confirm.submitting' : 'withdraw.confirm.confirm',
          )}
          onCancel={form.edit}
          onConfirm={form.confirm}
          disabled={requestMutation.isPending}
          analyticsPrefix={props.confirmAnalyticsPrefix}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 6 },
});
