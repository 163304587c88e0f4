import {
  type CreateReportPurchaseRequest,
  type ReportPurchaseErrorCode,
  type ReportPurchaseSnapshot,
  type ReportPurchaseStatus,
  reportPurchaseErrorCodeSchema,
  reportPurchaseHistoryStatusSchema,
} from '@orlavo/shared-types/report-purchase';
import { getErrorCode, getErrorStatus, getServerMessage } from '@/core/failure';
import { ApiError } from '@/services/api/api-error';
import type { PendingReportPurchaseCommand as Command } from './pending-command';

export type ReportPurchaseInput = Omit<CreateReportPurchaseRequest, 'idempotencyKey' | 'clientContext'> &
  Partial<Pick<CreateReportPurchaseRequest, 'clientContext'>>;

export const statusAmong =
  (...statuses: ReportPurchaseStatus[]) =>
  (status: ReportPurchaseStatus | null | undefined): boolean =>
    statuses.some((one) => one === status);

export const isTerminal = statusAmong('completed', 'payment_failed', 'cancelled', 'expired', 'refunded');
export const isPaidFor = statusAmong(...reportPurchaseHistoryStatusSchema.options);
export const isBeingWritten = statusAmong('paid', 'generating');
export const isWrittenOff = statusAmong('generation_failed', 'refund_pending', 'refunded');
export const isReadable = statusAmong('generating', 'completed');
/** No report comes of it any more, and no money is kept for it. */
export const isVoid = statusAmong('cancelled', 'payment_failed', 'expired', 'refunded');

export const isFree = ({ request }: Command) => request.paymentMethod === 'new-user-benefit';

export const hasLocalPaymentEvidence = (command: Command) =>
  Boolean(command.confirmation ?? command.providerTransactionId);

/** Apple's order is paid on Apple's sheet alone, and that hasn't opened, or was closed unpaid. */
export const isSurelyUnpaid = ({ request, nativeAttempted }: Command) =>
  request.paymentMethod === 'apple' && !nativeAttempted;

/** Apple may still deliver what was bought for it. */
export const isOpenAtApple = (command: Command) =>
  command.request.paymentMethod === 'apple' &&
  command.purchaseId !== null &&
  !hasLocalPaymentEvidence(command);

/** It is taken up again where any other leftover is cancelled. */
export const isResumable = (command: Command) =>
  hasLocalPaymentEvidence(command) || isFree(command) || isOpenAtApple(command);

/** Nothing is left that the command could be needed for, once the store's purchase is finished. */
export const isSettled = ({ status, reportDocumentId }: ReportPurchaseSnapshot) =>
  isBeingWritten(status) ? reportDocumentId !== null : status !== 'pending_payment';

export function isOverAt(command: Command, status: ReportPurchaseStatus): boolean {
  if (command.finishPending && (status === 'completed' || status === 'refunded')) return false;
  return isTerminal(status) || (isFree(command) && status === 'generation_failed');
}

/** The user asks again for the very thing that was ordered. */
export const isSamePurchaseInput = ({ request }: Pick<Command, 'request'>, input: ReportPurchaseInput) =>
  request.reportId === input.reportId &&
  request.soulmateTargetGender === input.soulmateTargetGender &&
  JSON.stringify(request.profileIds) === JSON.stringify(input.profileIds);

export function isIapCleanupComplete(command: Command, finishDone: boolean): boolean {
  const { paymentMethod } = command.request;
  if (paymentMethod !== 'apple' && paymentMethod !== 'google') return true;
  return Boolean(command.confirmation && command.providerTransactionId) && finishDone;
}

interface BusinessError {
  code: ReportPurchaseErrorCode | 'UNKNOWN';
  fallbackMessage: string | null;
}

export function readBusinessError(error: unknown): BusinessError | null {
  if (!(error instanceof ApiError)) return null;
  const known = reportPurchaseErrorCodeSchema.safeParse(error.code);
  if (known.success) return { code: known.data, fallbackMessage: null };
  return error.code?.startsWith('REPORT_')
    ? { code: 'UNKNOWN', fallbackMessage: getServerMessage(error) || null }
    : null;
}

export const isUncertainFreeCreateFailure = (command: Command, error: BusinessError | null) =>
  isFree(command) &&
  command.purchaseId === null &&
  (!error || error.code === 'REPORT_NEW_USER_BENEFIT_SERVICE_UNAVAILABLE');

export const isUnknownPurchaseError = (error: unknown) =>
  error instanceof ApiError && (getErrorStatus(error) === 404 || error.code === 'REPORT_PURCHASE_NOT_FOUND');

export const isTimeoutError = (error: unknown) =>
  error instanceof Error &&
  (error.name === 'TimeoutError' ||
    /timeout|timed out/i.test(error.message) ||
    (error instanceof ApiError && ['ECONNABORTED', 'ETIMEDOUT'].includes(getErrorCode(error) ?? '')));
