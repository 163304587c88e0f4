import { useMe } from '@/services/me';
import { useAuthStore } from '@/store/auth.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { MasterCenterScreen } from './master-center/MasterCenterScreen';
import { MeScreen } from './me/MeScreen';

export function ProfileTabEntry() {
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const isMaster = useMe({ enabled: isSignedIn }).data?.masterStatus === 'approved';
  // Whoever has signed out is on the way to the login page.
  if (!isSignedIn) return <AppBackground />;
  return isMaster ? <MasterCenterScreen variant="tab" /> : <MeScreen />;
}
