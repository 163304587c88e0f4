/*
 * Shows past withdrawals as cards in one panel, from a query state that the caller passes in.
 * Loaded rows come before anything else; loading, failure and the empty text take the panel just
 * when there are none. A card turns the item's status into a tag and prints the bank, masked
 * account, time and amount. The namespace chooses the texts and starts the analytics name of the
 * retry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/time/format-date';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { StatusTag } from '@/ui/text/StatusTag';
import { Text } from '@/ui/text/Text';
import type { useWithdrawalHistory } from '../client/queries';
import type { WithdrawalHistoryItem } from '../client/withdrawal-client';
import { BankLogo } from '../controls/BankLogo';
import { formatWithdrawCurrencyAmount } from '../controls/formats';
import { Footnote } from '../controls/Hint';
import { useWithdrawalTexts, type WithdrawalNamespace, type WithdrawalTexts } from '../controls/texts';

interface WithdrawalHistoryScreenProps {
  /**
   * The whole result of the hook, so the caller picks the client and the page; the screen itself
   * can just refetch.
   */
  historyState: ReturnType<typeof useWithdrawalHistory>;
  translationNamespace?: WithdrawalNamespace;
}

export function WithdrawalHistoryScreen({
  historyState,
  translationNamespace = 'master',
}: WithdrawalHistoryScreenProps) {
  const t = useWithdrawalTexts(translationNamespace);
  const { historyPage, error, isFetching, refetch } = historyState;
  // Shared by the compact notice above the list and the failure view inside the panel, so both
  // retry and report in the same way.
  const failure = { error, analytics: `${translationNamespace}.withdraw_history.retry`, onRetry: refetch };
  // A failed refresh keeps the old rows: three items and an error show the three cards under a
  // compact notice. The notice goes away while a retry is running. Boolean() also keeps a length
  // of 0 from being rendered, which React Native doesn't allow outside a Text.
  const isOutOfDate = Boolean(error && historyPage?.items.length) && !isFetching;

  // The order of the checks matters. Rows stay visible during a refresh, and loading comes before
  // the error, so a retry doesn't go on showing the old failure. The empty text is left for when
  // nothing is being fetched, there is no error and there are no rows.
  function content() {
    if (historyPage?.items.length)
      return historyPage.items.map((item, index) => (
        <HistoryCard key={item.withdrawRequestId} t={t} item={item} isFirst={index === 0} />
      ));
    if (isFetching) return <Loading style={styles.state} />;
    if (error) return <LoadFailed {...failure} style={styles.state} />;
    return (
      <Empty
        title={t('withdrawHistory.empty.title')}
        message={t('withdrawHistory.empty.body')}
        style={styles.state}
      />
    );
  }

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('withdrawHistory.title')}
        accessibilityLabel={t('withdraw.actions.back')}
        onBackPress={() => goBackOr('/profile')}
      />
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {isOutOfDate && <LoadFailed compact {...failure} />}
        <View style={styles.panel}>{content()}</View>
        <Footnote>{t('withdrawHistory.footerHint')}</Footnote>
      </ScrollView>
    </AppBackground>
  );
}

/**
 * The 'en' locale is passed whatever language the texts are in.
 */
const formatDateTime = (instant: string) =>
  formatDate(instant, 'en', {
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  });

/**
 * Gives the tag's variant and the last part of its text key. The match is exact, and any status
 * besides 'Completed' and 'Failed', even one added later, reads as processing.
 */
function tagOf(status: string) {
  if (status === 'Completed') return ['success', 'completed'] as const;
  return status === 'Failed' ? (['error', 'failed'] as const) : (['default', 'processing'] as const);
}

/**
 * The currency is a smaller Text nested in the amount's, which keeps them in one run of text. The
 * explicit space is needed because JSX drops the line break between them.
 */
function HistoryCard({
  t,
  item,
  isFirst,
}: {
  t: WithdrawalTexts;
  item: WithdrawalHistoryItem;
  isFirst: boolean;
}) {
  // Goes by userVisibleStatus, not by the item's separate status field.
  const [variant, status] = tagOf(item.userVisibleStatus);
  return (
    <View style={[styles.row, !isFirst && styles.ruled]}>
      <BankLogo bankName={item.bankName} logoUrl={item.logoUrl} imageStyle={styles.logo} />
      <View style={styles.words}>
        <Text variant="subhead" weight="semiBold" style={styles.ink}>
          {item.bankName}
        </Text>
        <Text variant="footnote" weight="regular" style={styles.ink}>
          {item.accountNumberMasked}
        </Text>
        <Text variant="caption2" weight="regular" style={styles.time}>
          {formatDateTime(item.createdAt)}
        </Text>
      </View>
      <View style={styles.outcome}>
        <StatusTag variant={variant}>{t(`withdrawHistory.status.${status}`)}</StatusTag>
        <Text variant="callout" weight="bold" style={styles.ink}>
          <Text variant="caption1" weight="bold" style={styles.ink}>
            {item.submitCurrency}
          </Text>{' '}
          {formatWithdrawCurrencyAmount(Number(item.amount))}
        </Text>
      </View>
    </View>
  );
}

/**
 * The words take the width between the logo and the outcome, so a long bank name wraps there and
 * doesn't push the amount out. The panel pads just its sides, as rows bring their own 16 above and
 * below.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16, paddingTop: 6, paddingBottom: 48 },
  panel: { paddingHorizontal: 14, borderRadius: 20, backgroundColor: PALETTE.white },
  state: { paddingTop: 64 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 16 },
  ruled: { borderTopWidth: 1, borderTopColor: PALETTE.page },
  logo: { width: 48, height: 48, borderRadius: 14 },
  words: { flex: 1 },
  outcome: { alignItems: 'flex-end', gap: 6 },
  ink: { color: PALETTE.ink },
  time: { color: PALETTE.inkMuted },
});
