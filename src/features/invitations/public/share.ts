export { ProfileInvitationShareSheet } from '../profile-invitation/ProfileInvitationShareSheet';
export { createProfileInvitation } from '../profile-invitation/profile-invitation.service';
export { useProfileInvitationShare } from '../profile-invitation/use-profile-invitation-share';
export { SHARE_CHANNEL_NAMES } from '../share/share-channels';
