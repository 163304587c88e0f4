import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { announceReport } from './announce-report';
import { createReportPurchaseFlowController } from './create-report-purchase-flow-controller';
import { describePurchase, isPurchaseStillSubmitting } from './describe-purchase';
import { queriesOutdatedBy } from './outdated-queries';
import { isBeingWritten, isPaidFor } from './purchase-rules';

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

  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    const unsubscribe = controller.subscribe(setState);
    return () => {
      isGone.current = true;
      unsubscribe();
      controller.handleUiUnmount();
    };
  }, [controller]);

  async function start(...order: Parameters<typeof controller.start>) {
    const reached = await controller.start(...order);
    if (isGone.current && isBeingWritten(reached?.status) && !controller.getState().navigatedDocumentId)
      void announceReport(reached?.purchaseId ?? '');
    return reached;
  }

  return {
    start,
    restore: controller.restore,
    confirmPending: controller.confirmPending,
    purchase,
    status: purchase?.status ?? null,
    statusMessage: describePurchase(state, t),
    errorCode,
    origin,
    isSubmitting: isPurchaseStillSubmitting(state),
    /** All that is left is to wait for the report, which is announced wherever the user is by then. */
    isPaid: isPaidFor(purchase?.status),
    navigatedDocumentId,
    userCancelled,
  };
}
