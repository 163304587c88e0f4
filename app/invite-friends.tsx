export { InviteFriendsScreen as default } from '@/features/invitations/friends/InviteFriendsScreen';
