export interface WechatAuthRequest {
  scope: string;
  // Comes back with the answer to this request.
  state: string;
}

export interface WechatAuthResponse {
  state: string | null;
  // "success", "cancelled", "denied" or another word for a failure.
  status: string;
  code: string | null;
  errCode: number | null;
  errStr: string | null;
}

export type WechatAuthResponseListener = (response: WechatAuthResponse) => void;
