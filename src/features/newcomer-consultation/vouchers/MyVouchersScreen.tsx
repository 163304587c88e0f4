/*
 * Shows the user's voucher under one of its tabs, or a loading, failure or empty view in its
 * place. The state comes from useVouchers: a tab press sets the tab, the hook gives a voucher only
 * if it belongs there, and the card's button runs redeem. The screen keeps no state of its own and
 * just chooses the view.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { CurvedUnderlineTabs } from '@/ui/page/CurvedUnderlineTabs';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { useVouchers } from './use-vouchers';
import { VoucherCard } from './VoucherCard';
import { VOUCHER_TABS } from './voucher-rules';

export function MyVouchersScreen() {
  const { t } = useTranslation('newcomerConsultation');
  const { tab, setTab, voucher, failure, isLoading, refresh, redeem, isRedeeming } = useVouchers();

  // The order matters. A voucher in hand stays on screen while a refresh runs or after one fails.
  // Failure is tested before loading because useVouchers reports isLoading whenever it has no
  // benefit, even after an error, so the other order would hide the retry.
  function body() {
    if (voucher) return <VoucherCard benefit={voucher} tab={tab} isBusy={isRedeeming} onUse={redeem} />;
    if (failure)
      return (
        <LoadFailed error={failure} analytics="newcomer-consultation.vouchers.retry" onRetry={refresh} />
      );
    return isLoading ? (
      <Loading message={t('vouchers.loading')} />
    ) : (
      <Empty title={t(`vouchers.empty.${tab}`)} />
    );
  }

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('vouchers.title')}
        accessibilityLabel={t('vouchers.backA11y')}
        backButtonAnalytics="newcomer-consultation.vouchers.back"
        onBackPress={() => goBackOr('/profile')}
      />
      <CurvedUnderlineTabs
        analytics="newcomer-consultation.vouchers.tab"
        items={VOUCHER_TABS.map((value) => ({
          value,
          label: t(`vouchers.tabs.${value}`),
          testID: `vouchers-tab-${value}`,
        }))}
        activeValue={tab}
        onValueChange={setTab}
        scrollEnabled
        contentContainerStyle={styles.tabs}
        tabStyle={styles.tab}
      />
      <ScrollView contentContainerStyle={styles.body}>{body()}</ScrollView>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 1, paddingHorizontal: 16, gap: 20, justifyContent: 'space-around' },
  tab: { minWidth: 44, paddingVertical: 10 },
  body: { flexGrow: 1, padding: 18 },
});
