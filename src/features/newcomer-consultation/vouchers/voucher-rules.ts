import type {
  NewcomerConsultationAttempt,
  NewcomerConsultationBenefit,
  NewcomerConsultationBenefitStatus,
} from '@orlavo/shared-types/newcomer-consultation';

export const VOUCHER_TABS = ['available', 'used', 'expired'] as const;
export type VoucherTab = (typeof VOUCHER_TABS)[number];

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
  if (benefit.status !== 'occupying' || !attempt) return null;
  return ['accepted', 'awaiting_connection', 'connected'].includes(attempt.status) ? attempt.sessionId : null;
}

export function formatVoucherExpiry(text: string, locale: string): string {
  // Browsers have no Khmer names for the months.
  const isKhmer = locale.startsWith('km');
  try {
    return new Intl.DateTimeFormat(isKhmer ? 'en-GB' : locale, {
      day: '2-digit',
      month: isKhmer ? '2-digit' : 'short',
      year: 'numeric',
      hour: '2-digit',
      minute: '2-digit',
    }).format(new Date(text));
  } catch {
    return text;
  }
}
