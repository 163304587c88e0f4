import type { ReportPurchaseSnapshot } from '@orlavo/shared-types/report-purchase';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { ONBOARDING_STATE_QUERY_KEY } from '@/features/onboarding/public/state';
import { useTranslation } from '@/i18n';
import { REPORT_CATALOG_QUERY_KEY } from '../catalog/use-report-catalog';
import { REPORT_PURCHASE_HISTORY_QUERY_KEY } from '../history/use-report-purchase-history';
import { createReportPurchaseFlowController } from './create-report-purchase-flow-controller';
import { describePurchase, isPurchaseStillSubmitting } from './describe-purchase';
import { isBeingWritten } from './purchase-rules';

function queriesOutdatedBy({ paymentMethod, reportType, status }: ReportPurchaseSnapshot) {
  if (paymentMethod !== 'new-user-benefit') {
    // The first portrait's price is gone.
    return reportType === 'soulmate_portrait' && status === 'completed' ? [REPORT_CATALOG_QUERY_KEY] : [];
  }
  if (status === 'completed' || status === 'generation_failed')
    return [ONBOARDING_STATE_QUERY_KEY, REPORT_PURCHASE_HISTORY_QUERY_KEY, REPORT_CATALOG_QUERY_KEY];
  return isBeingWritten(status) ? [ONBOARDING_STATE_QUERY_KEY] : [];
}

// A report is often finished after its screen has gone, and outdates the same queries then.
function createController(queryClient: QueryClient) {
  const controller = createReportPurchaseFlowController();
  const seen = new Set<string>();
  controller.subscribe(({ purchase }) => {
    if (!purchase) return;
    const step = `${purchase.purchaseId}:${purchase.status}:${purchase.paymentMethod}`;
    if (seen.has(step)) return;
    seen.add(step);
    for (const queryKey of queriesOutdatedBy(purchase)) void queryClient.invalidateQueries({ queryKey });
  });
  return controller;
}

/** A purchase of the calling screen's own. `start` can reject: catch it. */
export function useReportPurchase() {
  const { t } = useTranslation('reports');
  const queryClient = useQueryClient();
  const [controller] = useState(() => createController(queryClient));
  // A copy, and no external store: a leftover's document that gives way in the same turn is never rendered.
  const [state, setState] = useState(controller.getState);
  const { purchase, errorCode, origin, navigatedDocumentId, userCancelled } = state;

  useEffect(() => {
    const unsubscribe = controller.subscribe(setState);
    return () => {
      unsubscribe();
      controller.handleUiUnmount();
    };
  }, [controller]);

  return {
    start: controller.start,
    restore: controller.restore,
    confirmPending: controller.confirmPending,
    purchase,
    status: purchase?.status ?? null,
    statusMessage: describePurchase(state, t),
    errorCode,
    origin,
    isSubmitting: isPurchaseStillSubmitting(state),
    navigatedDocumentId,
    userCancelled,
  };
}
