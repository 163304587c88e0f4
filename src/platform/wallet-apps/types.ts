export type WalletModuleName = 'NativePayments' | 'WechatOpenSdk';

export interface AlipayResult {
  /** "9000": paid. "6001": cancelled. */
  resultStatus: string;
}

export interface WechatPayRequest {
  appId: string;
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  packageValue: string;
  sign: string;
}

export interface WechatPayResult {
  /** "success", "cancelled" or another word for a failure. */
  status: string;
  errCode: number | null;
}
