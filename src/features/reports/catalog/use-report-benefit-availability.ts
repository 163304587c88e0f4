import { useOnboardingState } from '@/features/onboarding/public/state';
import { useUserId } from '@/store/auth.store';

export type ReportBenefitAvailability = 'available' | 'unavailable' | 'unresolved';

/** Whether this user still has the newcomer's free report. */
export function useReportBenefitAvailability() {
  const { state, error, isLoading } = useOnboardingState(useUserId() ?? null);
  const isResolved = state !== null && !isLoading && !error;
  const isAvailable = isResolved && state.benefit.status === 'available';
  const resolved = isAvailable ? 'available' : 'unavailable';
  const availability: ReportBenefitAvailability = isResolved ? resolved : 'unresolved';
  const { status, reservedReportId } = state?.benefit ?? {};
  return {
    availability,
    isAvailable,
    isResolved,
    /** The report that is being written for free. */
    reservedReportId: (status === 'reserved' && reservedReportId) || null,
  };
}
