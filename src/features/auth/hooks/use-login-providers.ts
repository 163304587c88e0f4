import type { ReactNode } from 'react';

export interface LoginProvider {
  name: 'google' | 'apple' | 'wechat';
  mark: ReactNode;
  label: string;
  isDisabled: boolean;
  signIn: () => void;
}

// The social sign-ins that this device offers, in their order on the page.
export const useLoginProviders = (): readonly LoginProvider[] => [];
