export { syncRealtimeCallInvitationSnapshot } from '../invitations/invitation-updates';
