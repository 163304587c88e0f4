/*
 * Passes on the shared choice of payment methods, and drops WeChat options where WeChat can't be
 * used, keeping the others in order.
 */
import type { ReportPurchaseOption } from '@orlavo/shared-types/report-catalog';

export { getReportPaymentMethodsForContext as resolveReportPaymentMethods } from '@orlavo/shared-types/report-catalog';

export const filterUnsupportedWechatReportPurchaseOptions = (
  options: readonly ReportPurchaseOption[],
  canUseWechat: boolean,
) => options.filter(({ method }) => canUseWechat || method !== 'wechat');
