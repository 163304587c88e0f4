/*
 * Lists the user's payments page by page, with a floating button to customer service over the
 * list. `useWalletHistory` supplies the query, the items and the recheck, and this page turns each
 * item's status into translated texts for its card. The cards do no translating of their own. A
 * recheck started on one card marks all of them busy, as they share one flag.
 */
import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TextKey, useTranslation } from '@/i18n';
import { PagedList } from '@/ui/lists/PagedList';
import { PALETTE } from '@/ui/look/colors';
import { SubPage } from '@/ui/page/SubPage';
import { Glyph } from '@/ui/pictures/Glyph';
import { headsetOutline } from '@/ui/pictures/glyphs/headset-outline';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import type { HistoryStatus } from './history-item';
import { PaymentHistoryCard } from './PaymentHistoryCard';
import { useWalletHistory } from './use-wallet-history';

/**
 * Typed as a full record, so a new status without texts fails the type check instead of breaking a
 * row. The four statuses without a `description` show just the pill, while the others explain
 * themselves in a line on the card. Both kinds of review share one explanation.
 */
const STATUS_TEXTS: Record<HistoryStatus, { label: TextKey<'home'>; description?: TextKey<'home'> }> = {
  completed: { label: 'payment.status.completed' },
  pending_payment: { label: 'payment.status.pendingPayment' },
  refunded: { label: 'payment.status.refunded' },
  revoked: { label: 'payment.status.revoked' },
  processing: {
    label: 'payment.reconciliation.checking',
    description: 'payment.reconciliation.pendingDescription',
  },
  needs_review: {
    label: 'payment.reconciliation.needsReview',
    description: 'payment.reconciliation.manualDescription',
  },
  manual_review: {
    label: 'payment.reconciliation.manualReview',
    description: 'payment.reconciliation.manualDescription',
  },
  closed: { label: 'payment.reconciliation.closed', description: 'payment.reconciliation.closedDescription' },
};

export function MyWalletHistory() {
  const { t } = useTranslation('home');
  const router = useRouter();
  const { bottom } = useSafeAreaInsets();
  // Keeps quick repeated presses on the support button from opening the page more than once.
  const guardNavigation = useNavigationSingleFlight();
  const { query, items, recheck, isRechecking } = useWalletHistory();

  // The list ends with enough padding to scroll the last card clear of the support button. With an
  // inset of 34 the button starts at 42 and ends at 42 + 44 = 86, and the padding is 130. Without
  // an inset it ends at 20 + 44 = 64, and the floor of 120 applies.
  return (
    <SubPage title={t('payment.history')} backLabel={t('payment.back')} parent="/my-wallet">
      <PagedList
        analytics="payment.my_wallet_history"
        query={query}
        items={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => {
          // `description && t(description)` passes undefined on for a status without one, and the
          // card then leaves the line out.
          const { label, description } = STATUS_TEXTS[item.status];
          return (
            <PaymentHistoryCard
              item={item}
              orderNumberPrefix={t('payment.orderNumber')}
              statusLabel={t(label)}
              title={t('payment.historyItemTitle')}
              description={description && t(description)}
              actionLabel={t('payment.reconciliation.recheck')}
              checkingLabel={t('payment.reconciliation.checking')}
              busy={isRechecking}
              onRecheck={recheck}
            />
          );
        }}
        loading={<Loading message={t('payment.historyLoading')} />}
        failed={
          <LoadFailed
            analytics="payment.my_wallet_history.retry"
            error={query.error}
            message={t('payment.historyError')}
            onRetry={() => query.refetch()}
          />
        }
        empty={<Empty title={t('payment.historyEmptyTitle')} />}
        endLabel={null}
        onEndReachedThreshold={0.35}
        contentContainerStyle={[styles.list, { paddingBottom: Math.max(120, bottom + 96) }]}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('payment.support')}
        analytics="payment.my_wallet_history.open_customer_service"
        onPress={() => guardNavigation(() => router.push('/customer-service'))}
        style={[styles.support, { bottom: Math.max(20, bottom + 8) }]}
      >
        <Glyph of={headsetOutline} size={20} color={PALETTE.brand} />
        <Text variant="footnote" weight="medium" style={styles.supportLabel}>
          {t('payment.support')}
        </Text>
      </Pressable>
    </SubPage>
  );
}

/**
 * `support` is placed absolutely and comes after the list, so it floats over the cards. Its radius
 * is half its height, which makes the ends round. A change of the height needs a new radius and
 * another look at the list's lower padding.
 */
const styles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: 16, paddingTop: 16 },
  support: {
    position: 'absolute',
    right: 16,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 22,
    paddingHorizontal: 16,
    backgroundColor: PALETTE.white,
    boxShadow: '0 4px 16px rgba(75, 28, 156, 0.22)',
  },
  supportLabel: { color: PALETTE.brand },
});
