/**
 * Invites a user into a voice room; {{roomTitle}} takes the room's title.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: 'You are invited to join {{roomTitle}}.',
      join: 'Join now',
    },
  },
};
