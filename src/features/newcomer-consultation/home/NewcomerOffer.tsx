import type { GrantedNewcomerConsultationBenefit } from '@orlavo/shared-types/newcomer-consultation';
import { router, useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { useUserId } from '@/store/auth.store';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { NewcomerBenefitWelcomeModal } from '../modals/NewcomerBenefitWelcomeModal';
import { NewcomerBenefitBadge } from '../parts/NewcomerBenefitBadge';
import { useNewcomerConsultation } from '../queries/use-newcomer-consultation';
import {
  hasSeenNewcomerConsultationWelcome,
  markNewcomerConsultationWelcomeSeen,
} from '../services/device-flags';
import { trackNewcomerConsultation } from '../telemetry/analytics';

/** While the free call is unused: a banner, and once on each device the welcome gift. */
export function NewcomerOffer() {
  const userId = useUserId();
  const { data, refetch } = useNewcomerConsultation(userId);
  if (!userId || data?.benefit.status !== 'unused') return null;
  return <Offer key={data.benefit.entitlementId} userId={userId} benefit={data.benefit} refetch={refetch} />;
}

interface OfferProps {
  userId: string;
  benefit: GrantedNewcomerConsultationBenefit;
  refetch(options: { cancelRefetch: boolean }): unknown;
}

function Offer({ userId, benefit: { entitlementId, benefitSnapshot }, refetch }: OfferProps) {
  const guard = useNavigationSingleFlight();
  const [isSeen, setSeen] = useState(() => hasSeenNewcomerConsultationWelcome(userId, entitlementId));
  const isWelcoming = useIsFocused() && !isSeen;

  // The home stays mounted while the benefit is spent or runs out.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  useEffect(() => void trackNewcomerConsultation('benefit_view', { entitlementId }), [entitlementId]);
  useEffect(() => {
    if (isWelcoming) void trackNewcomerConsultation('welcome_view', { entitlementId });
  }, [isWelcoming, entitlementId]);

  const showMasters = () => guard(() => router.navigate('/newcomer-featured-masters'));

  function closeWelcome(action: 'welcome_consult_now' | 'welcome_dismiss') {
    setSeen(true);
    void trackNewcomerConsultation(action, { entitlementId });
    if (action === 'welcome_consult_now') showMasters();
    markNewcomerConsultationWelcomeSeen(userId, entitlementId);
  }

  return (
    <>
      <NewcomerBenefitBadge onPress={showMasters} />
      <NewcomerBenefitWelcomeModal
        visible={isWelcoming}
        freeDurationMinutes={Math.floor(benefitSnapshot.freeDurationSeconds / 60)}
        validityHours={benefitSnapshot.validityHours}
        onConsultNow={() => closeWelcome('welcome_consult_now')}
        onMaybeLater={() => closeWelcome('welcome_dismiss')}
        onClose={() => closeWelcome('welcome_dismiss')}
      />
    </>
  );
}
