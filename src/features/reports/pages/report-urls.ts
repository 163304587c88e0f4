import type { AppLocale } from '@orlavo/shared-types/common';
import { getReportWebBaseUrl } from '@/core/addresses/report-web-address';

export const CURRENT_REPORT_PREVIEW_TYPE = 'wealth_2026';

interface ReportPage {
  locale: AppLocale;
  reportType: string;
}

interface ReportDetailPage extends ReportPage {
  demo?: boolean;
  profileName?: string;
  reportDocumentCode?: string;
  reportDocumentId?: string;
}

/** Leaves out the parameters without a value. */
function pageUrl(page: string, reportType: string, query: Record<string, string | null | undefined>) {
  const type = reportType.trim();
  // Dots are not encoded, and would lead to another page of the site.
  if (/^\.{0,2}$/.test(type)) return null;
  const search = new URLSearchParams();
  for (const [name, value] of Object.entries(query)) if (value) search.set(name, value);
  return `${getReportWebBaseUrl()}/reports/${page}/${encodeURIComponent(type)}/?${search}`;
}

export const createReportPreviewV2Url = ({
  locale,
  reportType,
  zodiac,
}: ReportPage & { zodiac?: string | null }) => pageUrl('preview-v2', reportType, { locale, zodiac });

/** The older preview, which knows no zodiac. */
export const createReportPreviewUrl = ({ locale, reportType }: ReportPage) =>
  pageUrl('preview', reportType, { locale });

export function createReportDetailUrl({
  demo,
  locale,
  profileName,
  reportType,
  ...report
}: ReportDetailPage) {
  const id = report.reportDocumentId?.trim();
  const code = report.reportDocumentCode?.trim();
  if (!id && !code && !demo) return null;
  return pageUrl('detail', reportType, {
    ...(id ? { reportDocumentId: id } : { reportDocumentCode: code }),
    demo: demo ? '1' : null,
    profileName: profileName?.trim(),
    locale,
  });
}

export function isReportH5UrlAllowed(url: string, allowedUrl: string): boolean {
  try {
    const [one, allowed] = [new URL(url), new URL(allowedUrl)];
    return one.protocol === allowed.protocol && one.origin === allowed.origin;
  } catch {
    return false;
  }
}
export const isReportPreviewUrlAllowed = isReportH5UrlAllowed;
export const isReportDetailUrlAllowed = isReportH5UrlAllowed;
