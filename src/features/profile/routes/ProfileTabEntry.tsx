import { useAuthStore } from '@/store/auth.store';
import { AppBackground } from '@/ui/AppBackground';
import { MeScreen } from '../me/MeScreen';

export function ProfileTabEntry() {
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  // Whoever has signed out is on the way to the login page.
  return isSignedIn ? <MeScreen /> : <AppBackground />;
}
