import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { firstPageInView } from '@/core/first-page-in-view';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { getSocialLoginErrorKey } from './login-error-key';
import type { SocialPhoneBinding } from './social-phone-binding';
import { useOfferedProviders } from './use-offered-providers';

export interface LoginProvider {
  name: SocialPhoneBindingProvider;
  label: string;
  isDisabled: boolean;
  signIn: () => void;
}

// What signs in waits until the user has agreed to the terms and the page is in view, and is there when
// somebody presses.
const loadSignIn = () => import('./sign-in-with-provider');

// The social sign-ins that this device offers, in their order on the page.
export function useLoginProviders(
  hasAgreed: boolean,
  onPhoneBindingRequired: (binding: SocialPhoneBinding) => void,
): readonly LoginProvider[] {
  const { t } = useTranslation('auth');
  const [isCheckTime, setCheckTime] = useState(false);
  const offered = useOfferedProviders(isCheckTime);
  const { mutate, isPending, variables } = useMutation({
    mutationFn: async (provider: SocialPhoneBindingProvider) => {
      const { signInWithProvider } = await loadSignIn();
      await signInWithProvider(provider, onPhoneBindingRequired);
    },
  });

  useEffect(() => {
    if (!hasAgreed) return;
    firstPageInView.then(() => {
      setCheckTime(true);
      loadSignIn().catch(() => {});
    });
  }, [hasAgreed]);

  return offered.map((name) => ({
    name,
    label: t(`loginScreen.${name}${isPending && variables === name ? 'Loading' : 'Cta'}`),
    isDisabled: isPending,
    signIn: () =>
      mutate(name, { onError: (error) => showErrorToast(t(getSocialLoginErrorKey(name, error))) }),
  }));
}
