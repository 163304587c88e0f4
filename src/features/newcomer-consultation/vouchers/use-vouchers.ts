/*
 * Holds the state behind the vouchers screen and carries out its action. Cached answers serve for
 * display, but before a voucher is used both queries are fetched again. The fresh answers decide
 * where the user goes: to the call under way, to the choice of masters, or to the voucher's
 * present tab with a notice.
 */
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { appI18n } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { useNewcomerConsultation, useNewcomerConsultationAttempt } from '../server/use-newcomer-consultation';
import { trackNewcomerConsultation } from '../telemetry/analytics';
import { getResumableSessionId, getVoucherTab, type VoucherTab } from './voucher-rules';

export function useVouchers() {
  const userId = useUserId();
  const benefitQuery = useNewcomerConsultation(userId);
  const attemptQuery = useNewcomerConsultationAttempt(userId);
  const [tab, setTab] = useState<VoucherTab>('available');
  const benefit = benefitQuery.data?.benefit;

  const { refetch: refetchBenefit } = benefitQuery;
  const { refetch: refetchAttempt } = attemptQuery;
  const refresh = useCallback(
    () => Promise.all([refetchBenefit(), refetchAttempt()]),
    [refetchBenefit, refetchAttempt],
  );

  // Remembers the entitlement last reported, so a refetch that brings a new object for it doesn't
  // report the view again.
  const reportedId = useRef<string | null>(null);
  useEffect(() => {
    if (!benefit?.entitlementId || benefit.entitlementId === reportedId.current) return;
    reportedId.current = benefit.entitlementId;
    void trackNewcomerConsultation('vouchers_view', {
      benefit_status: benefit.status,
      entitlementId: benefit.entitlementId,
    });
  }, [benefit]);

  const hadFocus = useRef(false);
  const hasFocus = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // The first focus needs no refresh, as mounting already fetches both queries.
      if (hadFocus.current) {
        void refresh().then(([{ data }]) => {
          // Moves on from 'available' alone, so another tab that the user chose meanwhile stays.
          if (hasFocus.current && data?.benefit.status === 'used')
            setTab((shown) => (shown === 'available' ? 'used' : shown));
        });
      }
      hadFocus.current = true;
      hasFocus.current = true;
      return () => {
        hasFocus.current = false;
      };
    }, [refresh]),
  );

  const flight = useAsyncSingleFlight(async () => {
    const [fresh, current] = await refresh();
    // The user may have left during the refresh, and must not be taken elsewhere by a late answer.
    if (!hasFocus.current) return;
    // A failed refetch can still carry older data, so an error in either query counts as no
    // answer.
    const now = fresh.isError || current.isError ? undefined : fresh.data?.benefit;
    const itsTab = now && getVoucherTab(now.status);
    if (!now || itsTab !== 'available') {
      if (itsTab) setTab(itsTab);
      showInfoToast(appI18n.t('newcomerConsultation:vouchers.refreshRequired'));
      return;
    }
    const sessionId = getResumableSessionId(now, current.data?.attempt);
    void trackNewcomerConsultation(sessionId ? 'vouchers_resume' : 'vouchers_use_now', {
      benefit_status: now.status,
      entitlementId: now.entitlementId,
    });
    router.navigate(
      sessionId
        ? { pathname: '/realtime-call-room', params: { action: 'invitation', sessionId } }
        : '/newcomer-featured-masters',
    );
  });

  // A failure is held back while fetching, so a retry shows loading instead of the old error.
  return {
    tab,
    setTab,
    voucher:
      benefit && benefit.status !== 'ineligible' && getVoucherTab(benefit.status) === tab ? benefit : null,
    failure: benefit || benefitQuery.isFetching ? null : benefitQuery.error,
    isLoading: !benefit || attemptQuery.isLoading,
    refresh,
    redeem: flight.run,
    isRedeeming: flight.isRunning,
  };
}
