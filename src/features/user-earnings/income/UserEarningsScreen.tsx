/*
 * Lists what the user earned in a chosen period below a card with that period's total. One range
 * feeds two separate queries, one for the totals and one for the paged records, so choosing
 * another period reloads both. Either may arrive or fail first, and the screen handles them apart:
 * the records drive the list, while the totals fill only the header. A refresh of the list runs
 * both.
 */
import type { UserEarningsRecord } from '@orlavo/shared-types/user-earnings';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { formatOrderDay } from '@/core/time/format-order-date';
import { useTranslation } from '@/i18n';
import { type ListQuery, PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Coin } from '@/ui/pictures/Coin';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import { PeriodIncomeCard, usePeriod } from './PeriodIncomeCard';
import { useUserEarningsRecords, useUserEarningsSummary } from './use-user-earnings';

/**
 * The prefix for this screen's analytics ids, such as `profile.user_earnings.retry`.
 */
const SCREEN = 'profile.user_earnings';

export function UserEarningsScreen() {
  const { t } = useTranslation('profile');
  const period = usePeriod();
  const totals = useUserEarningsSummary(period.range);
  const list = useUserEarningsRecords(period.range);
  // Null until the totals of the current range have arrived. A range that isn't cached starts from
  // null again, so the card doesn't show the former period's sum under the new tab.
  const { summary } = totals;
  // Takes the place of the list's own refetch, so that refreshing also renews the totals. The
  // options go to the list alone.
  const refetch: ListQuery['refetch'] = (options) => Promise.all([totals.refetch(), list.refetch(options)]);
  // Where the list has failed too, its Retry serves both.
  const lacksOnlyTotals = !summary && Boolean(totals.error) && list.isSuccess;

  // While the list is pending its records are already an empty array, so `undefined` is passed
  // instead to keep loading apart from an empty period. In the header, a missing summary gives a
  // null amount and '--' as caption, whereas an income of '0' still counts as known and gives 0.
  // The small failure notice retries the totals alone, since it appears only once the records have
  // loaded.
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('userEarnings.screen.title')}
        accessibilityLabel={t('userEarnings.actions.back')}
        onBackPress={() => goBackOr('/profile')}
      />
      <PagedList
        analytics={SCREEN}
        query={{ ...list, refetch }}
        items={list.isPending ? undefined : list.records}
        keyExtractor={({ earningsRecordId }) => earningsRecordId}
        renderItem={({ item }) => <EarningsRecordRow record={item} />}
        onEndReachedThreshold={0.4}
        endLabel={null}
        contentContainerStyle={styles.page}
        empty={
          <Empty title={t('userEarnings.status.emptyTitle')} message={t('userEarnings.status.emptyBody')} />
        }
        ListHeaderComponent={
          <>
            <PeriodIncomeCard
              period={period}
              title={t('userEarnings.screen.rangeIncome')}
              amount={summary && Number(summary.incomeAmount)}
              caption={summary ? t('userEarnings.screen.recordCount', { count: summary.recordCount }) : '--'}
              labelOf={(option) => t(`userEarnings.ranges.${option}`)}
              analytics={`${SCREEN}.select_range`}
            />
            {lacksOnlyTotals && (
              <LoadFailed
                compact
                error={totals.error}
                analytics={`${SCREEN}.retry`}
                onRetry={totals.refetch}
              />
            )}
            <Text variant="callout" weight="semiBold" accessibilityRole="header" style={styles.heading}>
              {t('userEarnings.screen.records')}
            </Text>
          </>
        }
      />
    </AppBackground>
  );
}

/**
 * One record: its cover, title and day on the left and its income on the right. The coin tile
 * stands in for the cover and has the same 48 by 48 size, so rows line up either way. The amount
 * is a string in the record and is made a number before it is formatted.
 */
function EarningsRecordRow({ record }: { record: UserEarningsRecord }) {
  const { t, i18n } = useTranslation('profile');
  return (
    <View style={styles.row}>
      <RemotePicture
        url={record.coverUrl}
        style={styles.cover}
        fallback={
          <View style={[styles.cover, styles.tile]}>
            <Coin size={26} />
          </View>
        }
      />
      <View style={styles.words}>
        <Text variant="subhead" weight="medium" numberOfLines={1} style={styles.title}>
          {record.title}
        </Text>
        <Text variant="caption1" weight="regular" style={styles.muted}>
          {formatOrderDay(record.occurredAt, i18n.language)}
        </Text>
      </View>
      <View style={styles.income}>
        <Text variant="callout" weight="semiBold" style={styles.amount}>
          +{formatCoins(Number(record.amount))}
        </Text>
        <Text variant="caption1" weight="regular" style={styles.muted}>
          {t('userEarnings.record.income')}
        </Text>
      </View>
    </View>
  );
}

/**
 * With `flex: 1` the words take the width that the cover and the income leave, which holds the
 * income at the right edge and makes a long title cut off rather than push it out.
 */
const styles = StyleSheet.create({
  page: { gap: 10, paddingHorizontal: 16, paddingTop: 6, paddingBottom: 48 },
  heading: { marginTop: 18, color: PALETTE.ink },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  cover: { width: 48, height: 48, borderRadius: 12 },
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: PALETTE.brandTint },
  words: { flex: 1 },
  income: { alignItems: 'flex-end' },
  title: { color: PALETTE.ink },
  amount: { color: PALETTE.brand },
  muted: { color: PALETTE.inkMuted },
});
