import type { ReportPurchaseMethod } from '@orlavo/shared-types/report-catalog';
import { usePaymentCapabilities } from '@/features/billing/public/report-payments';
import { getReportCatalogClientContext } from '../catalog/client-context';
import {
  filterUnsupportedWechatReportPurchaseOptions,
  resolveReportPaymentMethods,
} from '../catalog/payment-methods';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';

const isWallet = (method: ReportPurchaseMethod) => method === 'alipay' || method === 'wechat';

/** The server's methods in its order, or else the device's own, less the wallets that can't be used here. */
export function useOfferedMethods(item: ReportCatalogItem, enabled: boolean): ReportPurchaseMethod[] {
  const { purchaseOptions: options, purchaseClientContext: context } = item;
  const fallback = resolveReportPaymentMethods(context ?? getReportCatalogClientContext());
  const wantsWallet = (options?.map(({ method }) => method) ?? fallback).some(isWallet);
  const { alipay, wechat } = usePaymentCapabilities(enabled, wantsWallet);
  const methods = options
    ? filterUnsupportedWechatReportPurchaseOptions(options, wechat).map(({ method }) => method)
    : fallback.filter((method) => wechat || method !== 'wechat');
  return methods.filter((method) => alipay || method !== 'alipay');
}
