import { useMe } from '@/services/me';
import { useAuthStore } from '@/store/auth.store';
import {
  PlaceholderScreen as MasterCenterScreen,
  PlaceholderScreen as MeScreen,
} from '@/ui/PlaceholderScreen';

// An approved master finds the master centre here.
export function ProfileTabEntry() {
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const { data: me } = useMe({ enabled: isSignedIn });
  return me?.masterStatus === 'approved' ? <MasterCenterScreen variant="tab" /> : <MeScreen />;
}
