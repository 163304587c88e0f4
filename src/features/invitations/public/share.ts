export { ProfileInvitationShareSheet } from '../profile-invitation/ProfileInvitationShareSheet';
export { useProfileInvitationShare } from '../profile-invitation/use-profile-invitation-share';
export { SHARE_CHANNEL_NAMES } from '../share/share-channels';
