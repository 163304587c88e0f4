import { useEffect, useState } from 'react';
import { useAuthStore } from '@/store/auth.store';

// Parts that serve a signed-in user do nothing before, so a first visit doesn't load them.
// They outlive the sign-out, which some of them have to settle.
export function useHasBeenSignedIn(): boolean {
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const [hasBeen, setHasBeen] = useState(isSignedIn);
  useEffect(() => {
    if (isSignedIn) setHasBeen(true);
  }, [isSignedIn]);
  return hasBeen || isSignedIn;
}
