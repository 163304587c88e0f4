/*
 * Lists the masters featured for newcomers and starts a text consultation from a card. Two queries
 * feed it: the newcomer benefit and the masters. The list stays in its loading or failed state
 * until the benefit has data, and from then on follows the masters' query alone. Whether a master
 * is free depends on both, and that decides the card's look as well as the mode in which the
 * consultation opens.
 */
import { StyleSheet } from 'react-native';
import { useNewcomerFeaturedMasters } from '@/features/master/public/queries';
import { useOpenMasterTextConsultation } from '@/features/master-chat/public/open-consultation';
import { useNewcomerConsultation } from '@/features/newcomer-consultation/public/benefit';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { type ListQuery, PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { PartyMasterAstrologerCard } from '../cards/PartyMasterAstrologerCard';

/**
 * Names the list itself and is the prefix for the back and retry events.
 */
const ANALYTICS = 'newcomer_consultation.featured_masters';

export function NewcomerFeaturedMastersScreen() {
  const { t } = useTranslation('newcomerConsultation');
  const { t: party } = useTranslation('party');
  const benefit = useNewcomerConsultation(useUserId());
  // False as well while the benefit has no data, since undefined isn't 'unused'.
  const isBenefitUsable = benefit.data?.benefit.status === 'unused';
  const masters = useNewcomerFeaturedMasters();
  // Until the benefit is known, a free call would look like a paid one.
  const list: ListQuery = benefit.data
    ? masters
    : {
        error: benefit.error,
        isFetching: benefit.isFetching,
        // A retry in this state asks for both, as the masters may have failed too. Once the
        // benefit is there, a retry reaches only the masters.
        refetch: () => Promise.all([benefit.refetch(), masters.refetch()]),
      };
  // While one consultation is opening, isOpening disables every card, and openingMasterId marks
  // the one that was pressed.
  const { openTextConsultation, openingMasterId, isOpening } = useOpenMasterTextConsultation();

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('featuredMasters.title')}
        accessibilityLabel={t('common.close')}
        backButtonAnalytics={`${ANALYTICS}.back`}
        onBackPress={() => goBackOr('/my-vouchers')}
      />
      <PagedList
        analytics={ANALYTICS}
        query={list}
        items={masters.isLoading || !benefit.data ? undefined : masters.masters}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => {
          // Both sides must agree: an unused benefit and a master that takes part. A missing flag
          // counts as no. With a free master the consultation starts in 'voice' mode; otherwise no
          // initial mode is given.
          const isFree = isBenefitUsable && item.isNewcomerBenefitEligible === true;
          return (
            <PartyMasterAstrologerCard
              consultant={item}
              isDisabled={isOpening}
              isConsulting={openingMasterId === item.id}
              newcomerBenefitAvailable={isFree}
              onConsultPress={({ id }) =>
                openTextConsultation({ masterId: id, initialMode: isFree ? 'voice' : undefined })
              }
            />
          );
        }}
        loading={<Loading message={party('masters.loadingTitle')} />}
        empty={<Empty title={party('masters.emptyTitle')} />}
        failed={
          <LoadFailed
            error={list.error}
            message={party('masters.errorTitle')}
            retryLabel={party('masters.retry')}
            analytics={`${ANALYTICS}.retry`}
            onRetry={() => list.refetch()}
          />
        }
        endLabel={null}
        onEndReachedThreshold={0.35}
        contentContainerStyle={styles.list}
      />
    </AppBackground>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingBottom: 24, gap: 12 } });
