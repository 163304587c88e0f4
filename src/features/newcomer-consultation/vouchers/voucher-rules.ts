/*
 * Holds the voucher rules as plain functions without state: which tab a status belongs to, which
 * session can be resumed, and how the expiry reads.
 */
import type {
  NewcomerConsultationAttempt,
  NewcomerConsultationBenefit,
  NewcomerConsultationBenefitStatus,
} from '@orlavo/shared-types/newcomer-consultation';
import { formatDate } from '@/core/time/format-date';

export const VOUCHER_TABS = ['available', 'used', 'expired'] as const;
export type VoucherTab = (typeof VOUCHER_TABS)[number];

/**
 * An occupied voucher stays under 'available', where its call can be resumed; 'ineligible' has no
 * tab.
 */
const TAB_OF_STATUS = {
  unused: 'available',
  occupying: 'available',
  used: 'used',
  expired: 'expired',
  ineligible: null,
} as const;

export const getVoucherTab = (status: NewcomerConsultationBenefitStatus): VoucherTab | null =>
  TAB_OF_STATUS[status];

/** The free call that is under way, once a master has answered. */
export function getResumableSessionId(
  benefit: NewcomerConsultationBenefit,
  attempt: NewcomerConsultationAttempt | null | undefined,
): string | null {
  // An attempt that is still 'inviting' also gives null, as it isn't in the list below.
  if (benefit.status !== 'occupying' || !attempt) return null;
  return ['accepted', 'awaiting_connection', 'connected'].includes(attempt.status) ? attempt.sessionId : null;
}

export function formatVoucherExpiry(text: string, locale: string): string {
  // Text that can't be read as a date is shown as it came.
  if (Number.isNaN(Date.parse(text))) return text;
  return formatDate(text, locale, {
    day: '2-digit',
    month: 'short',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });
}
