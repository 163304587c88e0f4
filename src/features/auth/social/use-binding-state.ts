/*
 * Lets a component read a binding's state; without a binding, a constant store with all flags off
 * keeps the hook call unconditional.
 */
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { SocialPhoneBinding, SocialPhoneBindingState } from './social-phone-binding';

const NO_BINDING = createStore<SocialPhoneBindingState>(() => ({
  isTermsRequested: false,
  hasAgreed: false,
  isSkipAsked: false,
  isSettling: false,
}));

export const useBindingState = (binding: SocialPhoneBinding | null): SocialPhoneBindingState =>
  useStore(binding?.store ?? NO_BINDING);
