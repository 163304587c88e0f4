import { useUserId } from '@/store/auth.store';
import { InvitationWatch } from '../signaling/InvitationWatch';

/** Lets calls ring, wait and open on whatever screen the user is. */
export function RealtimeCallInvitationCoordinator() {
  const userId = useUserId();
  return userId ? <InvitationWatch key={userId} userId={userId} /> : null;
}
