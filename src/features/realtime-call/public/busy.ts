export { useRealtimeCallPresentationBusy } from '../invitations/invitation.store';
