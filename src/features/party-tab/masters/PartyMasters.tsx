/*
 * Lists the available masters in two columns and gives each card two actions: opening the master's
 * page and starting a consultation. The newcomer benefit is worked out per master, and affects
 * both what the card shows and how the consultation begins. The state of opening a consultation is
 * held once for the whole list, so while one is being opened all cards are told that they are
 * disabled and a single one that it is the one consulting.
 */
import type { AvailableMasterSummary } from '@orlavo/shared-types/master';
import { router } from 'expo-router';
import type { ReactElement, Ref } from 'react';
import { type FlatList, type NativeScrollEvent, StyleSheet } from 'react-native';
import { useAvailableMasters } from '@/features/master/public/queries';
import { useOpenMasterTextConsultation } from '@/features/master-chat/public/open-consultation';
import { PartyMasterRecommendationCard } from '@/features/master-page/public/master-card';
import { useNewcomerConsultation } from '@/features/newcomer-consultation/public/benefit';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { PagedList } from '@/ui/lists/PagedList';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

interface PartyMastersProps {
  bottomInset: number;
  header?: ReactElement;
  onScroll: (event: NativeScrollEvent) => void;
  ref?: Ref<FlatList>;
}

export function PartyMasters({ bottomInset, header, onScroll, ref }: PartyMastersProps) {
  const { t } = useTranslation('party');
  // While isLoading holds, the list gets undefined instead of an array; an empty array then means
  // that there are no masters, not that none have arrived.
  const masters = useAvailableMasters();
  const navigateOnce = useNavigationSingleFlight();
  // Used for a press on the card and by consult for the user's own entry.
  const open = ({ id }: AvailableMasterSummary) =>
    navigateOnce(() => router.navigate({ pathname: '/master-detail', params: { masterId: id } }));
  const userId = useUserId();
  const benefit = useNewcomerConsultation(userId).data?.benefit;
  // Needs both an unused benefit and a master marked as eligible. Until the benefit has loaded its
  // status is undefined, so no card is shown as free too early.
  const isFree = (master: AvailableMasterSummary) =>
    benefit?.status === 'unused' && master.isNewcomerBenefitEligible === true;
  const { openTextConsultation, openingMasterId, isOpening } = useOpenMasterTextConsultation();
  const consult = (master: AvailableMasterSummary) => {
    // A master who finds their own card here is taken to the page, as they cannot consult
    // themselves.
    if (master.userId === userId) return open(master);
    // A free consultation starts in 'voice'; for any other, undefined leaves the mode to the hook.
    void openTextConsultation({
      masterId: master.id,
      initialMode: isFree(master) ? 'voice' : undefined,
      masterRating: master.ratingAvg,
      behaviorSource: 'party',
    });
  };
  // A retry asks the same query again that feeds the list.
  return (
    <PagedList
      ref={ref}
      query={masters}
      items={masters.isLoading ? undefined : masters.masters}
      analytics="party.party_masters"
      keyExtractor={({ id }) => id}
      numColumns={2}
      columnWrapperStyle={styles.row}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <PartyMasterRecommendationCard
          consultant={item}
          isDisabled={isOpening}
          isConsulting={openingMasterId === item.id}
          newcomerBenefitAvailable={isFree(item)}
          onOpenPress={open}
          onConsultPress={consult}
        />
      )}
      loading={<Loading message={t('masters.loadingTitle')} />}
      empty={<Empty title={t('masters.emptyTitle')} />}
      failed={
        <LoadFailed
          error={masters.error}
          message={t('masters.errorTitle')}
          retryLabel={t('masters.retry')}
          analytics="party.party_masters.retry"
          onRetry={() => masters.refetch()}
        />
      }
      endLabel={null}
      contentContainerStyle={{ paddingBottom: bottomInset }}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
    />
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: 12, paddingHorizontal: 16 },
});
