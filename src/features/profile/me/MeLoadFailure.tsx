/*
 * Shows one card when the account or the coin data is absent, with a retry that fetches just the
 * absent ones.
 */
import { StyleSheet } from 'react-native';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import type { useMe } from '@/services/me';
import { useBillingStore } from '@/store/billing.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

// One notice for whatever the page lacks, the account or the coins.
export function MeLoadFailure({ me }: { me: ReturnType<typeof useMe> }) {
  // A paused query waits for the network and has no error yet, so it is checked separately. Data
  // already held means nothing is lacking.
  const lacksAccount = !me.data && (me.isError || me.isPaused);
  const lacksCoins = useBillingStore((state) => !state.bootstrapData && state.bootstrapStatus === 'error');
  const retry = useAsyncSingleFlight(() =>
    Promise.allSettled([lacksAccount && me.refetch(), lacksCoins && refreshBillingSnapshot()]),
  );
  // While paused, a refetch can't finish until the network returns, so the notice stays up in
  // place of an endless spinner.
  if (retry.isRunning && !me.isPaused) return <Loading compact style={styles.card} />;
  if (!lacksAccount && !lacksCoins) return null;
  return (
    <LoadFailed
      compact
      analytics="profile.me.retry"
      error={me.error}
      onRetry={retry.run}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.78)' },
});
