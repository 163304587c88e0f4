import { useUserId } from '@/store/auth.store';
import { SeatInvitation } from '../entry/invitations/SeatInvitation';

/** Invitations by which a host asks somebody from the audience to a seat. */
export function VoiceRoomManagementInviteCoordinator() {
  const userId = useUserId();
  return userId ? <SeatInvitation key={userId} /> : null;
}
