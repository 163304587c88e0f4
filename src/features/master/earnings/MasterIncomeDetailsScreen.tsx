/*
 * Shows a master's income for a chosen period: a total, one card per service and a paged list of
 * entries. The outer component waits for the master's record and only then mounts the inner one,
 * so the queries there start with a real id. One period feeds both the totals query and the list
 * query, which load, fail and retry on their own. Pages of the list are flattened and freed of
 * repeats before drawing, and more are fetched by scrolling near the end or by the button below
 * the entries.
 */
import type { MasterIncomeTransaction } from '@orlavo/shared-types/master';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCachedMasterChatInbox } from '@/features/chat-client/public/inbox-cache';
import { PeriodIncomeCard, usePeriod } from '@/features/user-earnings/public/period';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { Card } from '@/ui/form/Section';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { masterIcons } from '@/ui/pictures/images/master-icons';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { MastersOnly } from '../MastersOnly';
import { useCurrentMaster } from '../server/use-current-master';
import { IncomeEntryCard } from './IncomeEntryCard';
import { MasterPending } from './MasterPending';
import { useMasterIncomeRange, useMasterIncomeTransactions } from './use-master-income-details';

/**
 * Prefix of the analytics names on this screen. The pending state and the empty list's failure
 * both use `.retry`, so they report under one name.
 */
const SCREEN = 'master.master_income_details';
/**
 * Distance from the bottom, in layout units, below which scrolling asks for the next page.
 */
const NEAR_END = 240;

/**
 * Identifies an entry both for React and for the removal of repeats. Two entries with the same id
 * but different times count as two.
 */
const keyOf = ({ entryId, occurredAt }: MasterIncomeTransaction) => `${entryId}-${occurredAt}`;

/**
 * The header stays outside the condition, so the way back works while the master's record is
 * loading or has failed.
 */
export function MasterIncomeDetailsScreen() {
  const { t } = useTranslation('master');
  const own = useCurrentMaster();
  return (
    <MastersOnly>
      <AppBackground>
        <InsetPageHeader
          title={t('masterIncomeDetails.title')}
          accessibilityLabel={t('masterIncomeDetails.actions.back')}
          onBackPress={() => goBackOr('/profile')}
        />
        {own.master ? (
          <IncomeDetails masterId={own.master.id} />
        ) : (
          <MasterPending own={own} analytics={`${SCREEN}.retry`} />
        )}
      </AppBackground>
    </MastersOnly>
  );
}

/**
 * Takes a plain string id, which the parent guarantees. Totals and list share `period.range`, so a
 * new range changes the keys of both queries together and the figures keep describing the same
 * span as the entries.
 */
function IncomeDetails({ masterId }: { masterId: string }) {
  const { t } = useTranslation('master');
  const period = usePeriod();
  const totals = useMasterIncomeRange(masterId, period.range);
  const list = useMasterIncomeTransactions(masterId, period.range);
  const inbox = useCachedMasterChatInbox(useUserId());
  const { summary } = totals;
  // Pages are numbered: income that arrives between two of them pushes an entry into both.
  const entries = [
    ...new Map(list.pages.flatMap(({ page }) => page.items).map((entry) => [keyOf(entry), entry])).values(),
  ];
  // A query that already holds pages keeps its error while it tries again. The check on fetching
  // takes the failure off the screen for as long as the retry runs.
  const hasListFailed = Boolean(list.error) && !list.isFetching;
  // True only with nothing to show: a summary that is still held outlives a failed refresh. The
  // notice is also held back when the list failed with no entries, because the retry in the empty
  // card fetches the totals as well.
  const lacksTotals = !summary && Boolean(totals.error) && !totals.isFetching;

  // The picture from the chat inbox wins over the one stored with the entry. `||` rather than `??`
  // makes an empty address fall through to the entry's own, as does a missing inbox or a session
  // that isn't in it.
  const avatarOf = ({ relatedSessionId, avatarUrl }: MasterIncomeTransaction) =>
    inbox?.sessions.find(({ session }) => session.sessionId === relatedSessionId)?.counterpart.avatarUrl ||
    avatarUrl;

  // Fills the card when there are no entries. Having none can also mean that the first page failed
  // or is on its way, so both are ruled out before the period is called empty.
  function withoutEntries() {
    if (hasListFailed)
      return (
        <LoadFailed
          compact
          error={list.error}
          analytics={`${SCREEN}.retry`}
          onRetry={() => Promise.all([list.refetch(), totals.refetch()])}
        />
      );
    if (list.isFetching) return <Loading compact message={t('masterOrders.loading')} />;
    return <Empty compact title={t('masterIncomeDetails.empty.title')} />;
  }

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        // What is left below the visible part. With content 2000 high, a window of 800 and an
        // offset of 1000, 200 is left, which is under 240 and counts as near the end.
        const isNearEnd = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR_END;
        // Scroll events come in quick succession, so a running fetch must block further ones. A
        // failed page blocks them too: otherwise each small scroll would send it again, and the
        // retry is left to the notice at the bottom.
        if (isNearEnd && list.hasNextPage && !list.isFetching && !list.isFetchNextPageError)
          void list.fetchNextPage();
      }}
    >
      <PeriodIncomeCard
        period={period}
        title={t('masterIncomeDetails.totalIncome')}
        amount={summary?.totalAmount}
        decimals={2}
        labelOf={(option) => t(`masterIncomeDetails.ranges.${option}`)}
        analytics={`${SCREEN}.select_range`}
      />
      {lacksTotals && !(hasListFailed && entries.length === 0) && (
        <LoadFailed
          compact
          error={totals.error}
          analytics={`${SCREEN}.retry_summary`}
          onRetry={totals.refetch}
        />
      )}
      <View style={styles.services}>
        <ServiceCard
          service="textChat"
          income={summary?.textChatIncome}
          count={summary?.textChatOrderCount}
        />
        <ServiceCard
          service="voiceCall"
          income={summary?.voiceCallIncome}
          count={summary?.voiceCallOrderCount}
        />
      </View>
      <Text variant="callout" weight="semiBold" accessibilityRole="header" style={styles.heading}>
        {t('masterIncomeDetails.transactions')}
      </Text>
      {entries.length === 0 && <Card>{withoutEntries()}</Card>}
      {entries.map((entry) => (
        <IncomeEntryCard key={keyOf(entry)} entry={entry} avatarUrl={avatarOf(entry)} />
      ))}
      {list.isFetchNextPageError && hasListFailed ? (
        <LoadFailed
          compact
          error={list.error}
          analytics={`${SCREEN}.retry_more`}
          onRetry={list.fetchNextPage}
        />
      ) : (
        list.hasNextPage && (
          <OrlavoButton
            variant="outlinePurple"
            analytics={`${SCREEN}.load_more_records`}
            disabled={list.isFetchingNextPage}
            onPress={() => void list.fetchNextPage()}
          >
            {t(list.isFetchingNextPage ? 'masterOrders.loading' : 'masterIncomeDetails.loadMore')}
          </OrlavoButton>
        )
      )}
    </ScrollView>
  );
}

/**
 * One service's share of the income. `service` picks the icon and is part of the translation keys,
 * so a new value needs an entry in both.
 */
function ServiceCard({
  service,
  income,
  count,
}: {
  service: 'textChat' | 'voiceCall';
  /**
   * Both figures are undefined until a summary is there. The count then reads "--", while a real 0
   * goes through the translation like any other number.
   */
  income?: number;
  count?: number;
}) {
  const { t } = useTranslation('master');
  const Mark = masterIcons[service];
  return (
    <Card style={styles.service}>
      <View style={styles.serviceHead}>
        <Mark width={18} color={PALETTE.brand} />
        <Text variant="footnote" weight="medium" style={styles.serviceName}>
          {t(`masterIncomeDetails.services.${service}.title`)}
        </Text>
      </View>
      <CoinAmount amount={income} decimals={2} />
      <Text variant="caption1" weight="regular" style={styles.count}>
        {count === undefined ? '--' : t(`masterIncomeDetails.services.${service}.orders`, { count })}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16, paddingTop: 6, paddingBottom: 48 },
  services: { flexDirection: 'row', gap: 12 },
  service: { flex: 1, gap: 6 },
  serviceHead: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  serviceName: { flex: 1, color: PALETTE.ink },
  count: { color: PALETTE.inkMuted },
  heading: { marginTop: 6, color: PALETTE.ink },
});
