import type { ReportPurchaseStatus } from '@orlavo/shared-types/report-purchase';
import type { TextKey } from '@/i18n';

const STATUS_KEYS: Partial<Record<string, TextKey<'reports'>>> = {
  pending_payment: 'history.status.pendingPayment',
  paid: 'history.status.paid',
  generating: 'history.status.generating',
  completed: 'history.status.completed',
  payment_failed: 'history.status.paymentFailed',
  cancelled: 'history.status.cancelled',
  expired: 'history.status.expired',
  generation_failed: 'history.status.generationFailed',
  refund_pending: 'history.status.refundPending',
};

export const getReportPurchaseHistoryStatusKey = (status: ReportPurchaseStatus): TextKey<'reports'> =>
  STATUS_KEYS[status] ?? 'history.status.refunded';
