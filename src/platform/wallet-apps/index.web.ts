import { paymentSiteUrl, showPaymentPage } from '../store-purchase/payment-page.web';
import type { AlipayResult, WalletModuleName, WechatPayRequest, WechatPayResult } from './types';

// Pages of the web site play the two wallets here.
export const hasWalletModule = (_name: WalletModuleName): boolean => true;

export const payWithAlipayAsync = async (orderString: string): Promise<AlipayResult> =>
  (await showPaymentPage<AlipayResult>(paymentSiteUrl('/wallet/pay', { order: orderString }))) ?? {
    resultStatus: '6001',
  };

export async function payWithWechatAsync({ prepayId }: WechatPayRequest): Promise<WechatPayResult | null> {
  const answer = await showPaymentPage<Partial<WechatPayResult>>(
    paymentSiteUrl('/wallet/pay', { order: prepayId }),
  );
  if (!answer) return { status: 'cancelled', errCode: -2 };
  return answer.status ? { status: answer.status, errCode: answer.errCode ?? null } : null;
}
