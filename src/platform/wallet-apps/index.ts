import { requireOptionalNativeModule } from 'expo';
import type { AlipayResult, WalletModuleName, WechatPayRequest, WechatPayResult } from './types';

interface WalletModules {
  NativePayments: { payWithAlipayAsync(orderString: string): Promise<AlipayResult> };
  WechatOpenSdk: { payAsync(request: WechatPayRequest): Promise<WechatPayResult | null | undefined> };
}

// Only the builds that link a wallet's SDK have its module.
export const hasWalletModule = (name: WalletModuleName): boolean =>
  requireOptionalNativeModule(name) !== null;

function walletModule<Name extends WalletModuleName>(name: Name): WalletModules[Name] {
  const found = requireOptionalNativeModule<WalletModules[Name]>(name);
  if (!found) throw Object.assign(new Error(`This build has no ${name}`), { code: 'WALLET_NOT_CONNECTED' });
  return found;
}

export const payWithAlipayAsync = async (orderString: string): Promise<AlipayResult> =>
  walletModule('NativePayments').payWithAlipayAsync(orderString);

/** Null when the user came back and WeChat said nothing. */
export const payWithWechatAsync = async (request: WechatPayRequest): Promise<WechatPayResult | null> =>
  (await walletModule('WechatOpenSdk').payAsync(request)) ?? null;
