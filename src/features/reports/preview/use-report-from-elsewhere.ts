import type { ReportPurchaseHistoryClientItem } from '@orlavo/shared-types/report-purchase';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { useReportPurchaseHistory } from '../history/use-report-purchase-history';
import { queriesOutdatedBy } from '../purchase/outdated-queries';
import { findOpenOrder } from '../purchase/pending-command';
import { isBeingWritten } from '../purchase/purchase-rules';

/** The user's free report that was ordered on another device: this one has no order to follow. */
export function useReportFromElsewhere(
  reportId: string,
  isReserved: boolean,
): ReportPurchaseHistoryClientItem | undefined {
  const queryClient = useQueryClient();
  const isFromElsewhere = useMemo(
    () => isReserved && !findOpenOrder(reportId, 'new-user-benefit'),
    [isReserved, reportId],
  );
  const { pages } = useReportPurchaseHistory(isFromElsewhere);
  const order = pages
    .flatMap(({ items }) => (isFromElsewhere ? items : []))
    .find((one) => one.reportId === reportId && one.paymentMethod === 'new-user-benefit');

  const isOver = order !== undefined && !isBeingWritten(order.status);
  useEffect(() => {
    // A report that failed can be had for free again.
    if (isOver)
      for (const queryKey of queriesOutdatedBy(order)) void queryClient.invalidateQueries({ queryKey });
  }, [isOver, order, queryClient]);
  return order;
}
