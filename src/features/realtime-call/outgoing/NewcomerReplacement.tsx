import type { NewcomerConsultationAttempt } from '@orlavo/shared-types/newcomer-consultation';
import { useEffect } from 'react';
import { formatBoundedRating } from '@/core/text/bounded-rating';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { trackNewcomerConsultation } from '@/features/newcomer-consultation/public/analytics';
import { NewcomerConsultationReplacementModal } from '@/features/newcomer-consultation/public/replacement';
import { useTranslation } from '@/i18n';
import { useNewcomerReplacement } from './use-newcomer-replacement';

interface NewcomerReplacementProps {
  userId: string;
  attempt: NewcomerConsultationAttempt;
  isCalling: boolean;
  refetch: () => unknown;
}

export function NewcomerReplacement({ userId, attempt, isCalling, refetch }: NewcomerReplacementProps) {
  const { state, errorMessage, isSubmitting, confirmNewcomerReplacement, refresh, close } =
    useNewcomerReplacement(userId, attempt, refetch);
  const { catalog } = useMasterSpecialtiesCatalog();
  const { t } = useTranslation('party');
  const { attemptId, replacementCandidate: master } = attempt;
  const candidateMasterId = state === 'candidate' ? master?.id : undefined;

  useEffect(() => {
    if (candidateMasterId) trackNewcomerConsultation('replacement_view', { attemptId, candidateMasterId });
  }, [attemptId, candidateMasterId]);

  return (
    <NewcomerConsultationReplacementModal
      visible={state !== null && !isCalling}
      state={state ?? 'candidate'}
      candidate={
        master && {
          id: master.id,
          displayName: master.displayName ?? t('detail.fallbackTitle'),
          avatarUrl: master.avatarUrl,
          specialties: catalog
            ? resolveMasterSpecialties(master.specialties ?? [], catalog).items.map(({ label }) => label)
            : [],
          rating: formatBoundedRating(master.ratingAvg),
          sessions: master.ordersCount ?? undefined,
        }
      }
      errorMessage={errorMessage}
      isSubmitting={isSubmitting}
      onConfirm={confirmNewcomerReplacement}
      onRefresh={refresh}
      onClose={close}
    />
  );
}
