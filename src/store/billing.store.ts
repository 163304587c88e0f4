import type { AppBootstrapResponse, WalletSnapshot } from '@orlavo/shared-types/billing';
import { create } from 'zustand';
import { shallow } from 'zustand/shallow';

interface BillingFacts {
  bootstrapStatus: 'idle' | 'loading' | 'ready' | 'error';
  // Stays while it is refreshed, and when that fails.
  bootstrapData: AppBootstrapResponse | null;
  errorMessage: string | null;
  lastBootstrapAt: string | null;
}

interface BillingState extends BillingFacts {
  setBootstrapLoading: () => void;
  setBootstrapReady: (data: AppBootstrapResponse) => void;
  setBootstrapError: (message: string) => void;
  setWalletSnapshot: (snapshot: WalletSnapshot) => void;
  clear: () => void;
}

const EMPTY: BillingFacts = {
  bootstrapStatus: 'idle',
  bootstrapData: null,
  errorMessage: null,
  lastBootstrapAt: null,
};

// The signed-in user's coins and the prices in force.
export const useBillingStore = create<BillingState>((set) => ({
  ...EMPTY,
  setBootstrapLoading: () => set({ bootstrapStatus: 'loading', errorMessage: null }),
  setBootstrapReady: (bootstrapData) =>
    set({
      bootstrapStatus: 'ready',
      bootstrapData,
      errorMessage: null,
      lastBootstrapAt: new Date().toISOString(),
    }),
  setBootstrapError: (errorMessage) => set({ bootstrapStatus: 'error', errorMessage }),
  setWalletSnapshot: (walletSnapshot) =>
    set((state) => {
      const { bootstrapData } = state;
      if (!bootstrapData || shallow(bootstrapData.walletSnapshot, walletSnapshot)) return state;
      return { bootstrapData: { ...bootstrapData, walletSnapshot } };
    }),
  clear: () => set(EMPTY),
}));

export const clearBillingState = (): void => useBillingStore.getState().clear();

// For paid answers, which tell what is left.
export const updateBillingWalletSnapshot = (snapshot: WalletSnapshot): void =>
  useBillingStore.getState().setWalletSnapshot(snapshot);
