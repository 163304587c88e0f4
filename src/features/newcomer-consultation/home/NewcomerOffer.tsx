/*
 * Decides from the user's benefit whether the home shows the offer, and puts the banner and the
 * welcome gift together. Before the server has answered, the expiry remembered from an earlier
 * answer decides about the banner, and the gift waits. Each answer updates that remembered expiry
 * for the next visit. Welcome is keyed by entitlement, so a new entitlement starts with its own
 * seen flag and its own tracking.
 */
import type { GrantedNewcomerConsultationBenefit } from '@orlavo/shared-types/newcomer-consultation';
import { router, useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { useUserId } from '@/store/auth.store';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { hasSeenNewcomerConsultationWelcome, markNewcomerConsultationWelcomeSeen } from '../device-flags';
import { useNewcomerConsultation } from '../server/use-newcomer-consultation';
import { trackNewcomerConsultation } from '../telemetry/analytics';
import { expectOffer, isOfferExpected } from './expected-offer';
import { NewcomerBenefitBadge } from './NewcomerBenefitBadge';
import { NewcomerBenefitWelcomeModal } from './NewcomerBenefitWelcomeModal';

/** While the free call is unused: a banner, and once on each device the welcome gift. */
export function NewcomerOffer() {
  const userId = useUserId();
  const { data, refetch } = useNewcomerConsultation(userId);
  const guard = useNavigationSingleFlight();
  // A benefit with any other status counts as none, which hides the banner and the gift.
  const benefit = data?.benefit.status === 'unused' ? data.benefit : null;
  const expiresAt = benefit?.expiresAt ?? null;
  const isKnown = data !== undefined;
  // Waits for an answer, because storing null while data is still undefined would erase the
  // remembered expiry. An answer without an unused benefit does store null.
  useEffect(() => {
    if (isKnown) expectOffer(expiresAt);
  }, [isKnown, expiresAt]);

  // Until the server answers, the banner of the last visit stands, so that the page doesn't move under it.
  if (!userId || !(isKnown ? benefit : isOfferExpected())) return null;
  const showMasters = () => guard(() => router.navigate('/newcomer-featured-masters'));
  return (
    <>
      <NewcomerBenefitBadge onPress={showMasters} />
      {benefit && (
        <Welcome
          key={benefit.entitlementId}
          userId={userId}
          benefit={benefit}
          refetch={refetch}
          showMasters={showMasters}
        />
      )}
    </>
  );
}

interface WelcomeProps {
  userId: string;
  benefit: GrantedNewcomerConsultationBenefit;
  /**
   * With cancelRefetch false, a focus that falls into a running request joins it instead of
   * starting another.
   */
  refetch(options: { cancelRefetch: boolean }): unknown;
  showMasters(): void;
}

function Welcome({
  userId,
  benefit: { entitlementId, benefitSnapshot },
  refetch,
  showMasters,
}: WelcomeProps) {
  // The stored flag is read once per mount; after that the state alone decides, even if writing
  // the flag fails.
  const [isSeen, setSeen] = useState(() => hasSeenNewcomerConsultationWelcome(userId, entitlementId));
  // The focus hook stands first so that it runs on every render. Without the focus check the modal
  // could lie over another page while the home stays mounted below.
  const isWelcoming = useIsFocused() && !isSeen;

  // The home stays mounted while the benefit is spent or runs out.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  useEffect(() => void trackNewcomerConsultation('benefit_view', { entitlementId }), [entitlementId]);
  // A gift left open counts as a new view when the home gets the focus back.
  useEffect(() => {
    if (isWelcoming) void trackNewcomerConsultation('welcome_view', { entitlementId });
  }, [isWelcoming, entitlementId]);

  // Hides the gift first and writes the stored flag last. The write isn't guarded, so if the store
  // throws, the gift is already closed and the move to the masters has been started.
  function closeWelcome(action: 'welcome_consult_now' | 'welcome_dismiss') {
    setSeen(true);
    void trackNewcomerConsultation(action, { entitlementId });
    if (action === 'welcome_consult_now') showMasters();
    markNewcomerConsultationWelcomeSeen(userId, entitlementId);
  }

  // Rounds down, so the gift never promises more than there is: 599 seconds show as 9 minutes.
  return (
    <NewcomerBenefitWelcomeModal
      visible={isWelcoming}
      freeDurationMinutes={Math.floor(benefitSnapshot.freeDurationSeconds / 60)}
      validityHours={benefitSnapshot.validityHours}
      onConsultNow={() => closeWelcome('welcome_consult_now')}
      onMaybeLater={() => closeWelcome('welcome_dismiss')}
      onClose={() => closeWelcome('welcome_dismiss')}
    />
  );
}
