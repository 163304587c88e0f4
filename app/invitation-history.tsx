export { InvitationHistoryScreen as default } from '@/features/invitations/history/InvitationHistoryScreen';
