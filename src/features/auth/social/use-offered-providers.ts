import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { subscribeAppActivity } from '@/platform/app-state';
import { isWechatInstalledAsync } from '@/platform/wechat';
import { getRuntimeApiBaseUrlOverride } from '@/services/api';
import { isAppleSignInAvailable, isGoogleSignInAvailable, isGoogleSignInConfigured } from '@/services/auth';
import { getWechatLoginApplicationId } from '../wechat/wechat-build';

const LOGIN_ENTRY_QUERY_KEY = ['auth', 'login-entry'];
const CHECK = { staleTime: 60_000, retry: false };

// The providers that this device can sign in with, in their order on the login page. For Google and for the
// server's part of WeChat, what hasn't been checked counts as a yes: a press finds out. These two checks
// wait for `isCheckTime`.
export function useOfferedProviders(isCheckTime: boolean): SocialPhoneBindingProvider[] {
  useFreshChecks();
  const isGoogleConfigured = isGoogleSignInConfigured();
  const google = useQuery({
    ...CHECK,
    queryKey: [...LOGIN_ENTRY_QUERY_KEY, 'google'],
    queryFn: isGoogleSignInAvailable,
    enabled: isCheckTime && isGoogleConfigured,
  });
  const apple = useQuery({
    ...CHECK,
    queryKey: [...LOGIN_ENTRY_QUERY_KEY, 'apple'],
    queryFn: isAppleSignInAvailable,
  });
  const isOffered = {
    google: isGoogleConfigured && google.data !== false,
    apple: apple.data === true,
    wechat: useIsWechatOffered(isCheckTime),
  };
  return (['google', 'apple', 'wechat'] as const).filter((provider) => isOffered[provider]);
}

function useIsWechatOffered(isCheckTime: boolean): boolean {
  const applicationId = getWechatLoginApplicationId();
  const installation = useQuery({
    ...CHECK,
    queryKey: [...LOGIN_ENTRY_QUERY_KEY, 'wechat', 'installed', applicationId],
    queryFn: isWechatInstalledAsync,
    enabled: applicationId !== null,
  });
  const isInstalled = installation.data?.installed === true;
  const capability = useQuery({
    ...CHECK,
    queryKey: [
      ...LOGIN_ENTRY_QUERY_KEY,
      'wechat',
      'capability',
      getRuntimeApiBaseUrlOverride(),
      applicationId,
    ],
    queryFn: async () => {
      const { fetchWechatAuthCapability } = await import('./social-login.service');
      return fetchWechatAuthCapability(applicationId ?? '');
    },
    enabled: isCheckTime && isInstalled,
  });
  const { data } = capability;
  return isInstalled && (!data || (data.effectiveEnabled && data.appId !== null));
}

// Google's services or WeChat may have been installed while the app was in the background.
function useFreshChecks() {
  const queryClient = useQueryClient();
  useEffect(
    () =>
      subscribeAppActivity((activity) => {
        if (activity !== 'active') return;
        void queryClient.refetchQueries(
          { queryKey: LOGIN_ENTRY_QUERY_KEY, type: 'active', stale: true },
          { cancelRefetch: false },
        );
      }),
    [queryClient],
  );
}
