/*
 * Turns the providers offered on this device into buttons' data: a label, a disabled flag and a
 * sign-in action. All of them share one mutation, so a single attempt runs at a time and its state
 * shapes the whole list.
 */
import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showErrorToast } from '@/store/toast.store';
import { getSocialLoginErrorKey } from '../social/login-error-key';
import type { SocialPhoneBinding } from '../social/social-phone-binding';
import { useOfferedProviders } from '../social/use-offered-providers';

export interface LoginProvider {
  name: SocialPhoneBindingProvider;
  label: string;
  isDisabled: boolean;
  signIn: () => void;
}

// What signs in waits until the page has stood for a while, and is there when somebody presses.
const loadSignIn = () => import('../social/sign-in-with-provider');
const HEAD_START_MS = 1000;

// The social sign-ins that this device offers, in their order on the page.
export function useLoginProviders(
  onPhoneBindingRequired: (binding: SocialPhoneBinding) => void,
): readonly LoginProvider[] {
  const { t } = useTranslation('auth');
  const [isPageIdle, setPageIdle] = useState(false);
  const offered = useOfferedProviders(isPageIdle);
  // The variables are the provider last pressed, which tells whose label has to change while the
  // attempt is pending.
  const { mutate, isPending, variables } = useMutation({
    mutationFn: async (provider: SocialPhoneBindingProvider) => {
      const { signInWithProvider } = await loadSignIn();
      await signInWithProvider(provider, onPhoneBindingRequired);
    },
  });

  // Leaving within the first second cancels the timer, and nothing is loaded ahead. A failed head
  // start is ignored, as a press calls loadSignIn again.
  useEffect(() => {
    const timer = setTimeout(() => {
      setPageIdle(true);
      loadSignIn().catch(() => {});
    }, HEAD_START_MS);
    return () => clearTimeout(timer);
  }, []);

  // While one sign-in is pending all are disabled, but only the pressed one reads its "Loading"
  // text.
  return offered.map((name) => ({
    name,
    label: t(`loginScreen.${name}${isPending && variables === name ? 'Loading' : 'Cta'}`),
    isDisabled: isPending,
    signIn: () =>
      mutate(name, { onError: (error) => showErrorToast(t(getSocialLoginErrorKey(name, error))) }),
  }));
}
