import { createReportPurchaseRequestSchema } from '@orlavo/shared-types/report-purchase';
import { systemClock } from '@/core/time/clock';
import { getServerTime } from '@/core/time/server-time';
import {
  finalizeNativePurchase,
  invokeNativePayment,
  recoverFrozenReportNativePurchase,
  startFrozenReportNativePurchase,
} from '@/features/billing/public/report-payments';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { newUuid } from '@/platform/ids';
import { paidTurns } from '@/services/paid-turns';
import { getUserId } from '@/store/auth.store';
import { getReportCatalogClientContext } from '../catalog/client-context';
import { storeOrders } from '../store-orders/store-orders';
import { announceReport } from './announce-report';
import { keepForLater } from './keep-for-later';
import {
  clearPendingReportPurchase,
  commandsInWriting,
  readPendingReportPurchase,
  writePendingReportPurchase,
} from './pending-command';
import {
  cancelReportPurchase,
  confirmReportPurchase,
  createReportPurchase,
  getReportPurchase,
  getReportPurchaseByIdempotencyKey,
} from './report-purchases.service';

/** Everything outside that a purchase touches. A test replaces what it likes. */
export const purchaseServices = {
  announceReport,
  cancelPurchase: cancelReportPurchase,
  clearPendingCommand: clearPendingReportPurchase,
  commandsInWriting,
  confirmPurchase: confirmReportPurchase,
  createIdempotencyKey: newUuid,
  createPurchase: createReportPurchase,
  finalizePurchase: finalizeNativePurchase,
  getClientContext: getReportCatalogClientContext,
  getCurrentUserId: getUserId,
  getPurchase: getReportPurchase,
  getPurchaseByIdempotencyKey: getReportPurchaseByIdempotencyKey,
  invokeNativePayment,
  keepForLater,
  now: (): number => getServerTime(),
  orderTurns: paidTurns('report', createReportPurchaseRequestSchema),
  readPendingCommand: readPendingReportPurchase,
  recoverFrozenNativePurchase: recoverFrozenReportNativePurchase,
  refreshBillingSnapshot: (): Promise<unknown> => refreshBillingSnapshot(),
  startFrozenNativePurchase: startFrozenReportNativePurchase,
  storeOrders,
  wait: systemClock.wait,
  writePendingCommand: writePendingReportPurchase,
};

export type PurchaseServices = typeof purchaseServices;
