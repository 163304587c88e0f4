export { isRealtimeCallBusy, useRealtimeCallPresentationBusy } from '../invitations/invitation.store';
