import type { StoreApi } from 'zustand';
import type { AuthState } from '@/store/auth.store';

// The sign-in under which some work began.
export interface AuthGeneration {
  ownerUserId?: string;
  // False once somebody signed in or out. A token refresh changes nothing.
  isCurrent(): boolean;
}

const ownerOf = (state: AuthState) => state.authSession?.user.id;

export function createAuthGenerations(store: Pick<StoreApi<AuthState>, 'getState' | 'subscribe'>) {
  let generation = 0;

  store.subscribe((state, previous) => {
    const isSameSignIn =
      ownerOf(state) === ownerOf(previous) &&
      state.isAuthenticated === previous.isAuthenticated &&
      state.completionEventId === previous.completionEventId;
    if (!isSameSignIn) generation += 1;
  });

  return function captureAuthGeneration(): AuthGeneration {
    const captured = generation;
    const ownerUserId = ownerOf(store.getState());
    return {
      ownerUserId,
      isCurrent: () => captured === generation && ownerOf(store.getState()) === ownerUserId,
    };
  };
}
