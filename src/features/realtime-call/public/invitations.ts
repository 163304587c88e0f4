export { useRealtimeCallInvitationStore } from '../invitations/invitation.store';
export {
  applyOutgoingRealtimeCallInvitationResponse,
  clearCurrentOutgoingRealtimeCallInvitation,
  syncRealtimeCallInvitationSnapshot,
} from '../invitations/invitation-updates';
