/*
 * Decides from the payment environment which kinds of recharge products may be offered. On iOS the
 * answer is fixed: store products alone. Elsewhere the shared list of payment methods switches
 * Chinese and store products on separately, and the distribution channel decides whether only
 * domestic ones are shown.
 */
import { getReportPaymentMethodsForContext } from '@orlavo/shared-types/report-catalog';
import { getAppPaymentEnvironment } from '../environment';

export interface RechargeProductAvailability {
  allowChinaNativeProducts: boolean;
  allowStoreProducts: boolean;
  domesticProductsOnly: boolean;
}

export function getRechargeProductAvailability(): RechargeProductAvailability {
  const environment = getAppPaymentEnvironment();
  if (environment.platform === 'ios')
    return { allowChinaNativeProducts: false, allowStoreProducts: true, domesticProductsOnly: false };
  const methods = getReportPaymentMethodsForContext({ ...environment, paymentCapabilityPolicy: 'device-v1' });
  return {
    allowChinaNativeProducts: methods.includes('alipay') || methods.includes('wechat'),
    allowStoreProducts: methods.includes('google'),
    domesticProductsOnly: environment.distributionChannel === 'china-android',
  };
}
