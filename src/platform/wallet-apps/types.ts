export type WalletModuleName = 'NativePayments' | 'WechatOpenSdk';

export interface AlipayResult {
  /** "9000": paid. "6001": cancelled. "8000" and "6004": not known yet. */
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
