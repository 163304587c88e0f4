/*
 * Works out whether Alipay and WeChat can be offered on this device. Two cached queries probe the
 * native side, and their answers are combined with the platform and catalog gates. The Alipay
 * answer is kept for good, whereas the WeChat one is asked again when the user returns to the app
 * and it has grown old.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { appInfo } from '@/platform/app-info';
import { subscribeAppActivity } from '@/platform/app-state';
import { hasWalletModule } from '@/platform/wallet-apps';
import { isWechatInstalledAsync } from '@/platform/wechat';
import { getRechargeProductAvailability } from '../catalog/availability';

const INSTALLED_FRESH_MS = 30_000;

/** Unlike signing in, paying is open to every Android build. */
export const resolveWechatPaymentSupport = (app: {
  applicationId: string | null;
  platform: string;
}): boolean => app.platform === 'android';

export const isWechatPaymentSupported = (): boolean => resolveWechatPaymentSupport(appInfo);

/** Which of the two wallets this device can pay with. */
export function usePaymentCapabilities(
  enabled = true,
  allowNative = getRechargeProductAvailability().allowChinaNativeProducts,
): { alipay: boolean; wechat: boolean } {
  const { platform, applicationId } = appInfo;
  const allowWechat = allowNative && isWechatPaymentSupported();
  const checksWechat = enabled && allowWechat;

  const { data: hasAlipay } = useQuery({
    queryKey: ['payments', 'alipay', 'module', platform, applicationId],
    queryFn: () => hasWalletModule('NativePayments'),
    enabled: enabled && allowNative,
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
  });
  const {
    data: hasWechat,
    dataUpdatedAt,
    refetch,
  } = useQuery({
    queryKey: ['payments', 'wechat', 'installed', platform, applicationId],
    queryFn: async () => hasWalletModule('WechatOpenSdk') && (await isWechatInstalledAsync()).installed,
    enabled: checksWechat,
    retry: false,
    staleTime: INSTALLED_FRESH_MS,
  });

  // The user may have left to install it.
  useEffect(() => {
    if (!checksWechat) return;
    return subscribeAppActivity((activity) => {
      // Until the first success `dataUpdatedAt` is 0, so a return to the app then asks again at
      // once. With `cancelRefetch: false` a probe already under way is joined, not restarted.
      if (activity === 'active' && Date.now() - dataUpdatedAt >= INSTALLED_FRESH_MS)
        void refetch({ cancelRefetch: false });
    });
  }, [checksWechat, dataUpdatedAt, refetch]);

  // A pending or failed probe leaves `undefined`, which keeps Alipay on but WeChat off: only an
  // explicit true counts there.
  return { alipay: allowNative && hasAlipay !== false, wechat: allowWechat && hasWechat === true };
}
