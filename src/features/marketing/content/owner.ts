import { type AuthState, useAuthStore } from '@/store/auth.store';

const ownerOf = ({ isAuthenticated, authSession, completionEventId }: AuthState) =>
  `${(isAuthenticated && authSession?.user.id) || ''}:${completionEventId}`;

/** One sign-in of one user. Whatever waits notes it first, and drops its result when it has changed. */
export const currentMarketingOwner = (): string => ownerOf(useAuthStore.getState());

export const useMarketingOwner = (): string => useAuthStore(ownerOf);

export const getAccessToken = () => useAuthStore.getState().authSession?.accessToken;

export const bearing = (token: string) => ({ Authorization: `Bearer ${token}` });

export const accountChanged = () => new Error('MARKETING_ACCOUNT_CHANGED');
